import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { MINUS } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { HStack } from '@/design-system/display/layout';
import { font, RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface StepperProps {
  /** What stands between the buttons: a number, or a field to type one into. */
  children: ReactNode;
  onDecrease: () => void;
  onIncrease: () => void;
  /** What is being counted; appended to both buttons' accessible names. */
  subject?: string;
  /** The side of each button. */
  size?: number;
  color?: string;
  plusSign?: string;
  /** The accessible name of the minus button, where the usual one means something else. */
  decreaseLabel?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Disables the minus button. */
  atMin?: boolean;
  /** Disables the plus button. */
  atMax?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A quantity between a minus and a plus button. Limits are the caller's to keep. */
export function Stepper({
  children,
  onDecrease,
  onIncrease,
  subject,
  size = 34,
  color = TOKENS.ink,
  plusSign = '+',
  decreaseLabel,
  buttonStyle,
  atMin,
  atMax,
  style,
}: StepperProps) {
  const t = useT();

  const button = (sign: string, name: string, onPress: () => void, atLimit?: boolean) => (
    <Tap
      aria-label={subject ? `${name} — ${subject}` : name}
      disabled={atLimit}
      hitSlop={6}
      onPress={() => onPress()}
      pressedOpacity={0.6}
      style={[styles.button, { width: size, height: size }, atLimit && styles.atLimit, buttonStyle]}
    >
      <Text allowFontScaling={false} style={font(size / 2, '600', color)}>
        {sign}
      </Text>
    </Tap>
  );

  return (
    <HStack gap={6} style={style}>
      {button(MINUS, decreaseLabel ?? t('Хасах'), onDecrease, atMin)}
      {typeof children === 'number' ? <Text style={styles.count}>{children}</Text> : children}
      {button(plusSign, t('Нэмэх'), onIncrease, atMax)}
    </HStack>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.pill,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.chipBg,
  },
  count: { ...TYPE.heading, minWidth: 26, textAlign: 'center' },
  atLimit: { opacity: 0.4 },
});
