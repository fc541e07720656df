import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TEXT } from '@/admin/kit';
import { presetRange } from '@/admin/kit/format/times';
import { useT } from '@/core/language/use-t';
import { FilterChip, HStack } from '@/design-system';
import { SP } from '@/design-system/theme';

import { isPreset, LEDGER_RANGE_PRESETS, rangeLabel, type DayRange } from './day-range';

interface RangeChipsProps {
  range: DayRange | null;
  onChange: (range: DayRange | null) => void;
}

export const RangeChips = memo(function RangeChips({ range, onChange }: RangeChipsProps) {
  const t = useT();

  return (
    <View style={styles.block}>
      <HStack wrap gap={SP.sm}>
        {LEDGER_RANGE_PRESETS.map(({ value, label }) => (
          <FilterChip
            key={value}
            active={isPreset(range, value)}
            onPress={() => onChange(presetRange(value))}
          >
            {t(label)}
          </FilterChip>
        ))}
        {range ? (
          <FilterChip active={false} onPress={() => onChange(null)}>
            {`${t('Цэвэрлэх')} ×`}
          </FilterChip>
        ) : null}
      </HStack>
      {range ? <Text style={TEXT.label}>{rangeLabel(range)}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: SP.sm },
});
