import { StyleSheet } from 'react-native';

import { fmtMnt, MINUS } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, Divider, InfoRow } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { transferReference } from '@/domain/wallet/payout-reports';
import type { PayoutReport } from '@/domain/wallet/records';

import { PayoutStatusPill } from './payout-status-pill';

/** A payout's state, and the breakdown of its net amount. */
export function ReportCard({ report }: { report: PayoutReport }) {
  const t = useT();
  const reference = transferReference(report);

  return (
    <Card style={styles.card}>
      <PayoutStatusPill status={report.status} style={styles.pill} />
      <InfoRow label={t('Долоо хоног')} value={report.weekOf} />
      <InfoRow label={t('Нийт дүн')} value={fmtMnt(report.amountMnt)} />
      <InfoRow
        label={t('byl шимтгэл')}
        value={MINUS + fmtMnt(report.bylFeeMnt)}
        color={TOKENS.inkMuted}
      />
      <Divider style={styles.divider} />
      <InfoRow label={t('Цэвэр дүн')} value={fmtMnt(report.netAmountMnt)} strong />
      {reference ? <InfoRow label={t('Гүйлгээний дугаар')} value={reference} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: SP.lg, marginHorizontal: SP.xl, padding: 18 },
  pill: { marginBottom: SP.sm },
  divider: { marginVertical: 6 },
});
