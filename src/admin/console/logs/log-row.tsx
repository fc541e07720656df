import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ListRow, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import {
  HStack,
  IconAlertTriangle,
  IconArrowDown,
  IconBadge,
  IconCoins,
  IconShieldCheck,
  IconWallet,
  StatusPill,
  type IconComponent,
  type PillTone,
} from '@/design-system';
import { RADIUS, TONES } from '@/design-system/theme';

import type { ActivityRow, ActivitySource } from './activity-rows';
import { logTime } from './log-time';

export const LOG_SOURCE_META: Record<
  ActivitySource,
  { label: string; tone: PillTone; icon: IconComponent }
> = {
  audit: { label: 'Админ', tone: 'coral', icon: IconShieldCheck },
  txn: { label: 'Гүйлгээ', tone: 'green', icon: IconCoins },
  settle: { label: 'Тооцоо', tone: 'blue', icon: IconWallet },
  payout: { label: 'Төлбөр', tone: 'amber', icon: IconArrowDown },
  dispute: { label: 'Маргаан', tone: 'red', icon: IconAlertTriangle },
};

export const LogRow = memo(function LogRow({ row }: { row: ActivityRow }) {
  const t = useT();
  const { label, tone, icon } = LOG_SOURCE_META[row.source];
  const time = useMemo(() => logTime(row.ms), [row.ms]);

  return (
    <ListRow>
      <HStack gap={10}>
        <IconBadge icon={icon} accent={TONES[tone]} size={30} radius={RADIUS.sm} />
        <View style={styles.texts}>
          <HStack gap={6}>
            <StatusPill tone={tone}>{t(label)}</StatusPill>
            <Text numberOfLines={1} style={[TEXT.rowTitle, styles.title]}>
              {t(row.title)}
            </Text>
          </HStack>
          {row.detail ? (
            <Text numberOfLines={1} style={TEXT.meta}>
              {row.detail}
            </Text>
          ) : null}
        </View>
        <View style={styles.end}>
          {row.amount ? <Text style={TEXT.amount}>{row.amount}</Text> : null}
          <Text style={TEXT.hint}>{time}</Text>
        </View>
      </HStack>
    </ListRow>
  );
});

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 3 },
  title: { flex: 1 },
  end: { alignItems: 'flex-end', gap: 2 },
});
