import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ListRow, TEXT } from '@/admin/kit';
import { fmtAbs } from '@/admin/kit/format/times';
import {
  isPlatformDebit,
  signedTxnAmount,
  txnLabel,
  txnTone,
} from '@/admin/shared/transaction-labels';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import type { Transaction } from '@/domain/wallet/records';

import { feeOf, linkOf, sourceOf } from './ledger-rules';

interface AdminLedgerRowProps {
  entry: Transaction;
  recipient: string;
}

export const AdminLedgerRow = memo(function AdminLedgerRow({
  entry,
  recipient,
}: AdminLedgerRowProps) {
  const t = useT();
  const fee = feeOf(entry);

  return (
    <ListRow>
      <HStack gap={SP.sm}>
        <View style={styles.main}>
          <HStack wrap gap={6}>
            <StatusPill tone={txnTone(entry.type)}>{t(txnLabel(entry.type))}</StatusPill>
            <Text style={TEXT.meta}>{fmtAbs(entry.createdAt)}</Text>
          </HStack>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {recipient}
          </Text>
          <Text numberOfLines={1} style={TEXT.meta}>
            {dotted(t(sourceOf(entry)), linkOf(entry))}
          </Text>
        </View>
        <View style={styles.amounts}>
          <Text style={[TEXT.amount, isPlatformDebit(entry) && styles.debit]}>
            {signedTxnAmount(entry)}
          </Text>
          {fee === undefined ? null : (
            <Text style={TEXT.meta}>{`${t('Шимтгэл')} ${fmtMnt(fee)}`}</Text>
          )}
        </View>
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  main: { flex: 1, gap: SP.xs },
  amounts: { alignItems: 'flex-end', gap: 2 },
  debit: { color: TOKENS.red },
});
