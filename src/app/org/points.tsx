import { UserPointsScreen } from '@/features/wallet/points/user-points-screen';

export default function OrgPointsPage() {
  return <UserPointsScreen role="org" />;
}
