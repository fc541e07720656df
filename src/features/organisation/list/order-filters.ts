import { dayKey, startOfDay, type Moment } from '@/core/format/calendar';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus, isOrderClosed } from '@/domain/orders/status';

export type OrderSegment = 'active' | 'past';

/** One chip above the list. Its texts are translated when shown. */
export interface OrderChip {
  label: string;
  keeps: (order: PickupOrder) => boolean;
  /** Shown in place of a list that the chip leaves empty. */
  emptyText: string;
}

/** A segment's chips, of which the first keeps everything. */
type SegmentFilters = readonly [OrderChip, ...OrderChip[]];

const all = (emptyText: string): OrderChip => ({ label: 'Бүгд', keeps: () => true, emptyText });

const byDay = (label: string, matches: (day: string) => boolean): OrderChip => ({
  label,
  keeps: (order) => order.preferredWindows.some(({ date }) => matches(date)),
  emptyText: 'Энэ хугацаанд захиалга алга.',
});

const byEnd = (label: string, keeps: OrderChip['keeps']): OrderChip => ({
  label,
  keeps,
  emptyText: 'Энэ төлөвт захиалга алга.',
});

/** The chips of both segments, with their days reckoned from `now`. */
export function orderFilters(now: Moment = Date.now()): Record<OrderSegment, SegmentFilters> {
  const daysAgo = (days: number) => dayKey(startOfDay(now, -days));
  const today = daysAgo(0);
  const yesterday = daysAgo(1);
  const weekAgo = daysAgo(7);

  return {
    active: [
      all('Идэвхтэй захиалга алга.'),
      byDay('Өнөөдөр', (day) => day === today),
      byDay('Өчигдөр', (day) => day === yesterday),
      byDay('7 хоног', (day) => day >= weekAgo),
    ],
    past: [
      all('Өмнөх захиалга алга.'),
      byEnd('Дууссан', (order) => hasOrderStatus(order, 'completed')),
      byEnd('Цуцалсан', (order) => order.status.startsWith('cancelled')),
      byEnd('Хугацаа дууссан', (order) => hasOrderStatus(order, 'expired')),
    ],
  };
}

/** Sorts orders into the two segments. Hauls have a list of their own. */
export function splitOrders(orders: readonly PickupOrder[]): Record<OrderSegment, PickupOrder[]> {
  const pickups = orders.filter((order) => !isHaul(order));
  return {
    active: pickups.filter((order) => !isOrderClosed(order.status)),
    past: pickups.filter((order) => isOrderClosed(order.status)),
  };
}
