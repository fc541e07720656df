import { useParam } from '@/core/navigation/use-param';
import { WALKIN_LOOKUP_PATH } from '@/domain/settlement/links';
import { CtrQrScreen } from '@/features/settlement/qr/ctr-qr-screen';

export default function CtrWalkinQr() {
  return (
    <CtrQrScreen verifId={useParam('dropoffId')} scope="dropoff" restartHref={WALKIN_LOOKUP_PATH} />
  );
}
