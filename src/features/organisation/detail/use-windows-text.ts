import { useNow } from '@/core/use-now';
import type { PickupOrder } from '@/domain/orders/records';
import { formatWindow } from '@/domain/orders/windows';

/** Every window in which the order may be collected, on one line. */
export function useWindowsText({ preferredWindows }: PickupOrder): string {
  const now = useNow();
  return preferredWindows.map((slot) => formatWindow(slot, now)).join(' · ');
}
