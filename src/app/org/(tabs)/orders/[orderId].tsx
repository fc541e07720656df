import { useParam } from '@/core/navigation/use-param';
import { OrgOrderDetailScreen } from '@/features/organisation/detail/org-order-detail-screen';

export default function OrgOrderDetail() {
  return <OrgOrderDetailScreen orderId={useParam('orderId')} />;
}
