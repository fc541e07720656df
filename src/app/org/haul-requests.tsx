import { UserHaulRequestsScreen } from '@/features/requests/lists/haul-requests-screen';

export default function OrgHaulRequests() {
  return <UserHaulRequestsScreen role="org" />;
}
