import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtShortDate } from '@/core/format/dates';
import { Card, IconBadge, IconChevronRight, IconMapPin, IconTruck, Tap } from '@/design-system';
import { font, SP, TOKENS, type Accent } from '@/design-system/theme';
import type { HistoryRow } from '@/domain/settlement/history';

import { RowAmount, RowStatus } from './row-facts';

interface HistoryCardProps {
  row: HistoryRow;
  accent: Accent;
  onOpen: (row: HistoryRow) => void;
}

/** One settlement of the list. */
export const HistoryCard = memo(function HistoryCard({ row, accent, onOpen }: HistoryCardProps) {
  const date = row.createdAt ? fmtShortDate(new Date(row.createdAt)) : '';

  return (
    <Tap pressedOpacity={0.75} onPress={() => onOpen(row)}>
      <Card style={styles.card}>
        <IconBadge icon={row.kind === 'pickup' ? IconTruck : IconMapPin} accent={accent} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {row.counterpartName}
          </Text>
          {row.counterpartPhone ? (
            <Text numberOfLines={1} style={styles.detail}>
              {row.counterpartPhone}
            </Text>
          ) : null}
          <Text numberOfLines={1} style={styles.detail}>
            {`${row.itemsSummary} · ${date}`}
          </Text>
        </View>
        <View style={styles.figures}>
          <RowAmount row={row} size={14} />
          <RowStatus row={row} />
        </View>
        <IconChevronRight size={14} color={TOKENS.inkSubtle} />
      </Card>
    </Tap>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.sm,
    padding: SP.md,
    paddingRight: SP.sm,
  },
  texts: { flex: 1, gap: 2 },
  name: font(14, '600'),
  detail: font(12, '400', TOKENS.inkMuted),
  figures: { maxWidth: '45%', alignItems: 'flex-end', gap: SP.xs },
});
