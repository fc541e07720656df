import { fmtMntTight, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card } from '@/design-system';
import { useChildTotals } from '@/domain/school/queries';
import { usePointsBalance } from '@/domain/wallet/queries';
import { Figures } from '@/widgets/school/figures';

/** The pupil's hand-ins and cash of all time. */
export function PupilTotals({ withPoints }: { withPoints?: boolean }) {
  const t = useT();
  const points = { label: t('Миний оноо'), value: groupDigits(usePointsBalance()) };
  const { handinCount, cashTotalMnt } = useChildTotals();
  const totals = [
    { label: t('Тушаасан удаа'), value: handinCount },
    { label: t('Авсан мөнгө'), value: fmtMntTight(cashTotalMnt) },
  ];

  return (
    <Card flush>
      <Figures cells={withPoints ? [points, ...totals] : totals} />
    </Card>
  );
}
