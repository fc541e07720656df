import { StyleSheet } from 'react-native';

import { useAuth } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { useNav } from '@/core/navigation/use-nav';
import { ErrorNote, IconClock, IconShieldCheck, NoteBlock, TextLink } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { SIGNUP_ROLES } from '@/features/auth/signup-roles';
import { FormFooter } from '@/features/auth/form-footer';
import { MobileAuthShell } from '@/widgets/frames/mobile-auth-shell';

import { OtpStep } from '../otp-step';
import { BiometricOffer } from './biometric-offer';
import { CredentialFields } from './credential-fields';
import { SavedAccount } from './saved-account';
import { useLoginForm } from './use-login-form';

type Form = ReturnType<typeof useLoginForm>;

function Notice({ error, sessionExpired }: Pick<Form, 'error' | 'sessionExpired'>) {
  const t = useT();
  const { revoked } = useAuth();
  if (error) return <ErrorNote style={styles.notice}>{error}</ErrorNote>;
  if (!sessionExpired && !revoked) return null;

  return (
    <NoteBlock tone="amber" icon={IconClock} style={styles.notice}>
      {sessionExpired
        ? t('Нэвтэрсэн 7 хоног дууссан тул дахин нэвтэрнэ үү. Мэдээлэл тань хэвээрээ байгаа.')
        : t(
            'Нэвтрэлт тань дууссан тул дахин нэвтэрнэ үү. И-мэйл эсвэл нууц үг солигдсон бол шинийг нь оруулна уу.',
          )}
    </NoteBlock>
  );
}

function Footer({ form, signupRoute }: { form: Form; signupRoute?: string }) {
  const t = useT();
  const { go, back } = useNav();
  const { busy, codeStep } = form;
  const quick = form.card !== null && !codeStep;

  return (
    <FormFooter
      label={t(codeStep ? 'Баталгаажуулах' : 'Нэвтрэх')}
      busyLabel={t(codeStep ? 'Баталгаажуулж байна…' : 'Нэвтэрч байна…')}
      icon={quick ? <IconShieldCheck size={18} color={TOKENS.onBrand} /> : null}
      accent={TOKENS.brand}
      busy={busy}
      onSubmit={form.submit}
      link={{
        question: t('Бүртгэлгүй юу?'),
        answer: t('Бүртгүүлэх'),
        onPress: () => (signupRoute ? go(signupRoute, { replace: true }) : back('/signup')),
      }}
    >
      {quick ? (
        <TextLink label={t('Өөр бүртгэлээр нэвтрэх')} onPress={form.chooseOtherAccount} />
      ) : null}
    </FormFooter>
  );
}

/** The one sign-in page of every role. `expectedType` only decides where its sign-up link leads. */
export function LoginForm({ expectedType }: { expectedType?: string }) {
  const t = useT();
  const form = useLoginForm();
  const { card, codeStep, offer } = form;

  return (
    <MobileAuthShell
      accentBar={TOKENS.brand}
      title={t('Нэвтрэх')}
      subtitle={t(
        card
          ? 'Нэвтрэхийн тулд баталгаажуулна уу.'
          : 'Бүртгэлтэй и-мэйл, нууц үгээрээ нэвтэрнэ үү.',
      )}
      footer={<Footer form={form} signupRoute={lookup(SIGNUP_ROLES, expectedType)?.join} />}
    >
      {codeStep ? (
        <OtpStep {...codeStep.props} accent={TOKENS.brand} />
      ) : (
        <>
          {card ? (
            <SavedAccount card={card} />
          ) : (
            <CredentialFields addressField={form.addressField} passwordField={form.passwordField} />
          )}
          <Notice error={form.error} sessionExpired={form.sessionExpired} />
        </>
      )}
      {offer ? <BiometricOffer {...offer} /> : null}
    </MobileAuthShell>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: SP.lg },
});
