import { StyleSheet, Text } from 'react-native';

import { Tap } from '@/design-system';
import { RADIUS, SP, TONES, TYPE } from '@/design-system/theme';

interface TogglePillProps {
  on: boolean;
  onLabel: string;
  offLabel: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** A flag as a pill. The page owns the state; without `onPress` the pill only shows it. */
export function TogglePill({ on, onLabel, offLabel, onPress, disabled }: TogglePillProps) {
  const { fg, soft } = on ? TONES.green : TONES.neutral;

  return (
    <Tap
      disabled={disabled || !onPress}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={() => onPress?.()}
      style={[styles.pill, { backgroundColor: soft }, disabled && styles.disabled]}
    >
      <Text style={[TYPE.mediumXs, { color: fg }]}>{on ? onLabel : offLabel}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 34,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.pill,
  },
  disabled: { opacity: 0.55 },
});
