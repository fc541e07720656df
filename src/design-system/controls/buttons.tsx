import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { fillForWhiteText } from '@/design-system/theme/colors';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

import { useBusy, type BusyProps } from './busy';
import { Tap } from './tap';

const HEIGHTS = { lg: 54, md: 46, sm: 38 } as const;
const DISABLED_FILL = '#D9D5C9';
const MAX_FONT_SCALE = 1.4;

type ButtonSize = keyof typeof HEIGHTS;

interface ButtonProps extends BusyProps {
  children: ReactNode;
  onPress?: () => void;
  leadingIcon?: ReactNode;
  size?: ButtonSize;
  style?: StyleProp<ViewStyle>;
}

interface PrimaryButtonProps extends ButtonProps {
  accent?: string;
  accentPressed?: string;
}

function ButtonLabel({ color, children }: { color: string; children: ReactNode }) {
  return (
    <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={[styles.label, { color }]}>
      {children}
    </Text>
  );
}

/** The filled, full-width call to action. */
export function PrimaryButton({
  children,
  onPress,
  leadingIcon,
  size = 'lg',
  accent = TOKENS.coral,
  accentPressed,
  style,
  ...state
}: PrimaryButtonProps) {
  const { text, disabled } = useBusy(children, state);
  const fill = disabled ? DISABLED_FILL : fillForWhiteText(accent);
  const pressedFill = accentPressed ?? (accent === TOKENS.coral ? TOKENS.coralPressed : fill);

  return (
    <Tap
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.button, { minHeight: HEIGHTS[size], backgroundColor: fill }, style]}
      pressedStyle={!disabled && [styles.pressed, { backgroundColor: pressedFill }]}
    >
      {leadingIcon}
      <ButtonLabel color={TOKENS.onBrand}>{text}</ButtonLabel>
    </Tap>
  );
}

/** The outline button beside or below a primary one. */
export function SecondaryButton({
  children,
  onPress,
  leadingIcon,
  tone = 'ink',
  size = 'lg',
  style,
  ...state
}: ButtonProps & { tone?: 'ink' | 'red' }) {
  const { text, disabled } = useBusy(children, state);
  const red = tone === 'red';

  return (
    <Tap
      disabled={disabled}
      onPress={() => onPress?.()}
      pressedOpacity={0.6}
      style={[
        styles.button,
        styles.outline,
        red && styles.red,
        disabled && styles.dimmed,
        { minHeight: HEIGHTS[size] },
        style,
      ]}
    >
      {leadingIcon}
      <ButtonLabel color={red ? TOKENS.red : TOKENS.ink}>{text}</ButtonLabel>
    </Tap>
  );
}

interface ToolbarLinkProps {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  accent?: string;
  /** Keeps to the width of its label, and leaves the free width to its neighbours. */
  snug?: boolean;
}

/** A card-like button that shares a row with its neighbours. */
export function ToolbarLink({ label, icon, onPress, accent = TOKENS.ink, snug }: ToolbarLinkProps) {
  return (
    <Tap
      aria-label={label}
      onPress={onPress}
      pressedOpacity={0.6}
      style={[styles.toolbarLink, snug && styles.snug]}
    >
      {icon}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[styles.toolbarLabel, { color: accent }]}
      >
        {label}
      </Text>
    </Tap>
  );
}

const centredRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
};

const styles = StyleSheet.create({
  button: { ...centredRow, width: '100%', borderRadius: RADIUS.lg },
  pressed: { transform: [{ scale: 0.985 }] },
  outline: { borderWidth: 0.5, borderColor: TOKENS.hairlineStrong },
  dimmed: { opacity: 0.6 },
  red: { borderColor: TOKENS.red },
  label: { ...TYPE.button, flexShrink: 1, textAlign: 'center' },
  toolbarLink: {
    ...centredRow,
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: RADIUS.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
  snug: { flexGrow: 0 },
  toolbarLabel: { ...TYPE.strong, letterSpacing: -0.2, flexShrink: 1 },
});
