import { WalkinLookupScreen } from '@/features/center/walk-in/walkin-lookup-screen';
import { ProfileGate } from '@/widgets/gates/profile-gate';

export default function WalkinLookupRoute() {
  return (
    <ProfileGate>
      <WalkinLookupScreen />
    </ProfileGate>
  );
}
