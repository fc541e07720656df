import { UserPointsScreen } from '@/features/wallet/points/user-points-screen';

export default function CtrPointsPage() {
  return <UserPointsScreen role="ctr" />;
}
