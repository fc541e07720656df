import { useCallback, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { CompactButton } from '@/design-system/controls/compact-button';
import { HStack } from '@/design-system/display/layout';
import { Dialog } from '@/design-system/sheets/dialog';
import { font, TOKENS } from '@/design-system/theme/tokens';

export interface ConfirmOptions {
  title: string;
  message?: string;
  tone?: 'danger';
  confirmLabel?: string;
  cancelLabel?: string;
}

interface Question {
  opts: ConfirmOptions;
  settle: (yes: boolean) => void;
  /** An answered question is kept, so that its words stay while the dialog fades. */
  open: boolean;
}

interface ConfirmDialogProps {
  visible: boolean;
  opts: ConfirmOptions;
  onCancel: () => void;
  onConfirm: () => void;
}

function ConfirmDialog({ visible, opts, onCancel, onConfirm }: ConfirmDialogProps) {
  const t = useT();

  return (
    <Dialog visible={visible} label={opts.title} onClose={onCancel}>
      <Text accessibilityRole="header" style={styles.title}>
        {opts.title}
      </Text>
      {opts.message ? <Text style={styles.message}>{opts.message}</Text> : null}
      <HStack gap={10} style={styles.buttons}>
        <CompactButton
          label={opts.cancelLabel ?? t('Болих')}
          onPress={onCancel}
          style={styles.button}
        />
        <CompactButton
          label={opts.confirmLabel ?? t('Тийм')}
          fill={opts.tone === 'danger' ? TOKENS.red : TOKENS.ink}
          onPress={onConfirm}
          style={styles.button}
        />
      </HStack>
    </Dialog>
  );
}

/** A yes/no question: await `confirm`, and draw `element` anywhere in the screen. */
export function useConfirm() {
  const [question, setQuestion] = useState<Question>();

  const confirm = useCallback(
    (opts: ConfirmOptions) =>
      new Promise<boolean>((settle) => setQuestion({ opts, settle, open: true })),
    [],
  );

  const answer = (asked: Question, yes: boolean) => {
    asked.settle(yes);
    setQuestion((current) => (current === asked ? { ...asked, open: false } : current));
  };

  const element = question ? (
    <ConfirmDialog
      visible={question.open}
      opts={question.opts}
      onCancel={() => answer(question, false)}
      onConfirm={() => answer(question, true)}
    />
  ) : null;

  return { confirm, element };
}

const styles = StyleSheet.create({
  title: font(16, '600', TOKENS.ink, { letterSpacing: -0.2 }),
  message: font(13, '400', TOKENS.inkMuted, { marginTop: 8, lineHeight: 20 }),
  buttons: { marginTop: 20 },
  button: { flex: 1, paddingHorizontal: 6 },
});
