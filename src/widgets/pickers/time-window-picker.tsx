import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { isWindowOver, TIME_OF_DAY, type TimeOfDay } from '@/domain/orders/windows';

import { FormLabel } from './form-label';
import { TickOption } from './option-rows';
import { pickerStyles } from './picker-styles';

interface TimeWindowPickerProps {
  /** The chosen day, on which some times may be over. */
  date: string;
  value: ReadonlySet<TimeOfDay>;
  /** Reports a press; the form flips the window in its set. */
  onToggle: (id: TimeOfDay) => void;
  accent: Accent;
  error?: boolean;
}

/** The choice of one or more times of day. */
export function TimeWindowPicker({ date, value, onToggle, accent, error }: TimeWindowPickerProps) {
  const t = useT();

  return (
    <View>
      <FormLabel hint={t('Олныг сонгож болно')}>{t('Цагийн бүс')}</FormLabel>
      <View style={pickerStyles.box}>
        {TIME_OF_DAY.map(({ id, label, range }, index) => (
          <TickOption
            key={id}
            kind="checkbox"
            title={t(label)}
            side={range}
            chosen={value.has(id)}
            disabled={isWindowOver({ date, timeOfDay: id })}
            first={index === 0}
            accent={accent}
            onPress={() => onToggle(id)}
          />
        ))}
      </View>
      {error ? <Text style={styles.error}>{t('Дор хаяж нэг цагийг сонгоно уу')}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { ...TYPE.mutedSm, color: TOKENS.red, marginTop: 6 },
});
