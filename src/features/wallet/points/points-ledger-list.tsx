import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { mnMonthDay } from '@/core/format/dates';
import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Loader, SectionHeader, SignedAmount } from '@/design-system';
import { SP } from '@/design-system/theme';
import { pointsTypeLabel } from '@/domain/wallet/ledger-entries';
import type { PointsEntry } from '@/domain/wallet/records';
import { CardList } from '@/features/wallet/ledger/card-list';
import { LedgerRow } from '@/features/wallet/ledger/ledger-row';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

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
      header={
        <View>
          {children}
          <SectionHeader>{t('Онооны түүх')}</SectionHeader>
        </View>
      }
      empty={
        loading ? (
          <Loader style={styles.loader} />
        ) : (
          <ShellEmptyState text={t('Оноо алга байна.')} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  loader: { paddingVertical: SP.xxl },
});
