import { QrScanScreen } from '@/features/settlement/scanner/qr-scan-screen';

export default function OrgOrdersScan() {
  return <QrScanScreen scope="verification" />;
}
