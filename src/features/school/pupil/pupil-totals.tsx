import { fmtMntTight, groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, Figures } from '@/design-system';
import { useChildTotals } from '@/domain/school/queries';

/** The pupil's hand-ins and cash of all time. */
export function PupilTotals({ withPoints }: { withPoints?: boolean }) {
  const t = useT();
  const wallet = useChildTotals();
  const points = {
    label: t('Миний оноо'),
    value: wallet ? groupDigits(wallet.pointsBalance) : '…',
  };
  const totals = [
    { label: t('Тушаасан удаа'), value: wallet?.handinCount ?? '…' },
    { label: t('Авсан мөнгө'), value: wallet ? fmtMntTight(wallet.handinCashTotalMnt) : '…' },
  ];

  return (
    <Card flush>
      <Figures cells={withPoints ? [points, ...totals] : totals} />
    </Card>
  );
}
