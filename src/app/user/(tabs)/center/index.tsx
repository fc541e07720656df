import { CentersListView } from '@/features/center-directory/centers-list-view';

export default function UserCenters() {
  return <CentersListView />;
}
