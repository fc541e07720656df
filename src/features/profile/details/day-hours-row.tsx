import { StyleSheet, Text, View } from 'react-native';

import { pad2 } from '@/core/format/calendar';
import { useT } from '@/core/language/use-t';
import { SelectField, Toggle } from '@/design-system';
import { TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { DAY_NAME_MN, type DayHours, type WeekDay } from '@/domain/centers/week-hours';

const USUAL_HOURS: DayHours = { from: '09:00', to: '18:00' };

const HALF_HOURS = Array.from({ length: 48 }, (_, index) => {
  const time = `${pad2(Math.floor(index / 2))}:${index % 2 ? '30' : '00'}`;
  return { id: time, label: time };
});

interface DayHoursRowProps {
  day: WeekDay;
  hours: DayHours | null;
  onChange: (hours: DayHours | null) => void;
  accent: Accent;
}

/** One day of the hours editor: its switch and, while on, its two times. */
export function DayHoursRow({ day, hours, onChange, accent }: DayHoursRowProps) {
  const t = useT();
  const name = t(DAY_NAME_MN[day]);

  const picker = (open: DayHours, end: 'from' | 'to', title: string) => (
    <SelectField
      title={`${name} — ${title}`}
      emptyLabel={USUAL_HOURS[end]}
      options={HALF_HOURS}
      value={open[end]}
      onChange={(time) => time && onChange({ ...open, [end]: time })}
      accent={accent.fg}
      style={styles.picker}
    />
  );

  return (
    <View style={styles.row}>
      <Text style={styles.day}>{name}</Text>
      <Toggle
        label={name}
        on={hours !== null}
        onPress={() => onChange(hours ? null : USUAL_HOURS)}
        accent={accent}
      />
      {hours ? (
        <>
          {picker(hours, 'from', t('нээх цаг'))}
          <Text style={TYPE.caption}>–</Text>
          {picker(hours, 'to', t('хаах цаг'))}
        </>
      ) : (
        <Text style={styles.closed}>{t('Амарна')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  day: { ...TYPE.bodySm, width: 56 },
  picker: { flex: 1, height: 40, gap: 2, paddingHorizontal: 8 },
  closed: { ...TYPE.bodySm, color: TOKENS.inkSubtle },
});
