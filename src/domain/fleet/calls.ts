import { serverFunction } from '@/core/backend/server-function';
import type { OrderRef } from '@/domain/orders/calls';

import type { OrderIssueReason } from './order-issues';
import type { Vehicle } from './records';

type VehicleRef = Pick<Vehicle, 'vehicleId'>;
type VehicleDetails = Omit<Vehicle, 'vehicleId' | 'plateNumber' | 'createdAt'>;

/** A detail that is left out stays as stored; null clears it. */
export type VehicleInput = Pick<Vehicle, 'plateNumber'> & {
  [Detail in keyof VehicleDetails]?: VehicleDetails[Detail] | null;
};

/** One vehicle's route of one day ("YYYY-MM-DD"). */
export interface OptimizeRouteRequest extends VehicleRef {
  date: string;
}

export interface VehicleAssignment extends OrderRef, OptimizeRouteRequest {}

export type OptimizeRouteResult =
  | { optimized: false }
  | {
      optimized: true;
      totalDistanceKm: number;
      totalDurationMin: number;
      /** An encoded polyline at precision 1e5, latitude first. */
      overviewPolyline: string;
      /** There was no road data: the stops are ordered by nearness, with straight-line distances. */
      fallback: boolean;
      /** Stops of that day that did not fit into one route. */
      omittedCount?: number;
    };

export interface OrderIssueReport extends OrderRef {
  reason: OrderIssueReason;
  note: string | null;
}

export const addVehicle = serverFunction<VehicleInput>('addVehicle');
export const updateVehicle = serverFunction<VehicleRef & VehicleInput>('updateVehicle', 'save');
export const deleteVehicle = serverFunction<VehicleRef>('deleteVehicle');

export const assignOrderToVehicle = serverFunction<VehicleAssignment>('assignOrderToVehicle');
export const unassignOrderFromRoute = serverFunction<OrderRef>('unassignOrderFromRoute');
export const optimizeRoute = serverFunction<OptimizeRouteRequest, OptimizeRouteResult>(
  'optimizeRoute',
  'save',
);
/** Tells the buying point; the order itself goes on. */
export const reportOrderIssue = serverFunction<OrderIssueReport>('reportOrderIssue');
