import { memo, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Loaded, SignedAmount, SkeletonCards, TextLink } from '@/design-system';
import { TYPE, type Accent } from '@/design-system/theme';
import { isDebit, transactionKind, transactionReference } from '@/domain/wallet/ledger-entries';
import type { useTransactions } from '@/domain/wallet/queries';
import type { Transaction } from '@/domain/wallet/records';
import { fmtTxnDate } from '@/domain/wallet/txn-date';
import { CardList } from '@/features/wallet/ledger/card-list';
import { LedgerRow } from '@/features/wallet/ledger/ledger-row';
import { useOrderLink } from '@/features/wallet/ledger/use-order-link';
import { ShellEmptyState } from '@/widgets/frames/shell-empty-state';

const TxnRow = memo(function TxnRow({ txn }: { txn: Transaction }) {
  const t = useT();
  const openOrder = useOrderLink(txn.orderId);
  const { label, status } = transactionKind(txn.type);
  const debit = isDebit(txn);

  return (
    <LedgerRow
      mark={debit ? 'debit' : 'credit'}
      title={t(label)}
      details={[transactionReference(txn)]}
      date={fmtTxnDate(txn.createdAt)}
      onPress={openOrder}
    >
      <SignedAmount amount={txn.amountMnt} debit={debit} format={fmtMnt} spaced />
      {status ? <Text style={TYPE.hintSm}>{t(status)}</Text> : null}
    </LedgerRow>
  );
});

interface WalletTxnListProps {
  ledger: ReturnType<typeof useTransactions>;
  accent: Accent;
  /** What scrolls above the transactions. */
  children: ReactNode;
}

/** A wallet's transactions, a page at a time. */
export function WalletTxnList({ ledger, accent, children }: WalletTxnListProps) {
  const t = useT();
  const { transactions, hasMore, loadMore, loading, error, retry } = ledger;

  return (
    <CardList
      items={transactions}
      keyOf={(txn) => txn.txId}
      renderRow={(txn) => <TxnRow txn={txn} />}
      heading={t('Гүйлгээ')}
      empty={
        <Loaded loading={loading} error={error} onRetry={retry} placeholder={<SkeletonCards />}>
          <ShellEmptyState text={t('Гүйлгээ алга байна.')} />
        </Loaded>
      }
      lastRow={
        hasMore ? (
          <TextLink
            label={t('Цааш үзэх')}
            color={accent.fg}
            onPress={loadMore}
            style={styles.more}
          />
        ) : null
      }
    >
      {children}
    </CardList>
  );
}

const styles = StyleSheet.create({
  more: { alignItems: 'center', padding: 14 },
});
