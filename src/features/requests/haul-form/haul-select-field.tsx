import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { IconChevronDown, OptionSheet, Tap } from '@/design-system';
import { font, SP, TOKENS, type Accent } from '@/design-system/theme';
import { pickerStyles } from '@/widgets/pickers/picker-styles';

interface HaulSelectFieldProps<Value> {
  /** The accessible name; it is not rendered. */
  name: string;
  value: Value | undefined;
  placeholder?: string;
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
  accent: Accent;
  /** The whole width unless given. */
  width?: number;
}

/** A select for a handful of options: unlike the kit's, its sheet has no title and no done button. */
export function HaulSelectField<Value extends string>({
  name,
  value,
  placeholder = '',
  options,
  onChange,
  accent,
  width,
}: HaulSelectFieldProps<Value>) {
  const [open, setOpen] = useState(false);
  const chosen = options.find((option) => option.value === value);
  const shown = chosen?.label ?? placeholder;

  return (
    <>
      <Tap
        aria-label={`${name}: ${shown}`}
        aria-expanded={open}
        pressedOpacity={0.7}
        onPress={() => setOpen(true)}
        style={[pickerStyles.box, pickerStyles.row, styles.trigger, { width }]}
      >
        <Text numberOfLines={1} style={[styles.shown, !chosen && styles.placeholder]}>
          {shown}
        </Text>
        <IconChevronDown size={18} color={TOKENS.inkSubtle} />
      </Tap>
      <OptionSheet
        visible={open}
        label={name}
        options={options.map((option) => ({ id: option.value, label: option.label }))}
        value={value}
        accent={accent.fg}
        onChange={onChange}
        onClose={() => setOpen(false)}
        style={styles.sheet}
      />
    </>
  );
}

const styles = StyleSheet.create({
  trigger: { gap: SP.xs },
  shown: font(15, '400', TOKENS.ink, { flex: 1 }),
  placeholder: { color: TOKENS.inkSubtle },
  sheet: { padding: SP.md },
});
