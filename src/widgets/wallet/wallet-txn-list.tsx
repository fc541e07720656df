/*
 * Shows wallet transactions as rows in one card, with a link that asks for more while the query
 * reports more. The list reads the query and the viewer's role once and hands each memoised row
 * plain props. A row derives its own label, sign and press action from its transaction.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { Card, ErrorState, SignedAmount, SkeletonCards, TextLink } from '@/design-system';
import { font, SP, TOKENS, TONES, useChromeRole, type Accent } from '@/design-system/theme';
import { isDebit, transactionKind, transactionReference } from '@/domain/wallet/ledger-entries';
import { useTransactions } from '@/domain/wallet/queries';
import type { Transaction } from '@/domain/wallet/records';
import { fmtTxnDate } from '@/domain/wallet/txn-date';

import { LedgerRow } from './ledger-row';

interface TxnRowProps {
  txn: Transaction;
  first: boolean;
  /** Whether a row with an order opens it. */
  opensOrder: boolean;
}

/**
 * With memo, a row is skipped when the list renders again, for instance after more are loaded,
 * provided its txn is still the same object and both flags are unchanged.
 */
const TxnRow = memo(function TxnRow({ txn, first, opensOrder }: TxnRowProps) {
  const t = useT();
  const { go } = useNav();
  const { label, status } = transactionKind(txn.type);
  const { orderId } = txn;
  const debit = isDebit(txn);
  // Reaches the row only if opensOrder is true and orderId is set; otherwise onPress is undefined.
  const openOrder = () => go(href('/org/orders/[orderId]', { orderId }));

  return (
    <LedgerRow
      debit={debit}
      first={first}
      title={t(label)}
      details={[transactionReference(txn), fmtTxnDate(txn.createdAt)]}
      onPress={opensOrder && orderId ? openOrder : undefined}
    >
      <SignedAmount amount={txn.amountMnt} debit={debit} format={fmtMnt} spaced />
      {status ? <Text style={styles.status}>{t(status)}</Text> : null}
    </LedgerRow>
  );
});

/** The signed-in account's transactions, a page at a time. */
export function WalletTxnList({ accent = TONES.coral }: { accent?: Accent }) {
  const t = useT();
  const opensOrder = useChromeRole() === 'org';
  const { transactions, hasMore, loadMore, loading, error, retry } = useTransactions();

  // These full-view states apply only while there are no rows, so loading more does not swap the
  // list for a skeleton. Error is tested before loading, and the empty text needs both to be
  // falsy.
  if (transactions.length === 0) {
    if (error) return <ErrorState onRetry={retry} />;
    if (loading) return <SkeletonCards />;
    return <Text style={styles.empty}>{t('Гүйлгээ алга байна.')}</Text>;
  }
  return (
    <Card style={styles.card}>
      {transactions.map((txn, index) => (
        <TxnRow key={txn.txId} txn={txn} first={index === 0} opensOrder={opensOrder} />
      ))}
      {hasMore ? (
        <TextLink label={t('Цааш үзэх')} color={accent.fg} onPress={loadMore} style={styles.more} />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  status: font(11, '400', TOKENS.inkSubtle),
  empty: font(13, '400', TOKENS.inkMuted, { paddingVertical: SP.xxl, textAlign: 'center' }),
  more: { alignItems: 'center', padding: 14, borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
});
