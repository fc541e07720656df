import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Dot } from '@/design-system/display/dot';
import { HStack } from '@/design-system/display/layout';
import { TONES, type Accent, type Tone } from '@/design-system/theme/accents';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Tap } from './tap';

const MAX_FONT_SCALE = 1.3;

export type PillTone = Exclude<Tone, 'brand'>;

interface FilterChipProps {
  children: ReactNode;
  active: boolean;
  onPress: () => void;
}

interface ChipProps extends FilterChipProps {
  leadingIcon?: ReactNode;
  disabled?: boolean;
  accent?: Accent;
  /** Once chosen, it is outlined on the accent's soft fill instead of being filled. */
  tinted?: boolean;
}

const filled = (color: string) => ({ backgroundColor: color, borderColor: color });

/** A selectable chip in a row of choices. */
export function Chip({
  children,
  active,
  onPress,
  leadingIcon,
  disabled,
  accent = TONES.coral,
  tinted,
}: ChipProps) {
  const chosen = tinted
    ? {
        chip: { backgroundColor: accent.soft, borderColor: accent.fg },
        label: [styles.bold, { color: accent.fg }],
      }
    : { chip: filled(accent.fg), label: styles.onFill };

  return (
    <Tap
      aria-selected={active}
      disabled={disabled}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={[styles.chip, active && chosen.chip, disabled && styles.disabled]}
    >
      {leadingIcon}
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.label, active && chosen.label]}>
        {children}
      </Text>
    </Tap>
  );
}

/** The dark one-of-many filter chip of list screens. */
export function FilterChip({ children, active, onPress }: FilterChipProps) {
  return (
    <Tap
      aria-selected={active}
      onPress={onPress}
      style={[styles.chip, styles.filterChip, active && filled(TOKENS.ink)]}
    >
      <Text
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[styles.label, styles.filterLabel, active && styles.onFill]}
      >
        {children}
      </Text>
    </Tap>
  );
}

interface StatusPillProps {
  children: ReactNode;
  tone?: PillTone;
  dot?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A one-line status badge. */
export function StatusPill({ children, tone = 'blue', dot, style }: StatusPillProps) {
  const { fg, soft } = TONES[tone];

  return (
    <HStack gap={4} style={[styles.pill, { backgroundColor: soft }, style]}>
      {dot ? <Dot size={5} color={fg} /> : null}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[styles.pillLabel, { color: fg }]}
      >
        {children}
      </Text>
    </HStack>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: RADIUS.pill,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  filterChip: { alignSelf: 'flex-start', paddingVertical: 6 },
  disabled: { opacity: 0.5 },
  label: { ...TYPE.chip, color: TOKENS.ink },
  filterLabel: { fontSize: 12 },
  bold: { fontWeight: '700' },
  onFill: { color: TOKENS.onBrand },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: RADIUS.pill,
  },
  pillLabel: { ...TYPE.pill, letterSpacing: -0.1, flexShrink: 1 },
});
