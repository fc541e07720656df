import { distanceKm, type LatLng } from '@/core/geo';

import type { PickupOrder } from './records';

export type NearbyOrder = PickupOrder & { distanceKm: number };

/** Where the order is to be collected, in the form that maps take; null when it does not say. */
export function orderPoint({ location }: Pick<PickupOrder, 'location'>): LatLng | null {
  return location ? { lat: location.latitude, lng: location.longitude } : null;
}

/** The orders that have a place, each with its distance from `center`, nearest first. */
export function nearestOrders(orders: readonly PickupOrder[], center: LatLng): NearbyOrder[] {
  return orders
    .flatMap((order) => {
      const point = orderPoint(order);
      return point ? { ...order, distanceKm: distanceKm(point, center) } : [];
    })
    .sort((a, b) => a.distanceKm - b.distanceKm);
}
