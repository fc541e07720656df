import { UserSellRequestsScreen } from '@/features/requests/lists/sell-requests-screen';

export default function UserSellRequests() {
  return <UserSellRequestsScreen />;
}
