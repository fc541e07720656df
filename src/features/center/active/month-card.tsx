import { StyleSheet, Text, View } from 'react-native';

import { dayKey } from '@/core/format/calendar';
import { MN_WEEKDAYS_SHORT, mnMonthDay, mnYearMonth } from '@/core/format/dates';
import { sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { Card, HStack, IconButton, IconChevronLeft, IconChevronRight, Tap } from '@/design-system';
import { CTR_ACCENT, font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

import { monthCells } from './month-grid';

interface MonthCardProps {
  month: Date;
  /** Day keys. */
  today: string;
  selected: string | undefined;
  countOn: (day: string) => number;
  onPressDay: (day: string) => void;
  onTurn: (monthsAhead: number) => void;
}

/** One month, each day with the number of orders claimed on it. */
export function MonthCard({ month, today, selected, countOn, onPressDay, onTurn }: MonthCardProps) {
  const t = useT();
  const cells = monthCells(month);
  const total = sumBy(cells, (date) => (date ? countOn(dayKey(date)) : 0));

  return (
    <Card style={styles.card}>
      <HStack>
        <IconButton icon={IconChevronLeft} label={t('Өмнөх сар')} onPress={() => onTurn(-1)} />
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            {mnYearMonth(month)}
          </Text>
          <Text style={TYPE.caption}>{`${total} ${t('захиалга')}`}</Text>
        </View>
        <IconButton icon={IconChevronRight} label={t('Дараагийн сар')} onPress={() => onTurn(1)} />
      </HStack>
      <HStack>
        {MN_WEEKDAYS_SHORT.map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </HStack>
      <HStack wrap>
        {cells.map((date, index) => {
          if (!date) return <View key={index} style={styles.cell} />;
          const day = dayKey(date);
          return (
            <DayCell
              key={day}
              date={date}
              count={countOn(day)}
              isToday={day === today}
              selected={day === selected}
              onPress={() => onPressDay(day)}
            />
          );
        })}
      </HStack>
    </Card>
  );
}

interface DayCellProps {
  date: Date;
  count: number;
  isToday: boolean;
  selected: boolean;
  onPress: () => void;
}

function DayCell({ date, count, isToday, selected, onPress }: DayCellProps) {
  const t = useT();
  const busy = count > 0;

  return (
    <Tap
      aria-label={`${mnMonthDay(date)}, ${count} ${t('захиалга')}`}
      aria-selected={selected}
      onPress={onPress}
      style={styles.cell}
    >
      <View
        style={[
          styles.circle,
          busy && styles.busyCircle,
          selected ? styles.selectedCircle : isToday && styles.todayCircle,
        ]}
      >
        <Text style={[TYPE.mutedLg, busy && styles.busyNumber, selected && styles.selectedNumber]}>
          {date.getDate()}
        </Text>
      </View>
      {busy && !selected ? <Text style={styles.count}>{count}</Text> : null}
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.sm },
  heading: { flex: 1, alignItems: 'center', gap: 2 },
  title: { ...TYPE.headingSm, textAlign: 'center' },
  weekday: { ...TYPE.eyebrow, flex: 1, textAlign: 'center' },
  // Slightly under a seventh, or rounding can wrap the seventh cell.
  cell: { width: '14.28%', height: 46, alignItems: 'center' },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
  },
  busyCircle: { backgroundColor: CTR_ACCENT.soft },
  todayCircle: { borderWidth: 1, borderColor: CTR_ACCENT.fg },
  selectedCircle: { backgroundColor: CTR_ACCENT.fg },
  busyNumber: { color: CTR_ACCENT.fg, fontWeight: '600' },
  selectedNumber: { color: TOKENS.onBrand },
  count: font(9, '600', CTR_ACCENT.fg, { lineHeight: 10 }),
});
