import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import {
  IconMail,
  IconPhone,
  InlineNote,
  PrimaryButton,
  SecondaryButton,
  TextField,
  TextLink,
} from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { ProfileUpdates } from '@/domain/account/profile-calls';
import { updateProfile } from '@/domain/account/save-details';
import { cleanCode, CODE_LENGTH } from '@/domain/credentials/email-code';
import { useEmailCode } from '@/domain/credentials/use-email-code';

import { FormDialog } from './form-dialog';

interface ContactOtpModalProps {
  /** The whole pending change, with either a new e-mail or a new phone. */
  updates: ProfileUpdates;
  accountEmail: string;
  accent: string;
  onClose: () => void;
  onDone: () => void;
}

/** Confirms a new e-mail or phone with a code sent by e-mail, and saves the change with it. */
export function ContactOtpModal({
  updates,
  accountEmail,
  accent,
  onClose,
  onDone,
}: ContactOtpModalProps) {
  const t = useT();
  const { email, phone } = updates;
  const { otpId, code, setCode, request } = useEmailCode(email ? 'change-email' : 'change-phone');
  const send = useAction(() => request(email), 'Код илгээхэд алдаа гарлаа.', { hold: true });
  const save = useAction(
    () => updateProfile({ ...updates, otpId, code }),
    'Хадгалахад алдаа гарлаа.',
    { hold: true, onDone },
  );
  const recipient = email || accountEmail || t('бүртгэлтэй и-мэйл');
  const complete = code.length === CODE_LENGTH;

  function confirm() {
    send.setError(null);
    void save.run();
  }

  function resend() {
    save.setError(null);
    void send.run();
  }

  return (
    <FormDialog
      icon={email ? IconMail : IconPhone}
      title={email ? t('И-мэйл хаягаа солих') : t('Утасны дугаараа солих')}
      accent={accent}
      onClose={onClose}
    >
      <View style={styles.newValue}>
        <Text style={TYPE.caption}>{email ? t('Шинэ и-мэйл') : t('Шинэ дугаар')}</Text>
        <Text style={TYPE.heading}>{email ?? `+976 ${phone}`}</Text>
      </View>

      {otpId ? (
        <>
          <Text style={TYPE.prose}>
            {`${t('Кодыг')} ${recipient} ${t('хаяг руу илгээлээ. Код 10 минут хүчинтэй.')}`}
          </Text>
          <TextField
            label={t('Баталгаажуулах код')}
            autoFocus
            autoComplete="one-time-code"
            keyboardType="number-pad"
            placeholder="------"
            value={code}
            onChangeText={(text) => setCode(cleanCode(text))}
            style={[styles.code, complete && { borderColor: accent }]}
          />
          <InlineNote>{send.error ?? save.error}</InlineNote>
          <PrimaryButton
            size="md"
            accent={accent}
            busy={save.busy}
            busyLabel={t('Хадгалж байна…')}
            disabled={!complete}
            onPress={confirm}
          >
            {t('Баталгаажуулж хадгалах')}
          </PrimaryButton>
          <TextLink
            label={t('Код дахин илгээх')}
            color={accent}
            busy={send.busy}
            busyLabel={t('Илгээж байна…')}
            onPress={resend}
            style={styles.resend}
          />
        </>
      ) : (
        <>
          <Text style={TYPE.prose}>
            {email
              ? t('Энэ хаяг үнэхээр таных эсэхийг шалгахын тулд 6 оронтой код илгээнэ.')
              : `${t('Дугаар солихыг зөвшөөрч байгааг баталгаажуулахын тулд')} ${recipient} ${t('хаяг руу 6 оронтой код илгээнэ.')}`}
          </Text>
          <InlineNote>{send.error}</InlineNote>
          <PrimaryButton
            size="md"
            accent={accent}
            busy={send.busy}
            busyLabel={t('Илгээж байна…')}
            onPress={send.run}
          >
            {t('Код авах')}
          </PrimaryButton>
          <SecondaryButton size="md" onPress={onClose}>
            {t('Болих')}
          </SecondaryButton>
        </>
      )}
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  newValue: { gap: 2, padding: SP.md, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg },
  code: {
    ...font(22, '600', TOKENS.ink, { letterSpacing: 8, textAlign: 'center' }),
    height: 54,
    borderWidth: 1.5,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  resend: { alignSelf: 'center' },
});
