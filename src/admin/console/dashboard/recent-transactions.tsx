import { StyleSheet, Text } from 'react-native';

import { TEXT } from '@/admin/kit';
import { fmtAbs } from '@/admin/kit/format/times';
import {
  isPlatformDebit,
  signedTxnAmount,
  txnLabel,
  txnTone,
} from '@/admin/shared/transaction-labels';
import { useT } from '@/core/language/use-t';
import { StatusPill } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { RecentList } from './panels';
import { useRecentTransactions } from './queries';

export function RecentTransactions() {
  const t = useT();
  const { rows, ...read } = useRecentTransactions();

  return (
    <RecentList
      title={t('Сүүлийн хөдөлгөөн')}
      read={read}
      rows={rows}
      empty={t('Хөдөлгөөн алга байна.')}
      keyOf={(entry) => entry.documentPath}
      renderRow={(entry) => (
        <>
          <StatusPill tone={txnTone(entry.type)}>{t(txnLabel(entry.type))}</StatusPill>
          <Text numberOfLines={1} style={[TEXT.meta, styles.time]}>
            {fmtAbs(entry.createdAt)}
          </Text>
          <Text style={[TEXT.amount, isPlatformDebit(entry) && styles.debit]}>
            {signedTxnAmount(entry)}
          </Text>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  time: { flex: 1 },
  debit: { color: TOKENS.red },
});
