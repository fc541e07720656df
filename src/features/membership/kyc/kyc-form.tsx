import { StyleSheet } from 'react-native';

import type { UserProfile } from '@/core/identity/account';
import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { logOut } from '@/core/session/session';
import { roleGroupOf } from '@/core/navigation/role-groups';
import { ErrorNote, ErrorState, LoaderScreen, PrimaryButton } from '@/design-system';
import { roleAccent, SP } from '@/design-system/theme';
import { useLandingStats } from '@/domain/platform/queries';
import { CenteredMessage } from '@/widgets/frames/centered-message';
import { OnboardScaffold } from '@/widgets/frames/onboard-scaffold';

import { businessRole, type BusinessRole } from '../business-role';
import { SignedIn } from '../signed-in';
import { useForward } from '../use-forward';
import { DetailFields } from './detail-fields';
import { DocumentSlots } from './document-slots';
import { RejectionNote } from './rejection-note';
import { useKycForm } from './use-kyc-form';

/** Takes the verification data of an account that waits for approval, and sends any other away. */
export function KycForm() {
  const t = useT();
  const { claims } = useAuth();
  const { profile, loading, error, retry } = useUserProfile({ keepOnError: true });
  const role = businessRole(profile?.type ?? claims.type);
  const status = profile?.status ?? claims.status ?? 'pending';
  const exits = { pending: undefined, active: `/${roleGroupOf(role)}`, suspended: '/' };
  useForward(exits[status], status === 'active');

  if (loading) return <LoaderScreen role={role} />;
  if (status !== 'pending') return <CenteredMessage>{t('Чиглүүлж байна…')}</CenteredMessage>;
  if (error && !profile) {
    return (
      <OnboardScaffold>
        <ErrorState onRetry={retry} style={styles.failure} />
      </OnboardScaffold>
    );
  }
  return (
    <SignedIn>
      <Form role={role} profile={profile} />
    </SignedIn>
  );
}

function Form({ role, profile }: { role: BusinessRole; profile: UserProfile | null }) {
  const t = useT();
  const { back, canGoBack } = useNav();
  const { stats } = useLandingStats();
  const form = useKycForm(role, profile);
  const accent = roleAccent(role).fg;

  return (
    <OnboardScaffold
      onBack={() => (canGoBack() ? back() : void logOut())}
      title={t('Бүртгэл баталгаажуулах')}
      subtitle={t('Мэдээллээ оруулаад илгээнэ үү. Админ шалгаад баталгаажуулмагц танд мэдэгдэнэ.')}
      notice={form.error}
      footer={
        <PrimaryButton
          accent={accent}
          busy={form.busy}
          busyLabel={t('Илгээж байна…')}
          disabled={!form.canSend}
          onPress={form.send}
        >
          {t('Илгээх')}
        </PrimaryButton>
      }
    >
      <RejectionNote profile={profile} style={styles.rejection} />
      {stats.kycDocsEnabled ? <DocumentSlots role={role} form={form} /> : null}
      <DetailFields details={form.details} accent={accent} />
      <ErrorNote>{form.error}</ErrorNote>
    </OnboardScaffold>
  );
}

const styles = StyleSheet.create({
  failure: { paddingVertical: 48 },
  rejection: { marginBottom: SP.md },
});
