import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useFields } from '@/core/use-fields';
import { IconBuilding2, IconRecycle, IconUser, NoteBlock } from '@/design-system';
import { AuthField } from '@/design-system/form-kit/auth-field';
import { roleAccent } from '@/design-system/theme';
import type { OrgType } from '@/domain/account/signup-calls';
import { useLandingStats } from '@/domain/platform/queries';
import { EmailField, NewPasswordField } from '@/features/auth/fields';
import { SIGNUP_ROLES } from '@/features/auth/signup-roles';
import { MobileAuthShell } from '@/widgets/frames/mobile-auth-shell';

import { HintedChoice } from './hinted-choice';
import { accountApplication, SIGNUP_KINDS, type SignupKind } from './signup-kinds';
import { SignupPage } from './signup-page';
import { useSignup } from './use-signup';

function HouseholdsClosed() {
  const t = useT();

  return (
    <MobileAuthShell brandSub={t(SIGNUP_ROLES.regular.title)} title={t('Түр хугацаагаар хаалттай')}>
      <NoteBlock tone="amber">
        {t(
          'Систем түр хугацаагаар иргэдийн бүртгэлийг хязгаарласан байна. Түр хүлээгээд дахин оролдоно уу.',
        )}
      </NoteBlock>
    </MobileAuthShell>
  );
}

/** Creates the account of a household, an organisation or a buying point. */
export function SignupForm({ kind }: { kind: SignupKind }) {
  const t = useT();
  const { stats } = useLandingStats();
  const { values, bind } = useFields({ email: '', password: '', name: '' });
  const [orgType, setOrgType] = useState<OrgType>('soh');
  const signup = useSignup(accountApplication(kind, { ...values, orgType }));

  if (kind === 'regular' && stats.regularAccessDisabled) return <HouseholdsClosed />;

  const accent = roleAccent(kind).fg;
  const nameField = { ...bind('name'), accent };

  return (
    <SignupPage role={kind} subtitle={t(SIGNUP_KINDS[kind].subtitle)} signup={signup}>
      {kind === 'org' ? (
        <AuthField
          {...nameField}
          label={t('Байгууллагын нэр')}
          placeholder={t('Жишээ: СӨХ-128')}
          leadingIcon={IconBuilding2}
        />
      ) : null}
      {kind === 'center' ? (
        <AuthField
          {...nameField}
          label={t('Цэгийн нэр')}
          placeholder={t('Жишээ: Ногоон нөөц ХХК')}
          leadingIcon={IconRecycle}
        />
      ) : null}
      <EmailField {...bind('email')} accent={accent} />
      <NewPasswordField {...bind('password')} accent={accent} />
      {kind === 'regular' ? (
        <AuthField
          {...nameField}
          label={t('Нэр (заавал биш)')}
          placeholder={t('Таны нэр')}
          leadingIcon={IconUser}
        />
      ) : null}
      {kind === 'org' ? (
        <HintedChoice
          caption={t('Байгууллагын төрөл')}
          options={[
            { id: 'soh', label: 'СӨХ', hint: t('Сууц өмчлөгчдийн холбоо') },
            { id: 'aan', label: 'ААН', hint: t('Аж ахуйн нэгж, байгууллага') },
          ]}
          value={orgType}
          onChange={setOrgType}
          accent={accent}
          hintLines={2}
        />
      ) : null}
    </SignupPage>
  );
}
