import { UserPointsScreen } from '@/features/wallet/points/user-points-screen';

export default function ChildPointsPage() {
  return <UserPointsScreen role="child" />;
}
