import { StyleSheet, Text, View } from 'react-native';

import { useT } from '@/core/language/use-t';
import { openStored } from '@/core/uploads/object-storage';
import { useAction } from '@/core/use-action';
import { DividedCard, IconFileText, Loaded, StatusPill, Tap, useToast } from '@/design-system';
import { SP, TOKENS, TYPE, type Accent } from '@/design-system/theme';
import { KYC_DOC_STATUS, kycDocLabel } from '@/domain/membership/kyc-doc-labels';
import { useMyKycDocs } from '@/domain/membership/queries';
import type { KycDoc } from '@/domain/membership/records';

import { Heading, Panel, Paragraph } from '../account-page';

/** Every image that the account has uploaded, with how its review stands. */
export function DocumentList({ accent }: { accent: Accent }) {
  const t = useT();
  const { docs, loading, error, retry } = useMyKycDocs();

  return (
    <View style={styles.block}>
      <Heading>{t('Илгээсэн баримтууд')}</Heading>
      <Loaded
        loading={loading}
        error={docs.length === 0 && error}
        onRetry={retry}
        color={accent.fg}
      >
        <Documents docs={docs} />
      </Loaded>
    </View>
  );
}

function Documents({ docs }: { docs: readonly KycDoc[] }) {
  const t = useT();
  return docs.length > 0 ? (
    <DividedCard inset>
      {docs.map((doc) => (
        <KycDocRow key={doc.docId} doc={doc} />
      ))}
    </DividedCard>
  ) : (
    <Panel>
      <Paragraph>{t('Одоогоор ачаалсан баримт алга.')}</Paragraph>
    </Panel>
  );
}

function KycDocRow({ doc }: { doc: KycDoc }) {
  const t = useT();
  const toast = useToast();
  const opening = useAction(openStored, undefined, { onError: toast.error });
  const { label, tone } = KYC_DOC_STATUS[doc.status];

  return (
    <Tap
      disabled={!doc.fileUrl || opening.busy}
      onPress={() => void opening.run(doc.fileUrl)}
      style={[styles.row, opening.busy && styles.opening]}
    >
      <IconFileText size={18} color={TOKENS.inkMuted} />
      <Text style={styles.name}>{t(kycDocLabel(doc.docType))}</Text>
      <StatusPill dot tone={tone} style={styles.pill}>
        {t(label)}
      </StatusPill>
    </Tap>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: SP.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14 },
  opening: { opacity: 0.5 },
  name: { ...TYPE.bodySm, flex: 1 },
  pill: { alignSelf: 'center' },
});
