import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { NoAnswer } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { logOut } from '@/core/session/session';
import { useAction } from '@/core/use-action';
import { ConfirmDialog, TextField, useToast } from '@/design-system';
import { font, SP, TOKENS } from '@/design-system/theme';
import { selfDeleteAccount } from '@/domain/account/profile-calls';
import { checkSession } from '@/domain/credentials/change-password';
import { clearSavedLogin } from '@/domain/credentials/saved-login';

/** Deletes the account, once the user has typed the word for it in the screen's language. */
export function DeleteAccountDialog({ uid, onClose }: { uid: string; onClose: () => void }) {
  const t = useT();
  const toast = useToast();
  const [typed, setTyped] = useState('');
  const word = t('УСТГАХ');
  const matches = typed.trim().toLocaleUpperCase() === word.toLocaleUpperCase();

  async function doDeleteAccount() {
    await selfDeleteAccount({ uid });
    await clearSavedLogin();
    await logOut();
  }

  const { run, busy } = useAction(doDeleteAccount, undefined, {
    hold: true,
    onError(message, failure) {
      const refusal = t('Бүртгэл устгахад алдаа гарлаа. Дахин оролдоно уу.');
      toast.error(failure instanceof NoAnswer ? message : refusal);
      onClose();
      // After a lost answer the account may be gone, and its session with it.
      void checkSession();
    },
  });

  return (
    <ConfirmDialog
      tone="danger"
      title={t('Та бүртгэлээ устгах гэж байна')}
      message={t(
        'Таны бүртгэл, түүх, оноо бүрмөсөн устана. Дахин сэргээх боломжгүй. Түр завсарлах бол доорх Гарах товчийг сонгоно уу.',
      )}
      confirmLabel={t('Устгах')}
      busy={busy}
      busyLabel="…"
      disabled={!matches}
      onConfirm={run}
      onCancel={onClose}
    >
      <Text style={styles.prompt}>
        {t('Баталгаажуулахын тулд')} <Text style={styles.word}>{word}</Text> {t('гэж бичнэ үү.')}
      </Text>
      <TextField
        autoCapitalize="characters"
        placeholder={word}
        value={typed}
        onChangeText={setTyped}
        style={matches ? styles.armed : null}
      />
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({
  prompt: font(13, '400', TOKENS.ink, { marginTop: SP.lg, marginBottom: SP.sm }),
  word: { fontWeight: '700', color: TOKENS.red },
  armed: { borderWidth: 1, borderColor: TOKENS.red },
});
