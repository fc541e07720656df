import { CentersListView } from '@/features/centers/centers-list-view';

export default function UserCenters() {
  return <CentersListView />;
}
