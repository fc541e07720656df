import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconCheck, Tap } from '@/design-system';
import { RADIUS, TOKENS, TYPE, type Accent } from '@/design-system/theme';

import { pickerStyles } from './picker-styles';

interface OptionProps {
  kind: 'radio' | 'checkbox';
  chosen: boolean;
  disabled?: boolean;
  /** The first row of a list has no divider above it. */
  first: boolean;
  accent: Accent;
  onPress: () => void;
}

/** The pressable frame of one row in a picker's list. */
export function OptionFrame({
  kind,
  chosen,
  disabled,
  first,
  accent,
  onPress,
  style,
  children,
}: OptionProps & { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <Tap
      accessibilityRole={kind}
      aria-checked={chosen}
      disabled={disabled}
      onPress={onPress}
      pressedStyle={!chosen && styles.pressed}
      style={[
        pickerStyles.row,
        styles.row,
        !first && styles.divided,
        chosen && { backgroundColor: accent.soft },
        disabled && styles.disabled,
        style,
      ]}
    >
      {children}
    </Tap>
  );
}

/** An option with a tick box, a title and a side text. */
export function TickOption({
  title,
  side,
  ...option
}: OptionProps & { title: string; side: string }) {
  const { kind, chosen, accent } = option;
  const tint = chosen && { color: accent.fg };

  return (
    <OptionFrame {...option}>
      <View
        style={[
          styles.tick,
          kind === 'radio' && styles.round,
          chosen && { borderColor: accent.fg, backgroundColor: accent.fg },
        ]}
      >
        {chosen ? <IconCheck size={15} strokeWidth={2.4} color={TOKENS.onBrand} /> : null}
      </View>
      <Text style={[pickerStyles.fill, pickerStyles.title, tint]}>{title}</Text>
      <Text style={[styles.side, tint]}>{side}</Text>
    </OptionFrame>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 10 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKENS.hairline },
  pressed: { backgroundColor: TOKENS.bg },
  disabled: { opacity: 0.5 },
  tick: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.sm,
    borderWidth: 1,
    borderColor: TOKENS.hairlineStrong,
  },
  round: { borderRadius: RADIUS.pill },
  side: { ...TYPE.muted, fontVariant: ['tabular-nums'] },
});
