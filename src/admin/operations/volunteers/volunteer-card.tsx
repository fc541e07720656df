/*
 * Draws one volunteer application with its date, contact links, message, staff note and a button
 * for each decision. A press only passes the applicant and the decision to `onDecide`; the card
 * keeps no state, and its label follows the status it is given. The buttons stay whatever that
 * status is, so a decision can still be changed.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AdminBtn, ContactLinks, InboxCard, TEXT } from '@/admin/kit';
import { dottedDate } from '@/core/format/dates';
import { dotted } from '@/core/format/join';
import { useT } from '@/core/language/use-t';
import { lookup } from '@/core/lookup';
import { RADIUS, TOKENS } from '@/design-system/theme';

import { VOLUNTEER_DECISIONS, type Applicant, type VolunteerDecision } from './records';
import { VOLUNTEER_STATUS } from './volunteer-rules';

interface VolunteerCardProps {
  applicant: Applicant;
  onDecide: (applicant: Applicant, status: VolunteerDecision) => void;
}

/**
 * `memo` saves work only while the parent passes the same `applicant` object and the same
 * `onDecide` function.
 */
export const VolunteerCard = memo(function VolunteerCard({
  applicant,
  onDecide,
}: VolunteerCardProps) {
  const t = useT();
  const { name, status, createdAt, interest, phone, email, message, adminNote } = applicant;
  // A status missing from the table borrows the look of a new one, so there is a label and a tone
  // to show. The stored status is not changed.
  const { label, tone } = lookup(VOLUNTEER_STATUS, status) ?? VOLUNTEER_STATUS.new;

  return (
    <InboxCard
      title={name}
      status={label}
      tone={tone}
      buttons={VOLUNTEER_DECISIONS.map((decision) => (
        <AdminBtn
          key={decision}
          tone={decision === 'accepted' ? 'coral' : 'ghost'}
          size="sm"
          onPress={() => onDecide(applicant, decision)}
          style={styles.button}
        >
          {VOLUNTEER_STATUS[decision].label}
        </AdminBtn>
      ))}
    >
      <Text style={TEXT.meta}>{dotted(createdAt ? dottedDate(createdAt) : '—', interest)}</Text>
      <ContactLinks phone={phone} email={email} />
      {message ? <Text style={[TEXT.body, styles.message]}>{message}</Text> : null}
      {adminNote ? <Text style={TEXT.label}>{`${t('Тэмдэглэл')}: ${adminNote}`}</Text> : null}
    </InboxCard>
  );
});

const styles = StyleSheet.create({
  // Tighter than usual, so that the three share one line.
  button: { flexGrow: 1, paddingHorizontal: 6 },
  message: { padding: 10, borderRadius: RADIUS.sm, backgroundColor: TOKENS.chipBg },
});
