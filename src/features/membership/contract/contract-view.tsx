import { useState } from 'react';

import { useAuth, useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { ErrorState, IconFileText, LoaderScreen, PrimaryButton } from '@/design-system';
import { TOKENS, TONES } from '@/design-system/theme';
import { TERMS_NOTE } from '@/dictionary/operator/agreements';
import { agreementRole, meetsTermsVersion } from '@/domain/membership/agreement';
import { ContractSign } from '@/widgets/membership/contract-sign';

import { AccountPage, Panel, Paragraph } from '../account-page';
import { CardHead } from '../card-head';
import { SignedContract } from './signed-contract';

/** The status of the account's agreement with the platform. */
export function ContractView() {
  const t = useT();
  return (
    <AccountPage title={t('Гэрээ')}>
      <Standing />
    </AccountPage>
  );
}

function Standing() {
  const { type } = useAuth().claims;
  const { profile, loading, error, retry } = useUserProfile();
  const [signing, setSigning] = useState(false);
  const role = agreementRole(type);

  if (loading) return <LoaderScreen role={type} />;
  if (!role) return <TermsOfService />;
  if (error) return <ErrorState onRetry={retry} />;
  if (profile && meetsTermsVersion(profile.contractSignedVersion)) {
    return <SignedContract profile={profile} />;
  }
  return signing ? <ContractSign role={role} /> : <Unsigned onSign={() => setSigning(true)} />;
}

function TermsOfService() {
  const t = useT();
  return (
    <Panel>
      <CardHead icon={IconFileText} accent={TONES.coral} title={t('Үйлчилгээний нөхцөл')} />
      <Paragraph>{t(TERMS_NOTE.mn)}</Paragraph>
    </Panel>
  );
}

function Unsigned({ onSign }: { onSign: () => void }) {
  const t = useT();
  return (
    <Panel>
      <CardHead icon={IconFileText} accent={TONES.green} title={t('Гэрээ байгуулаагүй байна')} />
      <Paragraph>
        {t(
          'Захиалга үүсгэх, хүлээн авахын тулд хамтын ажиллагааны гэрээтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.',
        )}
      </Paragraph>
      <PrimaryButton accent={TOKENS.green} onPress={onSign}>
        {t('Гэрээ байгуулах')}
      </PrimaryButton>
    </Panel>
  );
}
