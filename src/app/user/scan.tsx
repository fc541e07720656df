import { QrScanScreen } from '@/features/settlement/scanner/qr-scan-screen';
import { ProfileGate } from '@/widgets/gates/profile-gate';

export default function UserScan() {
  return (
    <ProfileGate>
      <QrScanScreen scope="dropoff" />
    </ProfileGate>
  );
}
