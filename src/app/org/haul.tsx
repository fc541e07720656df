import { UserHaulScreen } from '@/features/requests/haul-form/user-haul-screen';
import { CreateGuard } from '@/widgets/gates/create-guard';
import { ProfileGate } from '@/widgets/gates/profile-gate';
import { ContractGuard } from '@/widgets/membership/contract-guard';

export default function OrgHaul() {
  return (
    <CreateGuard>
      <ContractGuard>
        <ProfileGate>
          <UserHaulScreen role="org" />
        </ProfileGate>
      </ContractGuard>
    </CreateGuard>
  );
}
