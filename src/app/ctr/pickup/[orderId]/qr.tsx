import { useParam } from '@/core/navigation/use-param';
import { pickupIntakeHref } from '@/domain/settlement/links';
import { CtrQrScreen } from '@/features/settlement/qr/ctr-qr-screen';

export default function CtrPickupQr() {
  const orderId = useParam('orderId');
  const restartHref = orderId && pickupIntakeHref(orderId);
  return (
    <CtrQrScreen verifId={useParam('verifId')} scope="verification" restartHref={restartHref} />
  );
}
