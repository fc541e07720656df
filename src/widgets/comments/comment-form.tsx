import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { PrimaryButton, TextField, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';

interface CommentFormProps {
  placeholder: string;
  sendLabel: string;
  /** Receives the trimmed text. The field keeps it if this rejects. */
  onSend: (text: string) => Promise<unknown>;
  /** In Mongolian, for a failure without a message of its own. */
  failureText: string;
  /** Whatever is typed or pasted beyond this is cut. */
  maxLength?: number;
  accent?: string;
  /** A lower field, with a small button at its right. */
  compact?: boolean;
}

/** Writes one comment. It holds the draft itself, so that typing re-renders nothing around it. */
export function CommentForm({
  placeholder,
  sendLabel,
  onSend,
  failureText,
  maxLength,
  accent,
  compact,
}: CommentFormProps) {
  const t = useT();
  const toast = useToast();
  const [draft, setDraft] = useState('');
  const text = draft.trim();

  const sending = useAction(
    async () => {
      await onSend(text);
      setDraft('');
    },
    failureText,
    { hold: true, onError: toast.error },
  );

  return (
    <View style={styles.form}>
      <TextField
        multiline
        placeholder={placeholder}
        value={draft}
        onChangeText={(typed) => setDraft(typed.slice(0, maxLength))}
        style={compact ? styles.compactField : styles.field}
      />
      <PrimaryButton
        size={compact ? 'sm' : 'md'}
        accent={accent}
        busy={sending.busy}
        busyLabel={t('Илгээж байна…')}
        disabled={text === ''}
        onPress={sending.run}
        style={compact ? styles.compactButton : null}
      >
        {sendLabel}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  field: { minHeight: 96 },
  compactField: { minHeight: 76 },
  compactButton: { width: 'auto', alignSelf: 'flex-end', paddingHorizontal: SP.lg },
});
