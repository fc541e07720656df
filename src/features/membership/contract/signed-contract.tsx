import { StyleSheet, Text } from 'react-native';

import { mnYearMonthDay } from '@/core/format/dates';
import type { UserProfile } from '@/core/identity/account';
import { useT } from '@/core/language/use-t';
import { useR2Url } from '@/core/uploads/use-r2-url';
import {
  Divider,
  IconShieldCheck,
  InlineNote,
  Picture,
  PrimaryButton,
  SecondaryButton,
} from '@/design-system';
import { RADIUS, TOKENS, TONES, TYPE } from '@/design-system/theme';
import { useSignatureKey } from '@/domain/membership/queries';

import { Heading, Panel, Paragraph } from '../account-page';
import { CardHead } from '../card-head';
import { useContractCopy } from './use-contract-copy';

/** When and what the account signed, its signature, and the ways to keep a copy. */
export function SignedContract({ profile }: { profile: UserProfile }) {
  const t = useT();
  const { contractSignedAt, contractSignedVersion, currentContractId } = profile;
  const signature = useR2Url(useSignatureKey(currentContractId));
  const day = contractSignedAt ? mnYearMonthDay(contractSignedAt) : '—';

  return (
    <Panel>
      <CardHead icon={IconShieldCheck} accent={TONES.green} title={t('Гэрээ байгуулсан')}>
        <Text
          style={TYPE.caption}
        >{`${day} · ${t('Хувилбар')}\u00A0${contractSignedVersion}`}</Text>
      </CardHead>
      {signature ? (
        <>
          <Text style={TYPE.caption}>{t('Гарын үсэг')}</Text>
          <Picture uri={signature} label={t('Гарын үсэг')} fit="contain" style={styles.signature} />
        </>
      ) : null}
      <Divider />
      <CopyActions />
    </Panel>
  );
}

function CopyActions() {
  const t = useT();
  const { running, note, request } = useContractCopy();

  return (
    <>
      <Heading>{t('Гэрээгээ хадгалах')}</Heading>
      <Paragraph>
        {t('Гэрээгээ PDF файлаар татаж авах, эсвэл и-мэйлээрээ хүлээн авах боломжтой.')}
      </Paragraph>
      <PrimaryButton
        size="md"
        accent={TOKENS.green}
        busy={running === 'pdf'}
        busyLabel={t('Бэлтгэж байна…')}
        disabled={running !== undefined}
        onPress={() => request('pdf')}
      >
        {t('PDF татах')}
      </PrimaryButton>
      <SecondaryButton
        size="md"
        busy={running === 'mail'}
        busyLabel={t('Илгээж байна…')}
        onPress={() => request('mail')}
      >
        {t('И-мэйлээр авах')}
      </SecondaryButton>
      <InlineNote tone={note?.tone}>{note?.text}</InlineNote>
    </>
  );
}

const styles = StyleSheet.create({
  signature: {
    height: 160,
    borderRadius: RADIUS.md,
    borderWidth: 0.5,
    borderColor: TOKENS.hairlineStrong,
    backgroundColor: TOKENS.card,
  },
});
