import { useParam } from '@/core/navigation/use-param';
import { PayoutDetailScreen } from '@/features/wallet/payouts/payout-detail-screen';

export default function PayoutDetailRoute() {
  return <PayoutDetailScreen reportId={useParam('reportId')} />;
}
