import { StyleSheet, Text } from 'react-native';

import { IconButton } from '@/design-system/controls/icon-button';
import { IconBadge } from '@/design-system/display/icon-badge';
import { HStack } from '@/design-system/display/layout';
import { IconAlertTriangle, IconBell, IconCheck, IconX } from '@/design-system/icons';
import { RADIUS, TOKENS, TYPE } from '@/design-system/theme/tokens';

const DISCS = {
  success: { background: TOKENS.green, icon: IconCheck },
  error: { background: TOKENS.red, icon: IconAlertTriangle },
  info: { background: TOKENS.blue, icon: IconBell },
} as const;

export type ToastTone = keyof typeof DISCS;

interface ToastCardProps {
  children: string;
  tone: ToastTone;
  closeLabel: string;
  onClose: () => void;
}

/** One dark toast. */
export function ToastCard({ children, tone, closeLabel, onClose }: ToastCardProps) {
  return (
    <HStack accessibilityRole="alert" aria-live="polite" gap={10} style={styles.card}>
      <IconBadge
        {...DISCS[tone]}
        size={26}
        iconSize={15}
        strokeWidth={2.4}
        color={TOKENS.onBrand}
      />
      <Text style={styles.message}>{children}</Text>
      <IconButton
        icon={IconX}
        label={closeLabel}
        size={16}
        iconSize={16}
        color="rgba(255,255,255,0.6)"
        onPress={onClose}
      />
    </HStack>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    maxWidth: 420,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: RADIUS.md,
    backgroundColor: TOKENS.ink,
    boxShadow: '0 12px 30px rgba(0,0,0,0.22)',
  },
  message: { ...TYPE.medium, color: TOKENS.onBrand, flexShrink: 1 },
});
