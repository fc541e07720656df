import { memo, type ReactNode } from 'react';

import { mnMonthDay } from '@/core/format/dates';
import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { SignedAmount } from '@/design-system';
import { pointsTypeLabel } from '@/domain/wallet/ledger-entries';
import type { PointsEntry } from '@/domain/wallet/records';
import { CardList } from '@/features/wallet/ledger/card-list';
import { LedgerRow } from '@/features/wallet/ledger/ledger-row';
import { NoEntries } from '@/features/wallet/ledger/no-entries';

const EntryRow = memo(function EntryRow({ entry }: { entry: PointsEntry }) {
  const t = useT();
  const { type, points, reason, createdAt } = entry;

  return (
    <LedgerRow
      mark={points < 0 ? 'debit' : 'credit'}
      title={t(pointsTypeLabel(type))}
      details={[reason]}
      date={createdAt ? mnMonthDay(createdAt) : '—'}
    >
      <SignedAmount amount={points} format={groupDigits} />
    </LedgerRow>
  );
});

interface PointsLedgerListProps {
  ledger: readonly PointsEntry[];
  loading: boolean;
  /** What scrolls above the entries. */
  children: ReactNode;
}

/** The points history, in the order given. */
export function PointsLedgerList({ ledger, loading, children }: PointsLedgerListProps) {
  const t = useT();

  return (
    <CardList
      items={ledger}
      keyOf={(entry) => entry.entryId}
      renderRow={(entry) => <EntryRow entry={entry} />}
      heading={t('Онооны түүх')}
      empty={<NoEntries loading={loading} text={t('Оноо алга байна.')} />}
    >
      {children}
    </CardList>
  );
}
