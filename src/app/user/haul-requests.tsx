import { UserHaulRequestsScreen } from '@/features/requests/lists/user-haul-requests-screen';

export default function UserHaulRequests() {
  return <UserHaulRequestsScreen />;
}
