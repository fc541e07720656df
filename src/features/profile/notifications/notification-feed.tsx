import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNow } from '@/core/use-now';
import {
  Card,
  DividedCard,
  ErrorNote,
  HStack,
  IconBadge,
  IconBell,
  IconCheck,
  Loader,
  Tap,
} from '@/design-system';
import { font, RADIUS, roleAccent, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { useNotifications } from '@/domain/notifications/queries';

import { CardMessage } from '../card-message';
import { groupByBucket } from './feed-times';
import { NotifRow } from './notif-row';

/** The newest notifications by day, under the count of the unread ones. */
export function NotificationFeed({ group }: { group: RoleGroup }) {
  const t = useT();
  const { notifications, unreadCount, loading, error, markRead, markAllRead } = useNotifications();
  // Draws the rows anew as well, so that a pickup's "tomorrow" becomes "today" in time.
  const now = useNow();
  const accent = roleAccent(group);
  const isEmpty = notifications.length === 0;
  const noneUnread = loading ? '…' : t('Бүх мэдэгдэл уншсан');

  if (error && isEmpty) return <ErrorNote>{t('Алдаа гарлаа. Дахин оролдоно уу.')}</ErrorNote>;
  return (
    <>
      <HStack gap={SP.sm} style={styles.head}>
        <Text style={styles.count}>
          {unreadCount > 0 ? `${unreadCount} ${t('шинэ мэдэгдэл', unreadCount)}` : noneUnread}
        </Text>
        {unreadCount > 0 && (
          <Tap
            hitSlop={6}
            onPress={markAllRead}
            style={[styles.markAll, { backgroundColor: accent.soft }]}
          >
            <IconCheck size={14} strokeWidth={2.2} color={accent.fg} />
            <Text style={[TYPE.tagLg, { color: accent.fg }]}>{t('Бүгдийг уншсан')}</Text>
          </Tap>
        )}
      </HStack>

      {isEmpty ? (
        <Card>{loading ? <Loader color={accent.fg} style={styles.loader} /> : <NoneYet />}</Card>
      ) : null}

      {groupByBucket(notifications, now).map(({ label, rows }) => (
        <View key={rows[0]?.notifId} style={styles.group}>
          <Text accessibilityRole="header" style={styles.day}>
            {t(label)}
          </Text>
          <DividedCard>
            {rows.map((row) => (
              <NotifRow key={row.notifId} row={row} group={group} onRead={markRead} />
            ))}
          </DividedCard>
        </View>
      ))}
    </>
  );
}

function NoneYet() {
  const t = useT();

  return (
    <CardMessage
      title={t('Мэдэгдэл алга байна')}
      text={t('Төлбөр, баталгаажуулалт, захиалгын талаарх мэдэгдэл энд харагдана.')}
    >
      <IconBadge icon={IconBell} size={56} iconSize={24} accent={TONES.neutral} />
    </CardMessage>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 32, paddingLeft: SP.xs },
  count: { ...TYPE.medium, color: TOKENS.inkMuted, flex: 1 },
  markAll: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 32,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
  },
  loader: { paddingVertical: SP.xxl },
  group: { gap: SP.sm },
  day: font(11.5, '600', TOKENS.inkMuted, {
    paddingLeft: SP.xs,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  }),
});
