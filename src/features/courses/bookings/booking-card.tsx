import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mnYearMonthDay } from '@/core/format/dates';
import { groupDigits } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import {
  Card,
  Divider,
  HStack,
  IconChevronRight,
  InfoRow,
  PrimaryButton,
  SecondaryButton,
  StatusPill,
  Tap,
} from '@/design-system';
import { SP, TOKENS, TYPE } from '@/design-system/theme';
import type { Booking } from '@/domain/courses/records';
import { amountLabel } from '@/domain/payments/purchase';

import { courseHref } from '../links';
import { amountText, methodText, statusLook } from './booking-texts';

interface BookingCardProps {
  booking: Booking;
  cancelling: boolean;
  onCancel: (bookingId: string) => void;
}

export const BookingCard = memo(function BookingCard({
  booking,
  cancelling,
  onCancel,
}: BookingCardProps) {
  const t = useT();
  const { go } = useNav();
  const title = booking.courseTitle.trim() || t('Сургалт');
  const { label, tone } = statusLook(booking);
  const openCourse = () => go(courseHref(booking.courseId));

  return (
    <Card>
      <View role="group" aria-label={title} style={styles.column}>
        <HStack gap={SP.sm} align="flex-start">
          <Tap onPress={openCourse} pressedOpacity={0.6} style={styles.heading}>
            <HStack gap={2}>
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <IconChevronRight size={15} color={TOKENS.inkSubtle} />
            </HStack>
            {booking.createdAt ? (
              <Text style={TYPE.caption}>{mnYearMonthDay(booking.createdAt)}</Text>
            ) : null}
          </Tap>
          <StatusPill dot tone={tone}>
            {t(label)}
          </StatusPill>
        </HStack>
        <Divider />
        <PaymentRows booking={booking} />
        {booking.status === 'confirmed' ? (
          <PrimaryButton size="md" onPress={openCourse}>
            {t('Сургалтаа үзэх')}
          </PrimaryButton>
        ) : null}
        {booking.status === 'pending_payment' ? (
          <SecondaryButton
            size="md"
            tone="red"
            busy={cancelling}
            busyLabel={t('Цуцалж байна…')}
            onPress={() => onCancel(booking.bookingId)}
          >
            {t('Бүртгэл цуцлах')}
          </SecondaryButton>
        ) : null}
      </View>
    </Card>
  );
});

function PaymentRows({ booking }: { booking: Booking }) {
  const t = useT();
  const { pointsRedeemed: points, paidAt } = booking;

  return (
    <View>
      {points > 0 ? (
        <InfoRow
          label={`${t('Оноо хөнгөлөлт')} (${groupDigits(points)} ${t('оноо', points)})`}
          value={t('хэрэглэсэн')}
          color={TOKENS.green}
        />
      ) : null}
      <InfoRow strong label={t(amountLabel(booking.status))} value={amountText(booking, t)} />
      <InfoRow label={t('Төлбөрийн хэлбэр')} value={methodText(booking, t)} />
      {paidAt ? <InfoRow label={t('Худалдаж авсан')} value={mnYearMonthDay(paidAt)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  heading: { flex: 1, gap: 2 },
  title: { ...TYPE.headingSm, flexShrink: 1 },
});
