import { CentersListView } from '@/features/center-directory/centers-list-view';

export default function OrgCenters() {
  return <CentersListView role="org" />;
}
