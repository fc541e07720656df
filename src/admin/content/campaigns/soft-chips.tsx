import { StyleSheet, Text } from 'react-native';

import { AdminField, type ChipOption } from '@/admin/kit';
import { HStack, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface SoftChipsProps<Value> {
  label: string;
  /** Their labels are shown as they are. */
  options: readonly ChipOption<Value>[];
  chosen: readonly Value[];
  onPress: (value: Value) => void;
}

/** A field of the campaign form: pills, of which one or several are chosen. */
export function SoftChips<Value extends string | number>({
  label,
  options,
  chosen,
  onPress,
}: SoftChipsProps<Value>) {
  return (
    <AdminField label={label}>
      <HStack wrap gap={SP.sm}>
        {options.map((option) => {
          const on = chosen.includes(option.value);
          return (
            <Tap
              key={option.value}
              aria-selected={on}
              hitSlop={4}
              onPress={() => onPress(option.value)}
              style={[styles.chip, on && styles.chosen]}
            >
              <Text style={on ? styles.chosenLabel : TYPE.muted}>{option.label}</Text>
            </Tap>
          );
        })}
      </HStack>
    </AdminField>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingVertical: SP.sm,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  chosen: { borderColor: TOKENS.brand, backgroundColor: TOKENS.brandSoft },
  chosenLabel: { ...TYPE.strongXs, color: TOKENS.brand },
});
