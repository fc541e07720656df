import { useParam } from '@/core/navigation/use-param';
import { CenterDetailView } from '@/features/center-directory/center-detail-view';

export default function OrgCenterDetail() {
  return <CenterDetailView centerId={useParam('centerId')} role="org" />;
}
