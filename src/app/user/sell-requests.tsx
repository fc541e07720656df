import { UserSellRequestsScreen } from '@/features/requests/lists/user-sell-requests-screen';

export default function UserSellRequests() {
  return <UserSellRequestsScreen />;
}
