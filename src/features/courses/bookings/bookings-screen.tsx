import { StyleSheet } from 'react-native';

import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { EmptyState, ErrorState, IconCalendar, LoaderScreen, useToast } from '@/design-system';
import { SP } from '@/design-system/theme';
import { cancelBooking } from '@/domain/courses/calls';
import { useMyBookings } from '@/domain/courses/queries';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { BookingCard } from './booking-card';

/** One cancellation at a time, for the whole list. */
function useCancellation() {
  const t = useT();
  const toast = useToast();

  const { run: cancel, pending } = useAction(
    async (bookingId: string) => {
      await cancelBooking({ bookingId });
      toast.success(t('Бүртгэл цуцлагдлаа'));
    },
    'Цуцлахад алдаа гарлаа.',
    { onError: toast.error },
  );
  return { cancel, cancellingId: pending?.[0] };
}

/** Every course booking of the account. One that is still unpaid can be cancelled. */
export function BookingsScreen() {
  const t = useT();
  const { back } = useNav();
  const { bookings, loading, error, retry } = useMyBookings();
  const { cancel, cancellingId } = useCancellation();

  return (
    <Page title={t('Миний бүртгэл')} onBack={back}>
      {loading ? (
        <LoaderScreen />
      ) : (
        <FrameList
          data={bookings}
          keyExtractor={({ bookingId }) => bookingId}
          renderItem={({ item }) => (
            <BookingCard
              booking={item}
              cancelling={item.bookingId === cancellingId}
              onCancel={cancel}
            />
          )}
          ListEmptyComponent={
            error ? (
              <ErrorState onRetry={retry} />
            ) : (
              <EmptyState
                icon={IconCalendar}
                title={t('Бүртгэл алга')}
                body={t('Сургалтад бүртгүүлэхээр Сургалт хэсгээс сонгоно уу.')}
              />
            )
          }
          contentStyle={styles.list}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: SP.md, padding: SP.xl },
});
