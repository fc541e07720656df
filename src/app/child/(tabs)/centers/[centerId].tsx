import { useParam } from '@/core/navigation/use-param';
import { CenterDetailView } from '@/features/center-directory/center-detail-view';

export default function ChildCenterDetail() {
  return <CenterDetailView centerId={useParam('centerId')} role="child" />;
}
