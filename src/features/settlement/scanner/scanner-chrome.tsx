import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import {
  HStack,
  IconButton,
  IconX,
  Tap,
  useBusy,
  type BusyProps,
  type IconComponent,
} from '@/design-system';
import { fillForWhiteText, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';

/** Surfaces and faint text over the camera's picture. */
export const ON_CAMERA = {
  glass: 'rgba(60,62,60,0.75)',
  muted: 'rgba(255,255,255,0.72)',
  error: '#FFB4A6',
} as const;

const CLOSE_SIZE = 40;

interface TopBarProps {
  title: string;
  closeLabel: string;
  onClose: () => void;
}

export function TopBar({ title, closeLabel, onClose }: TopBarProps) {
  return (
    <HStack gap={SP.sm} style={styles.topBar}>
      <IconButton
        icon={IconX}
        label={closeLabel}
        size={CLOSE_SIZE}
        color={TOKENS.onBrand}
        background={ON_CAMERA.glass}
        onPress={onClose}
      />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.barTitle}>
        {title}
      </Text>
    </HStack>
  );
}

interface PillProps extends BusyProps {
  label: string;
  onPress: () => void;
  /** Without an accent the pill is translucent. */
  accent?: string;
  trailingIcon?: IconComponent;
  style?: StyleProp<ViewStyle>;
}

export function Pill({ label, onPress, accent, trailingIcon: Glyph, style, ...state }: PillProps) {
  const { text, disabled } = useBusy(label, state);
  const backgroundColor = accent ? fillForWhiteText(accent) : ON_CAMERA.glass;
  return (
    <Tap
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.pill, { backgroundColor }, disabled && styles.disabled, style]}
    >
      <Text style={styles.pillLabel}>{text}</Text>
      {Glyph ? <Glyph size={16} color={TOKENS.onBrand} /> : null}
    </Tap>
  );
}

interface PromptProps {
  icon?: IconComponent;
  title: string;
  text?: string;
}

/** What the scanner asks of its user. */
export function Prompt({ icon: Glyph, title, text }: PromptProps) {
  return (
    <View style={styles.prompt}>
      {Glyph ? <Glyph size={40} color={TOKENS.onBrand} /> : null}
      <Text style={styles.promptTitle}>{title}</Text>
      {text ? <Text style={styles.promptText}>{text}</Text> : null}
    </View>
  );
}

export function ScanError({ children }: { children: string }) {
  return (
    <Text accessibilityRole="alert" aria-live="polite" style={styles.error}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  topBar: { paddingVertical: SP.md, paddingHorizontal: SP.lg },
  barTitle: {
    ...TYPE.heading,
    color: TOKENS.onBrand,
    flex: 1,
    marginRight: SP.xxl,
    textAlign: 'center',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 46,
    paddingHorizontal: SP.xl,
    borderRadius: RADIUS.pill,
  },
  pillLabel: { ...TYPE.strong, color: TOKENS.onBrand, flexShrink: 1, textAlign: 'center' },
  disabled: { opacity: 0.5 },
  prompt: { alignItems: 'center', gap: SP.sm },
  promptTitle: { ...TYPE.headingLg, color: TOKENS.onBrand, lineHeight: 22, textAlign: 'center' },
  promptText: { ...TYPE.prose, color: ON_CAMERA.muted, textAlign: 'center' },
  // Has its own background: the refused code is usually still in view, and bright.
  error: {
    ...TYPE.mediumLg,
    color: ON_CAMERA.error,
    paddingVertical: SP.sm,
    paddingHorizontal: SP.md,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.cameraBg,
    lineHeight: 20,
    textAlign: 'center',
  },
});
