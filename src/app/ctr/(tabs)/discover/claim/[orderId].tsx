import { useParam } from '@/core/navigation/use-param';
import { CtrClaimScreen } from '@/features/center/claim/ctr-claim-screen';
import { CreateGuard } from '@/widgets/gates/create-guard';
import { ProfileGate } from '@/widgets/gates/profile-gate';
import { ContractGuard } from '@/widgets/membership/contract-guard';

export default function ClaimRoute() {
  const orderId = useParam('orderId');

  return (
    <CreateGuard>
      <ContractGuard>
        <ProfileGate>
          <CtrClaimScreen key={orderId} orderId={orderId} />
        </ProfileGate>
      </ContractGuard>
    </CreateGuard>
  );
}
