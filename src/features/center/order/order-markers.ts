import type { LatLng } from '@/core/geo';
import { SPEND_ACCENT } from '@/design-system/theme/accents';
import { TOKENS } from '@/design-system/theme/tokens';
import { orderPoint } from '@/domain/orders/distance';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import type { MapMarker } from '@/widgets/maps/map-page';

export const ORIGIN_MARKER = '__origin';

/** The buying point in blue, then each order that has a place, coloured by its kind. */
export function orderMarkers(origin: LatLng | null, orders: readonly PickupOrder[]): MapMarker[] {
  const markers = orders.flatMap((order) => {
    const point = orderPoint(order);
    const color = isHaul(order) ? SPEND_ACCENT.fg : TOKENS.green;
    return point ? { id: order.orderId, ...point, color } : [];
  });
  return origin ? [{ id: ORIGIN_MARKER, ...origin, color: TOKENS.blue }, ...markers] : markers;
}
