import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { Chip, HStack, ScrollArea } from '@/design-system';
import { SP, TOKENS, type Accent } from '@/design-system/theme';

export interface ChipOption<Value> {
  value: Value;
  /** In Mongolian; the chip translates it. */
  label: string;
  /** The label reads the same in both languages. */
  untranslated?: boolean;
}

interface OptionChipsProps<Value> {
  options: readonly ChipOption<Value>[];
  value: Value | null | undefined;
  onChange: (value: Value) => void;
  /** What follows each label, such as a count. */
  countOf?: (value: Value) => string | number | undefined;
  /** The fill of the chosen chip; ink by default. */
  accent?: Accent;
  /** The chosen chip is outlined on the accent's soft fill. */
  tinted?: boolean;
  disabled?: boolean;
  /** Keeps to one line that scrolls sideways, instead of wrapping. */
  scroll?: boolean;
}

const INK: Accent = { fg: TOKENS.ink, soft: TOKENS.chipBg };

/** One choice among a few: the options of a form, or the filter or tabs of a list. */
export function OptionChips<Value extends string | number>({
  options,
  value,
  onChange,
  countOf,
  accent = INK,
  tinted,
  disabled,
  scroll,
}: OptionChipsProps<Value>) {
  const t = useT();
  const chips = options.map((option) => (
    <Chip
      key={option.value}
      active={option.value === value}
      accent={accent}
      tinted={tinted}
      disabled={disabled}
      onPress={() => onChange(option.value)}
    >
      {`${option.untranslated ? option.label : t(option.label)} ${countOf?.(option.value) ?? ''}`.trim()}
    </Chip>
  ));

  return scroll ? (
    <ScrollArea horizontal style={styles.strip} contentContainerStyle={styles.line}>
      {chips}
    </ScrollArea>
  ) : (
    <HStack wrap gap={SP.sm}>
      {chips}
    </HStack>
  );
}

const styles = StyleSheet.create({
  // Extends through the page's padding, so that a partly visible chip shows that there are more.
  strip: { flexGrow: 0, marginHorizontal: -SP.lg },
  line: { gap: SP.sm, paddingHorizontal: SP.lg },
});
