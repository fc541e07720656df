import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { Card, CheckRow, ErrorNote, PrimaryButton } from '@/design-system';
import { font, RADIUS, SP, TOKENS, TYPE } from '@/design-system/theme';
import type { AgreementRole } from '@/domain/membership/agreement';
import { signContract } from '@/domain/membership/agreement-calls';
import { useAgreementText } from '@/domain/membership/queries';

/**
 * The card on which an organisation or a buying point reads the agreement and accepts it. What shows
 * it follows the profile, and takes it away once that is signed.
 */
export function ContractSign({ role }: { role: AgreementRole }) {
  const t = useT();
  const { title, body, loading } = useAgreementText(role);

  // Consent belongs to the text that was read: another text starts unticked.
  const [consent, setConsent] = useState({ title, body, given: false });
  if (consent.title !== title || consent.body !== body) setConsent({ title, body, given: false });

  const { run, busy, error } = useAction(
    () => signContract({ acceptedTerms: true }),
    'Баталгаажуулахад алдаа гарлаа.',
    { hold: true, once: true },
  );

  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" style={TYPE.heading}>
        {t(title)}
      </Text>
      <ScrollView nestedScrollEnabled style={styles.panel} contentContainerStyle={styles.page}>
        <Text style={styles.body}>{t(body)}</Text>
      </ScrollView>
      <CheckRow
        checked={consent.given}
        color={TOKENS.green}
        onPress={() => setConsent({ ...consent, given: !consent.given })}
      >
        {t('Гэрээний нөхцөлтэй танилцаж, зөвшөөрч байна')}
      </CheckRow>
      <ErrorNote>{error}</ErrorNote>
      <PrimaryButton
        accent={TOKENS.green}
        busy={busy}
        busyLabel={t('Баталгаажуулж байна…')}
        disabled={loading || !consent.given}
        onPress={() => void run()}
      >
        {t('Зөвшөөрч баталгаажуулах')}
      </PrimaryButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md, padding: SP.lg },
  panel: { maxHeight: 260, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg },
  page: { padding: 14 },
  body: font(12.5, '400', TOKENS.ink, { lineHeight: 19 }),
});
