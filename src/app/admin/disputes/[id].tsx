import { DisputeDetail } from '@/admin/operations/disputes/dispute-detail';
import { useParam } from '@/core/navigation/use-param';

export default function DisputeRoute() {
  const id = useParam('id');
  return <DisputeDetail key={id} id={id} />;
}
