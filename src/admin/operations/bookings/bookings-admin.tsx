/*
 * Puts the course bookings into the shared inbox screen and lets staff act on them. The
 * registrations hook supplies the rows, the rules supply chips and search texts, and a card's
 * button runs the row action with that booking. Failures of the action and the screen's error note
 * meet in one page error.
 */
import { InboxScreen, usePageError, useRowAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';

import { AdminBookingCard } from './admin-booking-card';
import { BOOKING_CHIPS, bookingSearchTexts } from './booking-rules';
import { adminSetBookingStatus, type BookingAction } from './calls';
import { useRegistrations } from './queries';
import type { CourseRegistration } from './records';

/**
 * Serves the row action and the list keys alike, so both identify a booking in the same way.
 */
const idOf = ({ bookingId }: CourseRegistration) => bookingId;

/** Where staff confirm, cancel or delete course bookings by hand. */
export function BookingsAdmin() {
  const t = useT();
  const list = useRegistrations();
  const page = usePageError({ sticky: true });
  const change = useRowAction({
    list,
    idOf,
    // Undefined until the person's profile has been read.
    nameOf: ({ person }) => person?.displayName,
    exclusive: true,
    act: ({ bookingId }, action: BookingAction) => adminSetBookingStatus({ bookingId, action }),
    failed: 'Алдаа гарлаа.',
    page,
    quiet: true,
  });

  return (
    <InboxScreen
      title={t('Сургалтын бүртгэл')}
      subtitle={t('Сургалтад бүртгүүлсэн хүмүүс')}
      list={list}
      statuses={BOOKING_CHIPS}
      searchPlaceholder={t('Нэр, утас, сургалтаар хайх…')}
      searchTexts={bookingSearchTexts}
      error={page.message}
      keyOf={idOf}
      renderRow={(booking) => <AdminBookingCard booking={booking} onAction={change.run} />}
      empty={t('Одоогоор бүртгэл алга.')}
      noMatch={t('Энэ шүүлтэд тохирох бүртгэл алга.')}
    />
  );
}
