import { StyleSheet, Text, View } from 'react-native';

import { ACard, TEXT } from '@/admin/kit';
import { accountName, firstLetters, type Account } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import { Avatar, HStack, InfoRow, StatusPill } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

import { applicantFacts, applicantTone, kycStatusPill } from './applicant';

/** Who applies, and the details that they registered with. */
export function ApplicantCard({ applicant }: { applicant: Account }) {
  const t = useT();
  const { label, tone } = kycStatusPill(applicant);

  return (
    <ACard pad={0}>
      <HStack gap={SP.md} style={styles.head}>
        <Avatar
          size={46}
          tone={applicantTone(applicant)}
          initials={firstLetters(applicant.displayName)}
        />
        <View style={styles.who}>
          <Text numberOfLines={1} style={TEXT.heading}>
            {accountName(applicant)}
          </Text>
          <StatusPill dot tone={tone}>
            {t(label)}
          </StatusPill>
        </View>
      </HStack>
      {applicantFacts(t, applicant).map((fact) => (
        <InfoRow key={fact.label} {...fact} labelStyle={TEXT.label} style={styles.fact} />
      ))}
    </ACard>
  );
}

const styles = StyleSheet.create({
  head: { padding: SP.lg },
  who: { flex: 1, gap: 6 },
  fact: {
    paddingVertical: 10,
    paddingHorizontal: SP.lg,
    borderTopWidth: 0.5,
    borderTopColor: TOKENS.hairline,
  },
});
