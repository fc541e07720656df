import { useParam } from '@/core/navigation/use-param';
import { OrgRatingScreen } from '@/features/settlement/rating/org-rating-screen';

export default function CtrOrdersRate() {
  const scope = useParam('scope') ?? 'dropoff';
  return <OrgRatingScreen verifId={useParam('verifId')} scope={scope} raterRole="ctr" />;
}
