import { useParam } from '@/core/navigation/use-param';
import { OrgVerifyScreen } from '@/features/settlement/review/org-verify-screen';

export default function UserVerify() {
  const scope = useParam('scope') === 'verification' ? 'verification' : 'dropoff';
  return <OrgVerifyScreen verifId={useParam('verifId')} scope={scope} />;
}
