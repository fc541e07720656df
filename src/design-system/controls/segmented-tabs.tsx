import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/design-system/icons';
import { font, RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { Tap } from './tap';

export interface Segment<Id extends string> {
  id: Id;
  label: string;
  icon?: IconComponent;
  disabled?: boolean;
}

interface SegmentedTabsProps<Id extends string> {
  segments: readonly Segment<Id>[];
  value: Id;
  onChange: (id: Id) => void;
  accent?: string;
  /** Segments on one track, in boxes of their own, or over a rule. */
  variant?: 'filled' | 'outlined' | 'underline';
  /** Announces a choice within a form, rather than tabs that switch a view. */
  radio?: boolean;
  /** Buttons as wide as their labels, to share a toolbar's line with another control. */
  compact?: boolean;
  /** Shares the row out by the labels' widths, where equal segments would wrap the longest. */
  fitted?: boolean;
  height?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

const ROLES = {
  tabs: { row: 'tablist', segment: 'tab' },
  radio: { row: 'radiogroup', segment: 'radio' },
  compact: { row: 'toolbar', segment: 'button' },
} as const;

/** A row of segments, one of which is chosen. */
export function SegmentedTabs<Id extends string>({
  segments,
  value,
  onChange,
  accent = TOKENS.ink,
  variant = 'filled',
  radio,
  compact,
  fitted,
  height = 40,
  fontSize = 13,
  style,
}: SegmentedTabsProps<Id>) {
  const underline = variant === 'underline';
  const roles = ROLES[radio ? 'radio' : compact ? 'compact' : 'tabs'];
  const chosenBox = { borderColor: accent, backgroundColor: underline ? undefined : accent };
  const chosenColor = underline ? accent : TOKENS.onBrand;

  return (
    <View accessibilityRole={roles.row} style={[styles.row, styles[`${variant}Row`], style]}>
      {segments.map(({ id, label, icon: Glyph, disabled }) => {
        const chosen = id === value;
        const color = chosen ? chosenColor : TOKENS.inkMuted;
        return (
          <Tap
            key={id}
            accessibilityRole={roles.segment}
            {...(radio ? { 'aria-checked': chosen } : { 'aria-selected': chosen })}
            disabled={disabled}
            onPress={() => onChange(id)}
            style={[
              styles.segment,
              compact ? styles.compact : styles.equal,
              fitted && (label.includes(' ') ? styles.fitted : styles.fittedWord),
              styles[variant],
              { minHeight: height },
              chosen && chosenBox,
              disabled && styles.disabled,
            ]}
          >
            {Glyph ? <Glyph size={15} color={color} /> : null}
            <Text
              maxFontSizeMultiplier={1.3}
              numberOfLines={2}
              style={[styles.label, font(fontSize, chosen ? '600' : '500', color)]}
            >
              {label}
            </Text>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filledRow: {
    padding: 3,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  outlinedRow: { gap: 8 },
  underlineRow: { borderBottomWidth: 0.5, borderBottomColor: TOKENS.hairlineStrong },
  segment: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  equal: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: 6, paddingHorizontal: 4 },
  fitted: { flexBasis: 'auto' },
  // A single word cannot wrap, so the other segments give way.
  fittedWord: { flexBasis: 'auto', flexShrink: 0 },
  compact: { flexGrow: 1, gap: 3, paddingHorizontal: 4 },
  outlined: {
    borderRadius: RADIUS.md,
    borderWidth: 1,
    borderColor: TOKENS.hairline,
    backgroundColor: TOKENS.card,
  },
  filled: { borderRadius: RADIUS.md - 3 },
  underline: { borderBottomWidth: 2, borderColor: 'transparent' },
  label: { flexShrink: 1, textAlign: 'center' },
  disabled: { opacity: 0.45 },
});
