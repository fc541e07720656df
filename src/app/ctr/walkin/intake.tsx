import { useParam } from '@/core/navigation/use-param';
import { CtrEntryScreen } from '@/features/settlement/intake/ctr-entry-screen';
import { ProfileGate } from '@/widgets/gates/profile-gate';

export default function CtrWalkinIntake() {
  const userUid = useParam('userUid');
  return (
    <ProfileGate>
      <CtrEntryScreen
        key={userUid}
        userUid={userUid}
        userName={useParam('name')}
        userPhone={useParam('phone')}
      />
    </ProfileGate>
  );
}
