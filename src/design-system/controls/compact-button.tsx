import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { useBusy, type BusyProps } from './busy';
import { Tap } from './tap';

interface CompactButtonProps extends BusyProps {
  label: string;
  onPress?: () => void;
  /** Without a fill the button is an outline. */
  fill?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The button of dialogs and centred states: 46 high and as wide as its label. */
export function CompactButton({ label, onPress, fill, icon, style, ...state }: CompactButtonProps) {
  const { text, disabled } = useBusy(label, state);

  return (
    <Tap
      disabled={disabled}
      onPress={() => onPress?.()}
      pressedOpacity={fill ? 0.85 : 0.7}
      style={[
        styles.button,
        fill ? { backgroundColor: fill } : styles.outline,
        disabled && styles.disabled,
        style,
      ]}
    >
      {icon}
      <Text style={[styles.label, { color: fill ? TOKENS.onBrand : TOKENS.ink }]}>{text}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: RADIUS.md,
  },
  outline: { borderWidth: 0.5, borderColor: TOKENS.hairlineStrong },
  disabled: { opacity: 0.5 },
  label: { ...TYPE.mediumLg, flexShrink: 1, textAlign: 'center' },
});
