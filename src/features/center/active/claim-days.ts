import { dayKey, parseDayKey, startOfDay, type Moment } from '@/core/format/calendar';
import { mnMonthDayWeekday } from '@/core/format/dates';
import { groupBy } from '@/core/grouping';
import type { Translate } from '@/core/language/translate';
import type { PickupOrder } from '@/domain/orders/records';

/** The local day on which the order was claimed; empty when it does not say. */
export const claimDayKey = ({ claimedAt }: PickupOrder): string =>
  claimedAt ? dayKey(claimedAt) : '';

/** The orders of each claim day. Days and orders keep the order of the list. */
export function byClaimDay(orders: readonly PickupOrder[]): Map<string, PickupOrder[]> {
  return groupBy(orders, claimDayKey);
}

export function claimDayLabel(key: string, now: Moment, t: Translate): string {
  const date = parseDayKey(key);
  if (!date) return t('Огноо тодорхойгүй');
  if (key === dayKey(now)) return t('Өнөөдөр');
  return key === dayKey(startOfDay(now, -1)) ? t('Өчигдөр') : mnMonthDayWeekday(date);
}
