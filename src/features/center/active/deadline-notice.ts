import type { Moment } from '@/core/format/calendar';
import type { Translate } from '@/core/language/translate';
import type { PickupOrder } from '@/domain/orders/records';
import { orderHoursLeft } from '@/domain/orders/windows';

const WARN_WITHIN_HOURS = 24;

/** The warning on an order whose deadline is near or past; null for any other. */
export function deadlineNotice(order: Pick<PickupOrder, 'expiresAt'>, now: Moment, t: Translate) {
  const hours = orderHoursLeft(order, now);
  if (hours === null || hours >= WARN_WITHIN_HOURS) return null;
  if (hours < 0) return { tone: 'red', text: t('Хугацаа хэтэрсэн') } as const;
  const text = `${t('Хугацаа дуусахад')} ${Math.max(1, Math.round(hours))} ${t('цаг')}`;
  return { tone: 'amber', text } as const;
}
