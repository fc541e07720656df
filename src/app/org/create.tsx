import { OrgCreateScreen } from '@/features/organisation/create/org-create-screen';
import { CreateGuard } from '@/widgets/gates/create-guard';
import { ProfileGate } from '@/widgets/gates/profile-gate';
import { ContractGuard } from '@/widgets/membership/contract-guard';

export default function OrgCreate() {
  return (
    <CreateGuard>
      <ContractGuard>
        <ProfileGate>
          <OrgCreateScreen />
        </ProfileGate>
      </ContractGuard>
    </CreateGuard>
  );
}
