import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AdminBtn, ButtonRow, ListRow, TEXT } from '@/admin/kit';
import { fmtAbs, fmtDay } from '@/admin/kit/format/times';
import { dotted } from '@/core/format/join';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { BankMark, HStack, IconCheck, StatusPill } from '@/design-system';
import { RADIUS, SP, TOKENS } from '@/design-system/theme';
import { bankLabel } from '@/domain/platform/banks';

import { grossMnt, netMnt, payeeTypeLabel } from './payout-rules';
import type { Payout } from './records';

interface PayoutRowProps {
  payout: Payout;
  /** The server has not confirmed the list, so this payout may have been made already. */
  stale: boolean;
  onPaid: (payout: Payout) => void;
  onFailed: (payout: Payout) => void;
}

export const PayoutRow = memo(function PayoutRow(props: PayoutRowProps) {
  const t = useT();
  const { payout, stale } = props;

  return (
    <ListRow stale={stale}>
      <HStack gap={SP.sm}>
        <View style={styles.column}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {payout.userName}
          </Text>
          <Text style={TEXT.meta}>{dotted(t(payeeTypeLabel(payout.userType)), payout.weekOf)}</Text>
        </View>
        <View style={styles.amounts}>
          <Text style={TEXT.amount}>{fmtMnt(grossMnt(payout))}</Text>
          <Text style={TEXT.meta}>{`${t('цэвэр')} ${fmtMnt(netMnt(payout))}`}</Text>
        </View>
      </HStack>
      <BankDetails payout={payout} />
      <HStack wrap gap={SP.sm} justify="flex-end">
        <Text style={[TEXT.meta, styles.date]}>
          {payout.status === 'paid' ? fmtAbs(payout.paidAt) : fmtDay(payout.generatedAt)}
        </Text>
        <Outcome {...props} />
      </HStack>
    </ListRow>
  );
});

/** Never cut short: the transfer is typed from it. */
function BankDetails({ payout }: Pick<PayoutRowProps, 'payout'>) {
  const { bankName, accountNumber, accountHolderName, ibanNumber } = payout;

  return (
    <HStack style={styles.bank}>
      <BankMark bank={bankName} size={22} />
      <View style={styles.column}>
        <Text style={TEXT.rowTitle}>{bankLabel(bankName)}</Text>
        <Text style={TEXT.body}>{dotted(accountNumber, accountHolderName)}</Text>
        {ibanNumber ? <Text style={TEXT.label}>{`IBAN: ${ibanNumber}`}</Text> : null}
      </View>
    </HStack>
  );
}

function Outcome({ payout, stale, onPaid, onFailed }: PayoutRowProps) {
  const t = useT();

  if (payout.status === 'paid') {
    return <Text style={[TEXT.link, styles.shrink]}>{payout.bankTransactionRef || '—'}</Text>;
  }
  if (payout.status === 'failed') {
    return (
      <StatusPill dot tone="red">
        {t('Амжилтгүй')}
      </StatusPill>
    );
  }
  return (
    <ButtonRow>
      <AdminBtn tone="ghost" size="sm" disabled={stale} onPress={() => onFailed(payout)}>
        {t('Цуцлах')}
      </AdminBtn>
      <AdminBtn
        tone="green"
        size="sm"
        leadingIcon={IconCheck}
        disabled={stale}
        onPress={() => onPaid(payout)}
      >
        {t('Шилжүүлсэн')}
      </AdminBtn>
    </ButtonRow>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  amounts: { alignItems: 'flex-end', gap: 2 },
  bank: { padding: 10, paddingLeft: 0, borderRadius: RADIUS.sm, backgroundColor: TOKENS.bg },
  date: { flexGrow: 1 },
  shrink: { flexShrink: 1 },
});
