import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  EmptyState,
  ErrorState,
  IconShieldCheck,
  LoaderScreen,
  PrimaryButton,
  StatusPill,
} from '@/design-system';
import { roleAccent, type Accent } from '@/design-system/theme';

import { AccountPage, Panel, Paragraph } from '../account-page';
import { CardHead } from '../card-head';
import { DocumentList } from './document-list';
import { RejectionNote } from './rejection-note';
import { KYC_LOOKS } from './status-looks';

/** Where an organisation or a buying point follows the verification of its account. */
export function KycScreen() {
  const t = useT();
  const { type } = useAuth().claims;
  const accent = roleAccent(type);

  return (
    <AccountPage title={t('KYC баримт')}>
      {type === 'org' || type === 'center' ? (
        <KycStatusView accent={accent} />
      ) : (
        <EmptyState
          icon={IconShieldCheck}
          accent={accent}
          title={t('Баталгаажуулалт шаардлагагүй')}
          body={t('KYC баталгаажуулалт зөвхөн байгууллага, дахивар нөөцийн цэгт хэрэгтэй.')}
        />
      )}
    </AccountPage>
  );
}

function KycStatusView({ accent }: { accent: Accent }) {
  const t = useT();
  const { go } = useNav();
  const { profile, loading, error, retry } = useUserProfile();
  const status = profile?.kycStatus ?? 'none';
  const { label, tone, explanation } = KYC_LOOKS[status];

  if (error) return <ErrorState onRetry={retry} />;
  if (loading) return <LoaderScreen color={accent.fg} />;
  return (
    <>
      <Paragraph>
        {t('Бүртгэлийн баталгаажуулалтын төлөв болон илгээсэн баримтуудаа эндээс хянана.')}
      </Paragraph>
      <Panel>
        <CardHead icon={IconShieldCheck} accent={accent} title={t('Баталгаажуулалтын төлөв')}>
          <StatusPill dot tone={tone}>
            {t(label)}
          </StatusPill>
        </CardHead>
        <Paragraph>{t(explanation)}</Paragraph>
      </Panel>
      <RejectionNote profile={profile} />
      <DocumentList accent={accent} />
      {status === 'rejected' ? (
        <PrimaryButton accent={accent.fg} onPress={() => go('/kyc')}>
          {t('Баримтаа дахин илгээх')}
        </PrimaryButton>
      ) : null}
    </>
  );
}
