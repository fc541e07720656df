import { useState } from 'react';

import { digitsOf } from '@/core/format/phone';
import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { IconShieldCheck, IconUser, NoteBlock } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { PUPIL_ACCENT } from '@/design-system/theme';
import { normalizeUsername } from '@/domain/school/login-name';
import { EmailField, NewPasswordField } from '@/features/auth/fields';

import { childApplication, EMPTY_CHILD_FIELDS, type LoginKind } from './child-application';
import { HintedChoice } from './hinted-choice';
import { SignupPage } from './signup-page';
import { useSignup } from './use-signup';

const ACCENT = PUPIL_ACCENT.fg;

const cleanAge = (typed: string) => digitsOf(typed).slice(0, 2);

function NoRecoveryNote() {
  const t = useT();

  return (
    <NoteBlock icon={IconShieldCheck}>
      {t(
        'Нэвтрэх нэрээр бүртгүүлбэл нууц үгээ мартахад өөрөө сэргээх боломжгүй. Багш эсвэл манай ажилтан шинэ нууц үг тавьж өгнө.',
      )}
    </NoteBlock>
  );
}

/** Creates a pupil's account, under a user name or an e-mail address. */
export function ChildSignupForm() {
  const t = useT();
  const { values, bind } = useFields(EMPTY_CHILD_FIELDS);
  const [loginKind, setLoginKind] = useState<LoginKind>('username');
  const signup = useSignup(childApplication(loginKind, values));

  function chooseLoginKind(kind: LoginKind) {
    setLoginKind(kind);
    signup.clearError();
  }

  return (
    <SignupPage
      role="child"
      subtitle={t(
        'Нэр, насаа бичээд нэвтрэх нэр эсвэл и-мэйлээ сонгоно. Бүртгэл үүсмэгц өөрийн QR кодтой болно.',
      )}
      signup={signup}
      note={loginKind === 'username' ? <NoRecoveryNote /> : null}
    >
      <AuthField
        {...bind('name')}
        accent={ACCENT}
        label={t('Таны нэр')}
        placeholder={t('Жишээ: Батын Болд')}
        leadingIcon={IconUser}
      />
      <AuthField
        {...bind('age', cleanAge)}
        accent={ACCENT}
        keyboardType="number-pad"
        label={t('Нас')}
        placeholder={t('Жишээ: 12')}
      />
      <AuthField
        {...bind('school')}
        accent={ACCENT}
        label={t('Сургууль (заавал биш)')}
        placeholder={t('Жишээ: 45-р сургууль')}
      />
      <AuthField
        {...bind('className')}
        accent={ACCENT}
        label={t('Анги (заавал биш)')}
        placeholder={t('Жишээ: 6а')}
      />
      <HintedChoice
        caption={t('Хэрхэн нэвтрэх вэ')}
        options={[
          { id: 'username', label: t('Нэвтрэх нэр'), hint: t('И-мэйл хэрэггүй') },
          { id: 'email', label: t('И-мэйл'), hint: t('Хаягтай бол') },
        ]}
        value={loginKind}
        onChange={chooseLoginKind}
        accent={ACCENT}
        hintLines={1}
      />
      {loginKind === 'username' ? (
        <AuthField
          {...bind('username', normalizeUsername)}
          latinOnly
          autoCapitalize="none"
          autoCorrect={false}
          accent={ACCENT}
          label={t('Нэвтрэх нэр')}
          placeholder={t('Жишээ: bat.bold')}
          leadingIcon={IconUser}
        />
      ) : (
        <EmailField {...bind('email')} accent={ACCENT} />
      )}
      <NewPasswordField {...bind('password')} accent={ACCENT} />
    </SignupPage>
  );
}
