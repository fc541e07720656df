import { StyleSheet, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, IconLock, IconMail, NoteBlock } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { SP, TOKENS } from '@/design-system/theme';
import { EmailField, NewPasswordField } from '@/features/auth/fields';
import { FormFooter } from '@/features/auth/form-footer';
import { MobileAuthShell } from '@/widgets/frames/mobile-auth-shell';

import { OtpStep } from '../otp-step';
import { StepBar } from './step-bar';
import { usePasswordReset } from './use-password-reset';

/** Sets a new password with a code sent to the account's address, without signing in. */
export function ForgotPasswordForm() {
  const t = useT();
  const { back } = useNav();
  const { bind, busy, error, submit, codeStep } = usePasswordReset();

  return (
    <MobileAuthShell
      accentBar={TOKENS.brand}
      title={t('Нууц үг сэргээх')}
      subtitle={t(
        codeStep
          ? 'И-мэйл рүү ирсэн кодоо оруулаад шинэ нууц үгээ тохируулна уу.'
          : 'Бүртгэлтэй и-мэйл хаягаа оруулна уу.',
      )}
      footer={
        <FormFooter
          label={t(codeStep ? 'Нууц үг шинэчлэх' : 'Код илгээх')}
          busyLabel={t(codeStep ? 'Шинэчилж байна…' : 'Илгээж байна…')}
          accent={TOKENS.brand}
          busy={busy}
          onSubmit={submit}
          link={{
            question: t('Нууц үгээ санасан уу?'),
            answer: t('Нэвтрэх'),
            onPress: () => back('/login'),
          }}
        />
      }
    >
      <StepBar active={codeStep ? 2 : 1} />
      {codeStep ? (
        <>
          <OtpStep {...codeStep} accent={TOKENS.brand} />
          <View style={styles.passwords}>
            <NewPasswordField
              {...bind('newPassword')}
              accent={TOKENS.brand}
              label={t('Шинэ нууц үг')}
            />
            <AuthField
              {...bind('repeat')}
              password
              autoComplete="new-password"
              accent={TOKENS.brand}
              label={t('Шинэ нууц үгээ дахин бичих')}
              placeholder={t('Яг дээрхтэй ижил')}
              leadingIcon={IconLock}
            />
          </View>
        </>
      ) : (
        <>
          <EmailField {...bind('address')} accent={TOKENS.brand} />
          <ErrorNote style={styles.error}>{error}</ErrorNote>
          <NoteBlock tone="green" icon={IconMail}>
            {t('Бид таны и-мэйл рүү 6 оронтой код илгээнэ. Код 10 минут хүчинтэй.')}
          </NoteBlock>
        </>
      )}
    </MobileAuthShell>
  );
}

const styles = StyleSheet.create({
  passwords: { marginTop: SP.xxl },
  error: { marginBottom: SP.md },
});
