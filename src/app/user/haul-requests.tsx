import { UserHaulRequestsScreen } from '@/features/requests/lists/haul-requests-screen';

export default function UserHaulRequests() {
  return <UserHaulRequestsScreen />;
}
