import { StyleSheet, View } from 'react-native';

import { combineReads, type ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Card,
  ErrorNote,
  IconCheck,
  IconClock,
  InfoRow,
  Loaded,
  NoteBlock,
  PrimaryButton,
} from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';
import { priceText } from '@/domain/courses/labels';
import type { Course } from '@/domain/courses/records';
import { seatsLeft } from '@/domain/courses/seats';
import { PaymentSplit } from '@/widgets/wallet/payment-split';

import { BOOKINGS_PATH } from '../links';
import { bookButton } from './book-button';
import { useBookingForm, type BookingFormState } from './use-booking-form';

interface BookPanelProps {
  course: Course;
  /** Of the account's newest booking of this course. */
  status: string | undefined;
  /** Of the account's bookings: until they are known, the course may be booked already. */
  read: ReadStatus;
}

/** The booking form, or where the account's booking stands. */
export function BookPanel({ course, status, read }: BookPanelProps) {
  // Kept here because the pending view replaces the form while the payment is still under way.
  const form = useBookingForm(course);
  const { loading, error, retry } = combineReads(read, form.settings);

  return (
    <Card style={styles.panel}>
      {status === 'confirmed' || status === 'pending_payment' ? (
        <Booked confirmed={status === 'confirmed'} />
      ) : (
        <Loaded loading={loading} error={error} onRetry={retry}>
          <BookingForm course={course} form={form} />
        </Loaded>
      )}
    </Card>
  );
}

function Booked({ confirmed }: { confirmed: boolean }) {
  const t = useT();
  const { go } = useNav();

  return (
    <>
      {confirmed ? (
        <NoteBlock tone="green" icon={IconCheck}>
          {t('Та энэ сургалтад бүртгэгдсэн байна.')}
        </NoteBlock>
      ) : (
        <NoteBlock tone="amber" icon={IconClock}>
          {t(
            'Төлбөр хүлээгдэж байна. Төлөөгүй бол **Миний бүртгэл** хэсгээс цуцлаад дахин захиална уу.',
          )}
        </NoteBlock>
      )}
      <PrimaryButton size="md" onPress={() => go(BOOKINGS_PATH)}>
        {t('Миний бүртгэл')}
      </PrimaryButton>
    </>
  );
}

function BookingForm({ course, form }: { course: Course; form: BookingFormState }) {
  const t = useT();
  const { priceMnt } = course;
  const { split, booking } = form;
  const seats = seatsLeft(course);
  const full = seats === 0;
  const { icon: Glyph, label } = bookButton({ ...split, priceMnt }, t);

  return (
    <>
      <View>
        <InfoRow strong label={t('Үнэ')} value={priceText(priceMnt, t)} />
        {priceMnt > 0 ? (
          <PaymentSplit
            balance={form.balance}
            mode={form.mode}
            onChange={form.setMode}
            split={split}
            accentFg={TOKENS.coral}
          />
        ) : null}
        {seats === undefined ? null : (
          <InfoRow
            label={t('Үлдсэн суудал')}
            value={full ? t('Дүүрсэн') : seats}
            color={full ? TOKENS.red : TOKENS.ink}
          />
        )}
      </View>
      <ErrorNote>{booking.error}</ErrorNote>
      <PrimaryButton
        disabled={full}
        busy={!full && booking.busy}
        leadingIcon={<Glyph size={18} color={TOKENS.onBrand} />}
        onPress={booking.run}
      >
        {full ? t('Суудал дүүрсэн') : label}
      </PrimaryButton>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SP.md },
});
