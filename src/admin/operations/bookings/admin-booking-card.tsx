/*
 * Draws one course booking as an inbox card with the buttons that its status allows. Labels, tones
 * and buttons come from the booking rules; a press goes back to the parent with the booking and
 * the action.
 */
import { memo } from 'react';
import { Text } from 'react-native';

import { AdminBtn, InboxCard, TEXT } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { bookingButtons, bookingLook, bookingPriceLine } from './booking-rules';
import type { BookingAction } from './calls';
import type { CourseRegistration } from './records';

interface AdminBookingCardProps {
  booking: CourseRegistration;
  onAction: (booking: CourseRegistration, action: BookingAction) => void;
}

/**
 * The memo holds only while the parent passes the same booking object and the same `onAction`.
 */
export const AdminBookingCard = memo(function AdminBookingCard({
  booking,
  onAction,
}: AdminBookingCardProps) {
  const t = useT();
  // The person and current title may be missing, so the card falls back step by step: phone,
  // email, then ten characters of the uid.
  const { person, userUid, currentTitle, courseTitle, courseId, status } = booking;
  const look = bookingLook(status);

  return (
    <InboxCard
      title={person?.displayName || '—'}
      status={t(look.label)}
      tone={look.tone}
      buttons={bookingButtons(status).map(({ action, label, tone }) => (
        <AdminBtn key={action} tone={tone} size="sm" onPress={() => onAction(booking, action)}>
          {t(label)}
        </AdminBtn>
      ))}
    >
      <Text style={TEXT.meta}>{person?.phone || person?.email || userUid.slice(0, 10)}</Text>
      <Text style={TEXT.body}>{currentTitle || courseTitle || courseId}</Text>
      <Text style={TEXT.labelStrong}>{bookingPriceLine(booking, t)}</Text>
    </InboxCard>
  );
});
