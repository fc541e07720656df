import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import type { Booking, BookingPaymentMethod, BookingStatus } from '@/domain/courses/records';

const STATUS_LOOKS: Record<BookingStatus, { label: string; tone: PillTone }> = {
  pending_payment: { label: 'Төлбөр хүлээгдэж буй', tone: 'amber' },
  confirmed: { label: 'Баталгаажсан', tone: 'green' },
  cancelled: { label: 'Цуцлагдсан', tone: 'neutral' },
};

const METHOD_LABELS: Record<BookingPaymentMethod, string> = {
  free: 'Үнэгүй',
  points: 'Оноогоор',
  byl: 'Картаар',
};

export const statusLook = ({ status }: Booking) =>
  lookup(STATUS_LOOKS, status) ?? { label: status, tone: 'neutral' as const };

export function methodText({ paymentMethod }: Booking, t: Translate): string {
  return paymentMethod ? t(METHOD_LABELS[paymentMethod]) : '';
}

export function amountText({ amountMnt, pointsRedeemed }: Booking, t: Translate): string {
  if (amountMnt > 0) return fmtMntAfter(amountMnt);
  return t(pointsRedeemed > 0 ? 'Оноогоор төлсөн' : 'Үнэгүй');
}
