import { CentersListView } from '@/features/centers/centers-list-view';

export default function OrgCenters() {
  return <CentersListView role="org" />;
}
