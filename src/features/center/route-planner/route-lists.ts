import type { OptimizeRouteRequest } from '@/domain/fleet/calls';
import type { Vehicle } from '@/domain/fleet/records';
import type { PickupOrder } from '@/domain/orders/records';

import { bySequence, isSequenced } from '../order/stop-order';

/** Fewer stops than this can be driven in only one order. */
export const FEWEST_STOPS_TO_ORDER = 2;

/** A vehicle with its route of the selected day. */
export interface VehiclePlan {
  vehicle: Vehicle;
  route: OptimizeRouteRequest;
  stops: readonly PickupOrder[];
}

/** One vehicle's stops of one day, in driving order. */
export function routeOf(
  orders: readonly PickupOrder[],
  { vehicleId, date }: OptimizeRouteRequest,
): PickupOrder[] {
  return orders
    .filter((order) => order.assignedVehicleId === vehicleId && order.plannedRouteDate === date)
    .sort((a, b) => bySequence(a, b) || a.orderId.localeCompare(b.orderId));
}

/** The orders on no route: those wanted on `day`, and those whose every day has passed. */
export function unassignedLists(orders: readonly PickupOrder[], day: string, today: string) {
  const free = orders.filter(
    (order) => !order.assignedVehicleId && order.preferredWindows.length > 0,
  );
  return {
    day: free.filter((order) => order.preferredWindows.some(({ date }) => date === day)),
    overdue: free.filter((order) => order.preferredWindows.every(({ date }) => date < today)),
  };
}

/** "ready" once every stop has its place, "stale" when stops have joined since. */
export function routeState(route: readonly PickupOrder[]): 'ready' | 'stale' | 'unordered' {
  if (route.length < FEWEST_STOPS_TO_ORDER || !route.some(isSequenced)) return 'unordered';
  return route.every(isSequenced) ? 'ready' : 'stale';
}

/** The number of stops on a vehicle's chip, ticked when the route is ready. */
export function routeBadge(route: readonly PickupOrder[]): string | undefined {
  if (route.length === 0) return undefined;
  return routeState(route) === 'ready' ? `${route.length} ✓` : String(route.length);
}
