import { useParam } from '@/core/navigation/use-param';
import { OrgRatingScreen } from '@/features/settlement/rating/org-rating-screen';

export default function OrgOrdersRate() {
  const scope = useParam('scope') ?? 'verification';
  return <OrgRatingScreen verifId={useParam('verifId')} scope={scope} raterRole="org" />;
}
