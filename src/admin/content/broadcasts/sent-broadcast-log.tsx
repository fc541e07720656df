import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, CardLoader, EmptyNote, ListRow, TEXT } from '@/admin/kit';
import type { AuditEntry } from '@/admin/shared/audit-entry';
import { useAuditLogs } from '@/admin/shared/use-audit-logs';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { HStack, IconAlertTriangle, IconBadge, IconBell } from '@/design-system';
import { RADIUS, SP, TOKENS, TONES } from '@/design-system/theme';

import { detailLine, senderLine } from './sent-lines';

/** The broadcasts among the newest entries of the audit log. Memoised: typing above skips it. */
export const SentBroadcastLog = memo(function SentBroadcastLog() {
  const t = useT();

  return (
    <ACard pad={0}>
      <HStack gap={SP.sm} style={styles.head}>
        <IconBell size={16} color={TOKENS.inkMuted} />
        <Text accessibilityRole="header" style={TEXT.heading}>
          {t('Илгээсэн мэдэгдлүүд')}
        </Text>
      </HStack>
      <Entries />
    </ACard>
  );
});

function Entries() {
  const t = useT();
  const now = useNow();
  const { logs, loading, error } = useAuditLogs();
  const sent = logs.filter(({ action }) => action === 'notification.broadcast');

  if (error)
    return <EmptyNote icon={IconAlertTriangle}>{t('Түүхийг ачаалж чадсангүй.')}</EmptyNote>;
  if (sent.length > 0) {
    return (
      <View role="list">
        {sent.map((entry) => (
          <SentRow key={entry.auditId} entry={entry} now={now} />
        ))}
      </View>
    );
  }
  if (loading) return <CardLoader />;
  return (
    <EmptyNote icon={IconBell} detail={t('Илгээсэн мэдэгдлүүд энд харагдана.')}>
      {t('Илгээсэн мэдэгдэл алга')}
    </EmptyNote>
  );
}

function SentRow({ entry, now }: { entry: AuditEntry; now: number }) {
  const t = useT();

  return (
    <ListRow divided>
      <HStack role="listitem" gap={10} align="flex-start">
        <IconBadge icon={IconBell} accent={TONES.blue} size={32} radius={RADIUS.sm} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={TEXT.rowTitle}>
            {entry.meta.title ?? t('Мэдэгдэл')}
          </Text>
          <Text style={TEXT.meta}>{detailLine(entry.meta, t)}</Text>
          <Text style={TEXT.hint}>{senderLine(entry, now)}</Text>
        </View>
      </HStack>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  head: { padding: 14 },
  texts: { flex: 1, gap: 2 },
});
