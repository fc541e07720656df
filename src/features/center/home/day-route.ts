import type { Vehicle } from '@/domain/fleet/records';
import type { PickupOrder } from '@/domain/orders/records';

import { bySequence } from '../order/stop-order';

export interface VehicleRun {
  vehicleId: string;
  /** Undefined once the vehicle has been deleted. */
  vehicle: Vehicle | undefined;
  stops: PickupOrder[];
}

/** A day's stops over all vehicles, in driving order. */
export const stopsOfDay = (orders: readonly PickupOrder[], day: string): PickupOrder[] =>
  orders.filter((order) => order.plannedRouteDate === day).sort(bySequence);

/** The stops by vehicle, in the order in which the vehicles first appear. */
export function vehicleRuns(
  stops: readonly PickupOrder[],
  vehicles: readonly Vehicle[],
): VehicleRun[] {
  const vehicleIds = new Set(stops.flatMap((stop) => stop.assignedVehicleId ?? []));
  return [...vehicleIds].map((vehicleId) => ({
    vehicleId,
    vehicle: vehicles.find((vehicle) => vehicle.vehicleId === vehicleId),
    stops: stops.filter((stop) => stop.assignedVehicleId === vehicleId),
  }));
}
