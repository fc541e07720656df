import { useParam } from '@/core/navigation/use-param';
import { OrgVerifyScreen } from '@/features/settlement/review/org-verify-screen';

export default function OrgOrdersVerify() {
  return <OrgVerifyScreen verifId={useParam('verifId')} scope="verification" />;
}
