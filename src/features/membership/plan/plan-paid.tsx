import { useT } from '@/core/language/use-t';
import { BigCheck } from '@/design-system/form-kit/big-check';

import { Outcome } from '../outcome';
import { planLabel } from '@/domain/membership/plan-label';

/** Announces the plan that was bought. */
export function PlanPaid({ plan }: { plan: string | undefined }) {
  const t = useT();
  return (
    <Outcome
      badge={<BigCheck />}
      title={t('Төлбөр амжилттай')}
      text={`${t(planLabel(plan))} ${t('багц идэвхжлээ.')}`}
    />
  );
}
