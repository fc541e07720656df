import { StyleSheet, Text, View } from 'react-native';

import { openBrowserTab } from '@/core/device/browser-tab';
import { useT } from '@/core/language/use-t';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { Dot, HStack, IconBadge, Tap } from '@/design-system';
import { RADIUS, roleAccent, SP, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { getCheckoutStatus } from '@/domain/membership/calls';
import type { AppNotification } from '@/domain/notifications/records';

import { ageText } from './feed-times';
import { notifMeta } from './notif-meta';

const TILE_COLORS = { ...TONES, neutral: { fg: TOKENS.inkMuted, soft: TOKENS.bg } };

interface NotifRowProps {
  row: AppNotification;
  group: RoleGroup;
  onRead: (notifId: string) => void;
}

/** One notification. A tap marks it read and opens what it is about. */
export function NotifRow({ row, group, onRead }: NotifRowProps) {
  const t = useT();
  const { go } = useNav();
  const { icon, tone, title, body, externalUrl, href } = notifMeta(row, group);
  const accent = roleAccent(group);
  const unread = !row.readAt;

  // If the payment page does not open, no message is shown.
  const { run: open } = useAction(async () => {
    onRead(row.notifId);
    if (externalUrl) {
      await openBrowserTab(externalUrl);
      const { subId } = row.payload;
      if (subId) await getCheckoutStatus({ subId }).catch(() => {});
    }
    if (href) go(href);
  });

  return (
    <Tap
      pressedOpacity={0.8}
      onPress={() => open()}
      style={[styles.row, unread && { backgroundColor: `${accent.soft}55` }]}
    >
      <IconBadge icon={icon} size={38} radius={RADIUS.md} accent={TILE_COLORS[tone]} />
      <View style={styles.texts}>
        <HStack gap={6}>
          <Text style={styles.title}>{t(title)}</Text>
          {unread ? (
            <View accessibilityRole="image" aria-label={t('шинэ')}>
              <Dot size={7} color={accent.fg} />
            </View>
          ) : null}
        </HStack>
        {body ? <Text style={styles.body}>{t(body)}</Text> : null}
        <Text style={TYPE.eyebrow}>{ageText(row.createdAt)}</Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SP.md, padding: 14 },
  texts: { flex: 1, gap: 3 },
  title: { ...TYPE.strong, flexShrink: 1 },
  body: { ...TYPE.muted, lineHeight: 18 },
});
