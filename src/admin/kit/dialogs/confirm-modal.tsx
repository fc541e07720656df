import { use, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { decliningWord } from '@/core/language/translate';
import { useT } from '@/core/language/use-t';
import { Dialog, HStack, IconBadge, RichText, type IconComponent } from '@/design-system';
import { RADIUS, SP, TOKENS, TONES } from '@/design-system/theme';

import { AdminBtn } from '../controls/admin-btn';
import { AdminReadOnlyContext } from '../read-only';
import { TEXT } from '../text';
import { ModalError } from './modal-error';

export interface ConfirmModalProps {
  open: boolean;
  onClose: () => void;
  onConfirm?: () => void;
  title: string;
  /** A text, which may hold **bold** spans, or elements. */
  body?: ReactNode;
  confirmLabel: string;
  confirmTone?: 'coral' | 'red';
  /** The action itself cancels something, so the way out of the dialog cannot read "Cancel". */
  cancels?: boolean;
  icon?: IconComponent;
  /** The dialog's call is running: it cannot be closed or confirmed again. */
  busy?: boolean;
  /** Replaces `confirmLabel` while `busy`. */
  busyLabel?: string;
  /** The failure of the dialog's call, shown above its fields. */
  error?: string | null;
  /** Fields, between the body and the buttons. */
  children?: ReactNode;
}

/** Asks for confirmation of an important action. It never closes itself. */
export function ConfirmModal({
  open,
  onClose,
  onConfirm = onClose,
  title,
  body,
  confirmLabel,
  confirmTone,
  cancels,
  icon,
  busy,
  busyLabel = confirmLabel,
  error,
  children,
}: ConfirmModalProps) {
  const t = useT();
  const readOnly = use(AdminReadOnlyContext);
  if (!open || readOnly) return null;

  const tone = confirmTone === 'red' ? 'red' : 'coral';

  return (
    <Dialog
      label={title}
      maxWidth={440}
      margin={SP.xl}
      locked={busy}
      onClose={onClose}
      style={styles.content}
    >
      {icon ? <IconBadge icon={icon} accent={TONES[tone]} size={44} radius={RADIUS.md} /> : null}
      <Text accessibilityRole="header" style={TEXT.dialogTitle}>
        {title}
      </Text>
      {typeof body === 'string' ? <Body>{body}</Body> : body}
      <ModalError>{error}</ModalError>
      {children}
      <HStack gap={10} align="stretch" style={styles.buttons}>
        <AdminBtn tone="ghost" disabled={busy} onPress={onClose} style={styles.button}>
          {cancels ? decliningWord(t) : t('Болих')}
        </AdminBtn>
        <AdminBtn
          tone={tone}
          busy={busy}
          busyLabel={busyLabel}
          onPress={onConfirm}
          style={styles.button}
        >
          {confirmLabel}
        </AdminBtn>
      </HStack>
    </Dialog>
  );
}

function Body({ children }: { children: string }) {
  if (!children) return null;

  return (
    <RichText style={TEXT.prose} boldStyle={styles.bold}>
      {children}
    </RichText>
  );
}

const styles = StyleSheet.create({
  content: { gap: SP.md },
  bold: { color: TOKENS.ink },
  buttons: { marginTop: SP.xs },
  button: { flexGrow: 1, flexShrink: 1 },
});
