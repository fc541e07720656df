import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import type { BusyProps } from '@/design-system/controls/busy';
import { CompactButton } from '@/design-system/controls/compact-button';
import { HStack } from '@/design-system/display/layout';
import { TOKENS, TYPE } from '@/design-system/theme/tokens';

import { Dialog } from './dialog';

export interface ConfirmOptions {
  title: string;
  message?: string;
  tone?: 'danger';
  confirmLabel?: string;
  cancelLabel?: string;
}

/** `busy` and `disabled` apply only to the confirm button. */
interface ConfirmDialogProps extends ConfirmOptions, BusyProps {
  visible?: boolean;
  /** The colour of the confirm button, unless the tone is "danger". */
  accent?: string;
  /** Rendered between the message and the buttons. */
  children?: ReactNode;
  onCancel: () => void;
  onConfirm: () => void;
}

/** A question with two buttons. For a plain yes or no, `useConfirm` is shorter. */
export function ConfirmDialog({
  visible,
  title,
  message,
  tone,
  confirmLabel,
  cancelLabel,
  accent = TOKENS.ink,
  children,
  onCancel,
  onConfirm,
  ...state
}: ConfirmDialogProps) {
  const t = useT();

  return (
    <Dialog visible={visible} label={title} onClose={onCancel}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {message ? <Text style={styles.message}>{message}</Text> : null}
      {children}
      <HStack gap={10} align="stretch" style={styles.buttons}>
        <CompactButton label={cancelLabel ?? t('Болих')} onPress={onCancel} style={styles.button} />
        <CompactButton
          label={confirmLabel ?? t('Тийм')}
          fill={tone === 'danger' ? TOKENS.red : accent}
          {...state}
          onPress={onConfirm}
          style={styles.button}
        />
      </HStack>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { ...TYPE.headingLg, letterSpacing: -0.2 },
  message: { ...TYPE.muted, marginTop: 8, lineHeight: 20 },
  buttons: { marginTop: 20 },
  button: { flex: 1, paddingHorizontal: 6 },
});
