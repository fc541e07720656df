import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { Accent } from '@/design-system/theme';
import type { DateOption } from '@/domain/orders/windows';

import { FormLabel } from './form-label';
import { TickOption } from './option-rows';
import { pickerStyles } from './picker-styles';
import { PickerTrigger } from './picker-trigger';

const MOST_DAYS_LISTED = 4;

interface DayPickerProps {
  options: readonly DateOption[];
  value: string;
  onChange: (day: string) => void;
  accent: Accent;
}

/** The choice of one day. A long list folds away behind a trigger. */
export function DayPicker({ options, value, onChange, accent }: DayPickerProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const folds = options.length > MOST_DAYS_LISTED;
  const chosen = options.find((option) => option.value === value);
  const summary = chosen && { title: t(chosen.label), detail: chosen.sub };

  function choose(day: string) {
    onChange(day);
    setOpen(false);
  }

  return (
    <View>
      <FormLabel>{t('Огноо')}</FormLabel>
      {folds ? (
        <PickerTrigger
          chosen={summary}
          placeholder={t('Өдөр сонгох…')}
          expanded={open}
          onPress={() => setOpen(!open)}
        />
      ) : null}
      {open || !folds ? (
        <View accessibilityRole="radiogroup" style={[pickerStyles.box, folds && styles.unfolded]}>
          {options.map((option, index) => (
            <TickOption
              key={option.value}
              kind="radio"
              title={t(option.label)}
              side={option.sub}
              chosen={option === chosen}
              first={index === 0}
              accent={accent}
              onPress={() => choose(option.value)}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  unfolded: { marginTop: 8 },
});
