import { useParam } from '@/core/navigation/use-param';
import { OrgRatingScreen } from '@/features/settlement/rating/org-rating-screen';

export default function UserRate() {
  const scope = useParam('scope') === 'verification' ? 'verification' : 'dropoff';
  return <OrgRatingScreen verifId={useParam('verifId')} scope={scope} raterRole="user" />;
}
