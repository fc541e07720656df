import { useParam } from '@/core/navigation/use-param';
import { CtrEntryScreen } from '@/features/settlement/intake/ctr-entry-screen';

export default function CtrPickupIntake() {
  const orderId = useParam('orderId');
  return <CtrEntryScreen key={orderId} orderId={orderId} />;
}
