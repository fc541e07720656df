import { StyleSheet, Text, View } from 'react-native';

import type { WeekHours } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { SecondaryButton } from '@/design-system';
import { RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import {
  formatWeekHours,
  fullWeek,
  normalizeWeekHours,
  WEEK_DAYS,
} from '@/domain/centers/week-hours';

import { DayHoursRow } from './day-hours-row';

interface WeekHoursEditorProps {
  value: WeekHours | undefined;
  /** Always receives all seven days. */
  onChange: (value: WeekHours) => void;
  accent: Accent;
}

/** The editor with which a buying point sets its week. The caller owns the value. */
export function WeekHoursEditor({ value, onChange, accent }: WeekHoursEditorProps) {
  const t = useT();
  const week = normalizeWeekHours(value);
  const firstOpen = WEEK_DAYS.map((day) => week[day]).find(Boolean);

  return (
    <View style={styles.editor}>
      <Text style={TYPE.caption}>
        {t('Ажилладаг өдрөө асааж, нээх болон хаах цагаа сонгоно уу. Амардаг өдрөө унтраана.')}
      </Text>
      {WEEK_DAYS.map((day) => (
        <DayHoursRow
          key={day}
          day={day}
          hours={week[day] ?? null}
          accent={accent}
          onChange={(hours) => onChange(fullWeek((each) => (each === day ? hours : week[each])))}
        />
      ))}
      {firstOpen ? (
        <>
          <SecondaryButton
            size="sm"
            onPress={() => onChange(fullWeek((day) => week[day] && firstOpen))}
          >
            {t('Бүх ажлын өдөрт ижил цаг тавих')}
          </SecondaryButton>
          <View style={styles.preview}>
            <Text style={TYPE.eyebrow}>{t('Хүмүүст ингэж харагдана')}</Text>
            <Text style={TYPE.bodySm}>{formatWeekHours(week)}</Text>
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 8 },
  preview: { gap: 4, padding: 12, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg },
});
