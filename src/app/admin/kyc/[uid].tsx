import { KycDetail } from '@/admin/operations/kyc/kyc-detail';
import { useParam } from '@/core/navigation/use-param';

export default function AdminKycDetailRoute() {
  const uid = useParam('uid');
  return <KycDetail key={uid} uid={uid} />;
}
