import { fmtMntTight } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Figures } from '@/design-system';
import { qtyLabel } from '@/domain/school/items';
import type { CollectionSession } from '@/domain/school/records';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';
import { AmountRow } from '@/widgets/school/amount-row';

/** The pupils, hand-ins and cash of a session so far. */
export function SessionTotals({ session }: { session: CollectionSession }) {
  const t = useT();
  return (
    <Figures
      cells={[
        { label: t('Сурагчид'), value: session.childCount },
        { label: t('Тушаалт'), value: session.handinCount },
        { label: t('Төлсөн мөнгө'), value: fmtMntTight(session.totalAmountMnt) },
      ]}
    />
  );
}

/** The quantity and cash of each item in a session. */
export function ItemTotalsList({ session }: { session: CollectionSession }) {
  const t = useT();
  const totals = Object.entries(session.itemTotals);
  if (totals.length === 0) return <ShellEmptyState text={t('Хараахан юу ч бүртгэгдээгүй.')} />;

  return totals.map(([itemId, line], index) => (
    <AmountRow
      key={itemId}
      name={line.name}
      measure={qtyLabel(line)}
      amountMnt={line.amountMnt}
      first={index === 0}
    />
  ));
}
