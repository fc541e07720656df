import { QrScanScreen } from '@/features/settlement/scanner/qr-scan-screen';

export default function CtrWalkinScan() {
  return <QrScanScreen scope="walkin" />;
}
