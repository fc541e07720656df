import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Dot } from '@/design-system/display/dot';
import { IconCheck } from '@/design-system/icons';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Tap } from './tap';

interface MarkProps {
  checked: boolean;
  color?: string;
  size?: number;
}

function Mark({
  checked,
  color = TOKENS.brand,
  size = 22,
  radius,
  children,
}: MarkProps & { radius: number; children: ReactNode }) {
  return (
    <View
      style={[
        styles.mark,
        { width: size, height: size, borderRadius: radius },
        checked && { borderColor: color, backgroundColor: color },
      ]}
    >
      {checked ? children : null}
    </View>
  );
}

/** The visible part of a check box; the row around it takes the press. */
export function CheckMark({ size = 22, ...props }: MarkProps) {
  return (
    <Mark {...props} size={size} radius={size * 0.3}>
      <IconCheck size={size * 0.64} strokeWidth={3} color={TOKENS.onBrand} />
    </Mark>
  );
}

/** The visible part of a radio button; the row around it takes the press. */
export function RadioMark(props: MarkProps) {
  return (
    <Mark {...props} radius={RADIUS.pill}>
      <Dot size={8} color={TOKENS.card} />
    </Mark>
  );
}

interface ChoiceRowProps extends MarkProps {
  /** A text, or elements of the caller's own. */
  children: ReactNode;
  onPress: () => void;
  /** The accessible name, when the content would not serve. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

function ChoiceRow({
  kind,
  children,
  onPress,
  label,
  style,
  ...mark
}: ChoiceRowProps & { kind: 'checkbox' | 'radio' }) {
  return (
    <Tap
      accessibilityRole={kind}
      aria-checked={mark.checked}
      aria-label={label}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      {kind === 'radio' ? <RadioMark {...mark} /> : <CheckMark {...mark} />}
      {typeof children === 'string' ? <Text style={styles.label}>{children}</Text> : children}
    </Tap>
  );
}

/** A check box with what it stands for. */
export const CheckRow = (props: ChoiceRowProps) => <ChoiceRow kind="checkbox" {...props} />;

/** One of several choices, of which one is made. */
export const RadioRow = (props: ChoiceRowProps) => <ChoiceRow kind="radio" {...props} />;

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: TOKENS.hairlineStrong,
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { ...TYPE.plain, flex: 1, lineHeight: 20 },
});
