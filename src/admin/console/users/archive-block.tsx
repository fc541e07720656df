import { StyleSheet, Text, View } from 'react-native';

import { ACard, DetailRow, TEXT } from '@/admin/kit';
import { relTime } from '@/admin/kit/format/times';
import { txnLabel } from '@/admin/shared/transaction-labels';
import { fmtMnt } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { InfoRow } from '@/design-system';
import { SP } from '@/design-system/theme';

import type { Archive } from './records';

const SHOWN_ENTRIES = 6;

/** When an account was deleted, and the latest of what had happened to it. */
export function ArchiveBlock({ archive }: { archive: Archive }) {
  const t = useT();
  const { deletedAt, counts, transactions, auditLogs } = archive;

  return (
    <>
      <ACard pad={0}>
        <DetailRow label={t('Устгасан')} value={relTime(deletedAt)} />
        <DetailRow label={t('Гүйлгээ')} value={counts.transactions} />
        <DetailRow last label={t('Бүртгэгдсэн админ үйлдэл')} value={counts.auditLogs} />
      </ACard>
      {transactions.length > 0 ? (
        <View style={styles.section}>
          <Text style={TEXT.heading}>{t('Сүүлийн гүйлгээ')}</Text>
          {transactions.slice(0, SHOWN_ENTRIES).map(({ type, amountMnt }, index) => (
            <InfoRow key={index} label={t(txnLabel(type))} value={fmtMnt(Math.abs(amountMnt))} />
          ))}
        </View>
      ) : null}
      {auditLogs.length > 0 ? (
        <View style={styles.section}>
          <Text style={TEXT.heading}>{t('Админ үйлдлүүд')}</Text>
          {auditLogs.slice(0, SHOWN_ENTRIES).map(({ summary, action }, index) => (
            <Text key={index} style={TEXT.prose}>
              {summary || action}
            </Text>
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: SP.xs },
});
