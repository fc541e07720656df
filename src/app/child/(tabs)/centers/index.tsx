import { CentersListView } from '@/features/centers/centers-list-view';

export default function ChildCenters() {
  return <CentersListView role="child" />;
}
