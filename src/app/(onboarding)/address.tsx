import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { CtrAddress, OrgAddress } from '@/widgets/address/address-step';

export default function OnboardingAddress() {
  const { claims } = useAuth();
  const { profile } = useUserProfile();
  const Step = (profile?.type ?? claims.type) === 'center' ? CtrAddress : OrgAddress;
  return <Step next="/kyc" step={1} total={2} />;
}
