import type { PickupOrder } from '@/domain/orders/records';
import { formatWindow } from '@/domain/orders/windows';

/** Every window in which the order may be collected, on one line. */
export const pickupTimes = (order: PickupOrder): string =>
  order.preferredWindows.map(formatWindow).join(' · ');
