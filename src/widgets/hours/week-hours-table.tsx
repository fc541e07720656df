import { StyleSheet, Text, View } from 'react-native';

import type { WeekHours } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useNow } from '@/core/use-now';
import { TOKENS, TYPE } from '@/design-system/theme';
import {
  DAY_NAME_MN,
  formatDayHours,
  isWeekHoursEmpty,
  normalizeWeekHours,
  opensLaterAt,
  WEEK_DAYS,
  weekDayOf,
} from '@/domain/centers/week-hours';

import { OpenNowBadge } from './open-now-badge';

interface WeekHoursTableProps {
  weekHours: WeekHours | undefined;
  note?: string;
  /** Free text shown in place of the table when no day is stated. */
  fallback?: string;
}

/** A buying point's week, Monday first, with today in bold. */
export function WeekHoursTable({ weekHours, note, fallback }: WeekHoursTableProps) {
  const t = useT();
  const now = new Date(useNow());
  const week = normalizeWeekHours(weekHours);
  if (isWeekHoursEmpty(week)) return fallback ? <Text style={TYPE.bodySm}>{fallback}</Text> : null;

  const opensAt = opensLaterAt(week, now);
  return (
    <View style={styles.table}>
      <OpenNowBadge weekHours={week} />
      {WEEK_DAYS.map((day) => {
        const hours = week[day];
        const isToday = day === weekDayOf(now);
        return (
          <View key={day} style={styles.row}>
            <Text style={[styles.text, isToday && styles.today]}>
              {t(DAY_NAME_MN[day])}
              {isToday ? ` · ${t('өнөөдөр')}` : ''}
            </Text>
            <Text style={[styles.text, isToday && styles.today, !hours && styles.closed]}>
              {hours ? formatDayHours(hours) : t('Амарна')}
            </Text>
          </View>
        );
      })}
      {note ? <Text style={TYPE.caption}>{note}</Text> : null}
      {opensAt ? (
        <Text style={TYPE.caption}>{`${t('Өнөөдөр')} ${opensAt} ${t('цагт нээнэ.')}`.trim()}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...TYPE.bodySm, color: TOKENS.inkMuted },
  today: { color: TOKENS.ink, fontWeight: '700' },
  closed: { color: TOKENS.inkSubtle },
});
