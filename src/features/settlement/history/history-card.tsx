import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fmtShortDate } from '@/core/format/dates';
import { useT } from '@/core/language/use-t';
import {
  Card,
  HStack,
  IconBadge,
  IconChevronRight,
  IconMapPin,
  IconTruck,
  Tap,
} from '@/design-system';
import { SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { counterpartLabel, type HistoryRow } from '@/domain/settlement/history';

import { RowAmount, RowStatus } from './row-facts';

interface HistoryCardProps {
  row: HistoryRow;
  accent: Accent;
  onOpen: (row: HistoryRow) => void;
}

/** One settlement of the list. */
export const HistoryCard = memo(function HistoryCard({ row, accent, onOpen }: HistoryCardProps) {
  const t = useT();
  const date = row.createdAt ? fmtShortDate(new Date(row.createdAt)) : '';
  const phone = row.counterpartPhone;
  // A long status would squeeze out a summary beside it, so only a phone number shares its line.
  const status = (
    <HStack wrap gap={SP.xs} justify={phone ? 'space-between' : 'flex-end'}>
      {phone ? <Detail text={phone} /> : null}
      <RowStatus row={row} />
    </HStack>
  );

  return (
    <Tap pressedOpacity={0.75} onPress={() => onOpen(row)}>
      <Card style={styles.card}>
        <IconBadge icon={row.kind === 'pickup' ? IconTruck : IconMapPin} accent={accent} />
        <View style={styles.lines}>
          <HStack gap={SP.sm}>
            <Text numberOfLines={1} style={styles.name}>
              {counterpartLabel(row.counterpartName, t)}
            </Text>
            <RowAmount row={row} size={14} />
          </HStack>
          {phone ? status : null}
          <Detail text={`${row.itemsSummary} · ${date}`} />
          {phone ? null : status}
        </View>
        <IconChevronRight size={14} color={TOKENS.inkSubtle} />
      </Card>
    </Tap>
  );
});

function Detail({ text }: { text: string }) {
  return (
    <Text numberOfLines={1} style={styles.detail}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SP.sm,
    padding: SP.md,
    paddingRight: SP.sm,
  },
  lines: { flex: 1, gap: 2 },
  name: { ...TYPE.strong, flex: 1 },
  detail: { ...TYPE.mutedXs, flexShrink: 1 },
});
