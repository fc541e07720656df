import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import type { Booking, BookingPaymentMethod, BookingStatus } from '@/domain/courses/records';

interface StatusLook {
  label: string;
  tone: PillTone;
}

const STATUS_LOOKS: Record<BookingStatus, StatusLook> = {
  pending_payment: { label: 'Төлбөр хүлээгдэж буй', tone: 'amber' },
  confirmed: { label: 'Баталгаажсан', tone: 'green' },
  cancelled: { label: 'Цуцлагдсан', tone: 'neutral' },
};

const METHOD_LABELS: Record<BookingPaymentMethod, string> = {
  free: 'Үнэгүй',
  points: 'Оноогоор',
  byl: 'Картаар',
};

export function statusLook({ status }: Booking, t: Translate): StatusLook {
  const look = lookup(STATUS_LOOKS, status);
  return look ? { ...look, label: t(look.label) } : { label: status, tone: 'neutral' };
}

export function methodText({ paymentMethod }: Booking, t: Translate): string {
  return paymentMethod ? t(METHOD_LABELS[paymentMethod]) : '';
}

export function amountText({ amountMnt, pointsRedeemed }: Booking, t: Translate): string {
  if (amountMnt > 0) return fmtMntAfter(amountMnt);
  return t(pointsRedeemed > 0 ? 'Оноогоор төлсөн' : 'Үнэгүй');
}
