import { QrScanScreen } from '@/features/settlement/scanner/qr-scan-screen';

export default function CollectorScan() {
  return <QrScanScreen scope="child" />;
}
