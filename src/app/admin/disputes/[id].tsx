import { RouteId } from '@/admin/kit';
import { DisputeDetail } from '@/admin/operations/disputes/dispute-detail';

export default function DisputeRoute() {
  return <RouteId name="id">{(id) => <DisputeDetail id={id} />}</RouteId>;
}
