import { usePointsBalance } from '@/domain/wallet/queries';
import { UserHomeScreen } from '@/features/household/user-home-screen';

/** The household's home, rendered once its points are known, as the app does. */
export default function HomeAlone() {
  return usePointsBalance() === undefined ? null : <UserHomeScreen />;
}
