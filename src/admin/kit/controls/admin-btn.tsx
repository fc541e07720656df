import { use, type ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { Tap, useBusy, type BusyProps, type IconComponent } from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';

import { AdminReadOnlyContext } from '../read-only';

const solid = (fill: string) => ({ fill, label: TOKENS.onBrand, border: fill });

const BUTTON_TONES = {
  coral: solid(TOKENS.coral),
  ink: solid(TOKENS.ink),
  green: solid(TOKENS.green),
  ghost: { fill: 'transparent', label: TOKENS.ink, border: TOKENS.hairlineStrong },
  red: { fill: 'transparent', label: TOKENS.red, border: TOKENS.red },
};

export type AdminBtnTone = keyof typeof BUTTON_TONES;

interface AdminBtnProps extends BusyProps {
  /** Left out, the button is its icon alone and needs a `label`. */
  children?: ReactNode;
  onPress: () => void;
  tone?: AdminBtnTone;
  size?: 'sm' | 'md';
  leadingIcon?: IconComponent;
  /** Stays enabled in a read-only frame, as a ghost button always does. */
  allowReadOnly?: boolean;
  /** The accessible name, where the text alone is ambiguous. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export function AdminBtn({
  children,
  onPress,
  tone = 'ink',
  size,
  leadingIcon: Glyph,
  allowReadOnly,
  label,
  style,
  ...state
}: AdminBtnProps) {
  const { text, disabled } = useBusy(children, state);
  const readOnly = use(AdminReadOnlyContext);
  const off = disabled || (readOnly && tone !== 'ghost' && !allowReadOnly);
  const colors = lookup(BUTTON_TONES, tone) ?? BUTTON_TONES.ink;

  return (
    <Tap
      aria-label={label}
      disabled={off}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={() => onPress()}
      style={[
        styles.button,
        size === 'sm' && styles.small,
        { backgroundColor: colors.fill, borderColor: colors.border },
        off && styles.off,
        style,
      ]}
    >
      {Glyph ? <Glyph size={15} color={colors.label} /> : null}
      {text ? <Text style={[styles.label, { color: colors.label }]}>{text}</Text> : null}
    </Tap>
  );
}

/** Ends a form. */
export function SaveBtn(props: Omit<AdminBtnProps, 'children'>) {
  const t = useT();
  return (
    <AdminBtn tone="coral" busyLabel={t('Хадгалж байна…')} {...props}>
      {t('Хадгалах')}
    </AdminBtn>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 0.5,
  },
  small: { minHeight: 34, paddingHorizontal: SP.md },
  off: { opacity: 0.45 },
  label: { ...TYPE.mediumSm, flexShrink: 1, textAlign: 'center' },
});
