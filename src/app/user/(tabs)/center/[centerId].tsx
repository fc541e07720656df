import { useParam } from '@/core/navigation/use-param';
import { CenterDetailView } from '@/features/center-directory/center-detail-view';

export default function UserCenterDetail() {
  return <CenterDetailView centerId={useParam('centerId')} />;
}
