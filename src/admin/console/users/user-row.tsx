import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { fmtDay } from '@/admin/kit/format/times';
import { accountName } from '@/admin/shared/account-record';
import { HStack, Tap } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { areaLine } from './areas';
import type { AdminUserRow } from './records';
import { SuspensionButton, type SuspensionButtonProps } from './suspension-button';
import { UserAvatar, UserPills } from './user-badges';
import { warningsOf } from './user-texts';

const AVATAR_SIZE = 36;
const GAP = 10;

interface UserRowProps extends SuspensionButtonProps {
  onOpen: (user: AdminUserRow) => void;
}

export const UserRow = memo(function UserRow({ onOpen, ...suspension }: UserRowProps) {
  const { user } = suspension;
  const warnings = warningsOf(user);

  // Screen readers cannot reach a nested button, so the row's own button lies behind its content.
  return (
    <View style={[styles.row, user.archive && styles.archived]}>
      <Tap
        aria-label={accountName(user)}
        onPress={() => onOpen(user)}
        pressedStyle={styles.pressed}
        style={StyleSheet.absoluteFill}
      />
      <HStack gap={GAP} align="flex-start" style={styles.head}>
        <HStack gap={GAP} align="flex-start" style={styles.who}>
          <UserAvatar user={user} size={AVATAR_SIZE} />
          <View style={styles.lines}>
            <Text numberOfLines={1} style={TEXT.rowTitle}>
              {accountName(user)}
            </Text>
            <Text numberOfLines={1} style={TEXT.meta}>
              {user.email}
            </Text>
            <Text numberOfLines={1} style={TEXT.hint}>
              {areaLine(user)}
            </Text>
          </View>
        </HStack>
        <View style={styles.side}>
          <Text style={TEXT.hint}>{fmtDay(user.createdAt)}</Text>
          {user.archive ? <Text style={TEXT.hint}>—</Text> : <SuspensionButton {...suspension} />}
        </View>
      </HStack>
      <View style={styles.standing}>
        <UserPills user={user} />
        {warnings ? (
          <Text numberOfLines={1} style={[TEXT.meta, styles.warnings]}>
            {warnings}
          </Text>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 6, padding: SP.md },
  archived: { opacity: 0.6 },
  pressed: { backgroundColor: TOKENS.chipBg },
  head: { pointerEvents: 'box-none' },
  who: { flex: 1, pointerEvents: 'none' },
  lines: { flex: 1, gap: 3 },
  side: { alignItems: 'flex-end', gap: SP.xs, pointerEvents: 'box-none' },
  standing: { gap: SP.xs, marginLeft: AVATAR_SIZE + GAP, pointerEvents: 'none' },
  warnings: { color: TOKENS.red },
});
