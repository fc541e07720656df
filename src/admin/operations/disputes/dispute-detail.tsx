/*
 * Picks between the review of a dispute and a screen that explains its absence.
 */
import { NoRecordScreen } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { DisputeReview } from './dispute-review';
import { useDispute } from './queries';

/** The review of one dispute, or why there is none to review. */
export function DisputeDetail({ id }: { id: string | undefined }) {
  const t = useT();
  const { dispute, ...read } = useDispute(id);
  // The dispute is tested before the state of the read, so one that is at hand stays on screen
  // whatever that state says.
  if (dispute) return <DisputeReview dispute={dispute} read={read} />;

  return (
    <NoRecordScreen
      id={id}
      read={read}
      title={t('Маргаан')}
      noneChosen={t('Маргаан сонгогдоогүй байна.')}
      notFound={t('Маргаан олдсонгүй.')}
      listPath="/admin/disputes"
    />
  );
}
