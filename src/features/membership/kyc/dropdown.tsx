import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { IconChevronDown, Tap } from '@/design-system';
import { RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

interface DropdownProps {
  label: string;
  placeholder: string;
  /** Untranslated, like `value` and what `onSelect` is given. */
  options: readonly string[];
  value: string;
  onSelect: (option: string) => void;
}

/** A field whose choices unfold right below it. */
export function Dropdown({ label, placeholder, options, value, onSelect }: DropdownProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const shown = value ? t(value) : placeholder;

  function choose(option: string) {
    onSelect(option);
    setOpen(false);
  }

  return (
    <View style={styles.dropdown}>
      <Text style={styles.label}>{label}</Text>
      <Tap
        aria-label={`${label}: ${shown}`}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={[styles.box, styles.field]}
      >
        <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
          {shown}
        </Text>
        <IconChevronDown size={16} color={TOKENS.inkSubtle} />
      </Tap>
      {open ? (
        <View accessibilityRole="radiogroup" aria-label={label} style={styles.box}>
          {options.map((option) => (
            <Tap
              key={option}
              accessibilityRole="radio"
              aria-checked={option === value}
              onPress={() => choose(option)}
              style={[styles.option, option === value && styles.tinted]}
              pressedStyle={styles.tinted}
            >
              <Text style={TYPE.body}>{t(option)}</Text>
            </Tap>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  dropdown: { gap: 6, marginBottom: SP.lg },
  label: { ...TYPE.mediumXs, color: TOKENS.inkMuted, marginLeft: 2 },
  box: {
    overflow: 'hidden',
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  field: { flexDirection: 'row', alignItems: 'center', height: 46, paddingHorizontal: 14 },
  value: { ...TYPE.body, flex: 1 },
  placeholder: { color: TOKENS.inkSubtle },
  option: { paddingVertical: SP.md, paddingHorizontal: 14 },
  tinted: { backgroundColor: TOKENS.chipBg },
});
