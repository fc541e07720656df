import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { fmtAbs, relTime } from '@/admin/kit/format/times';
import { auditActionLabel } from '@/admin/shared/audit-entry';
import { useAuditLogs } from '@/admin/shared/use-audit-logs';
import { useT } from '@/core/language/use-t';
import { IconBadge, IconClock } from '@/design-system';
import { RADIUS, TONES } from '@/design-system/theme';

import { RecentList } from './panels';
import { RECENT_ROWS } from './queries';

export function AdminActivityFeed() {
  const t = useT();
  const { logs, ...read } = useAuditLogs();

  return (
    <RecentList
      title={t('Сүүлийн үйлдэл')}
      read={read}
      rows={logs.slice(0, RECENT_ROWS)}
      empty={t('Үйлдэл бүртгэгдээгүй байна.')}
      keyOf={({ auditId }) => auditId}
      renderRow={(entry) => (
        <>
          <IconBadge icon={IconClock} accent={TONES.neutral} size={28} radius={RADIUS.sm} />
          <View style={styles.action}>
            <Text numberOfLines={1} style={TEXT.rowTitle}>
              {auditActionLabel(entry)}
            </Text>
            <Text numberOfLines={1} style={TEXT.meta}>
              {entry.adminName?.trim() || t('Систем')}
            </Text>
          </View>
          <View style={styles.times}>
            <Text style={TEXT.meta}>{relTime(entry.createdAt)}</Text>
            <Text style={TEXT.hint}>{fmtAbs(entry.createdAt)}</Text>
          </View>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  action: { flex: 1, gap: 2 },
  times: { alignItems: 'flex-end', gap: 2 },
});
