import { WalkinLookupScreen } from '@/features/center/walkin/walkin-lookup-screen';
import { ProfileGate } from '@/widgets/gates/profile-gate';

export default function WalkinLookupRoute() {
  return (
    <ProfileGate>
      <WalkinLookupScreen />
    </ProfileGate>
  );
}
