import { StyleSheet, Text } from 'react-native';

import { AdminField, type ChipOption } from '@/admin/kit';
import { HStack, Tap } from '@/design-system';
import { font, RADIUS, SP, TOKENS } from '@/design-system/theme';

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
              <Text style={on ? styles.chosenLabel : styles.label}>{option.label}</Text>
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
  label: font(13, '400', TOKENS.inkMuted),
  chosenLabel: font(13, '600', TOKENS.brand),
});
