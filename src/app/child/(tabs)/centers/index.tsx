import { CentersListView } from '@/features/center-directory/centers-list-view';

export default function ChildCenters() {
  return <CentersListView role="child" />;
}
