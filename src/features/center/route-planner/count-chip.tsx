import { StyleSheet, Text } from 'react-native';

import { Tap, type IconComponent } from '@/design-system';
import { CTR_ACCENT, font, RADIUS, TOKENS, TYPE, withAlpha } from '@/design-system/theme';

const LOOKS = {
  plain: { fill: TOKENS.card, border: TOKENS.hairlineStrong, ink: TOKENS.ink, pill: TOKENS.chipBg },
  urgent: { fill: TOKENS.card, border: TOKENS.amber, ink: TOKENS.amber, pill: TOKENS.amberSoft },
  selected: {
    fill: CTR_ACCENT.fg,
    border: CTR_ACCENT.fg,
    ink: TOKENS.onBrand,
    pill: withAlpha(TOKENS.onBrand, 0.22),
  },
};

interface CountChipProps {
  label: string;
  count: number | string | undefined;
  selected: boolean;
  /** Renders the chip in amber while it is not selected. */
  urgent?: boolean;
  icon?: IconComponent;
  onPress: () => void;
}

/** One tab in a row of them, with a count in a small pill. */
export function CountChip({
  label,
  count,
  selected,
  urgent,
  icon: Glyph,
  onPress,
}: CountChipProps) {
  const resting = urgent ? LOOKS.urgent : LOOKS.plain;
  const { fill, border, ink, pill } = selected ? LOOKS.selected : resting;

  return (
    <Tap
      accessibilityRole="tab"
      aria-selected={selected}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: fill, borderColor: border }]}
    >
      {Glyph ? <Glyph size={15} color={ink} /> : null}
      <Text style={[TYPE.strongXs, { color: ink }]}>{label}</Text>
      {count === undefined ? null : (
        <Text style={[styles.count, { color: ink, backgroundColor: pill }]}>{count}</Text>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderRadius: RADIUS.pill,
  },
  count: { ...font(11, '700'), paddingVertical: 2, paddingHorizontal: 7, borderRadius: RADIUS.md },
});
