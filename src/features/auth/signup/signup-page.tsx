import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { href } from '@/core/outside-text';
import { ErrorNote, IconShieldCheck, Tap } from '@/design-system';
import { RoleIdentityCard } from '@/design-system/form-kit/role-identity-card';
import { roleAccent, SP, TOKENS, TYPE } from '@/design-system/theme';
import { FormFooter } from '@/features/auth/form-footer';
import { SIGNUP_ROLES, type SignupRole } from '@/features/auth/signup-roles';
import { MobileAuthShell } from '@/widgets/frames/mobile-auth-shell';

import { OtpStep } from '../otp-step';
import type { useSignup } from './use-signup';

/** Signing up counts as accepting the policies, so there is no checkbox. */
function PolicyRow({ accent }: { accent: string }) {
  const t = useT();
  const { go } = useNav();

  return (
    <Tap
      aria-label={t('Нууцлалын бодлого унших')}
      onPress={() => go('/policy')}
      pressedOpacity={0.6}
      style={styles.policy}
    >
      <IconShieldCheck size={16} color={TOKENS.inkSubtle} />
      <Text style={styles.policyText}>
        {t('Бүртгүүлснээр та нууцлалын бодлогыг зөвшөөрнө.')}{' '}
        <Text style={[TYPE.tag, { color: accent }]}>{t('Унших')}</Text>
      </Text>
    </Tap>
  );
}

interface SignupPageProps {
  role: SignupRole;
  subtitle: string;
  signup: ReturnType<typeof useSignup>;
  /** Rendered between the error and the policy row. */
  note?: ReactNode;
  /** The fields. The code step replaces them. */
  children: ReactNode;
}

/** What every sign-up form has around its fields. */
export function SignupPage({ role, subtitle, signup, note, children }: SignupPageProps) {
  const t = useT();
  const { go } = useNav();
  const { title, sub, sticker } = SIGNUP_ROLES[role];
  const { busy, error, codeStep } = signup;
  const accent = roleAccent(role);

  return (
    <MobileAuthShell
      accentBar={accent.fg}
      identity={
        <RoleIdentityCard sticker={sticker} title={t(title)} sub={t(sub)} accent={accent} />
      }
      title={t('Бүртгэл үүсгэх')}
      subtitle={subtitle}
      footer={
        <FormFooter
          label={t(codeStep ? 'Баталгаажуулах' : 'Бүртгүүлэх')}
          busyLabel={t(codeStep ? 'Шалгаж байна…' : 'Үүсгэж байна…')}
          accent={accent.fg}
          busy={busy}
          onSubmit={signup.submit}
          link={{
            question: t('Бүртгэлтэй юу?'),
            answer: t('Нэвтрэх'),
            onPress: () => go(href('/login', { type: role }), { replace: true }),
          }}
        />
      }
    >
      {codeStep ? (
        <OtpStep {...codeStep} accent={accent.fg} />
      ) : (
        <>
          {children}
          <View style={styles.notes}>
            <ErrorNote>{error}</ErrorNote>
            {note}
            <PolicyRow accent={accent.fg} />
          </View>
        </>
      )}
    </MobileAuthShell>
  );
}

const styles = StyleSheet.create({
  notes: { gap: SP.md },
  policy: { flexDirection: 'row', alignItems: 'center', gap: SP.sm },
  policyText: { ...TYPE.mutedXs, flex: 1, lineHeight: 17 },
});
