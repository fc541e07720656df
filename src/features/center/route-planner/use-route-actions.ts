import { useState } from 'react';

import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import {
  assignOrderToVehicle,
  optimizeRoute,
  unassignOrderFromRoute,
  type OptimizeRouteRequest as Route,
  type OptimizeRouteResult,
} from '@/domain/fleet/calls';

import type { VehiclePlan } from './route-lists';

export type OptimizedRoute = Extract<OptimizeRouteResult, { optimized: true }>;

/** Which route a result belongs to. Sorted, because the optimisation itself reorders the stops. */
const contentOf = ({ route, stops }: VehiclePlan) =>
  [route.vehicleId, route.date, ...stops.map(({ orderId }) => orderId).sort()].join();

/** The planner's calls. They share one error, and stops are moved one at a time. */
export function useRouteActions(selectedDay: string, selectDay: (day: string) => void) {
  const toast = useToast();
  const [error, setError] = useState<string | null>(null);
  const [held, setHeld] = useState<{ content: string; result: OptimizedRoute }>();

  /** Puts an order on a route, or without one takes it off its own. */
  async function move(orderId: string, route?: Route) {
    setError(null);
    if (route) await assignOrderToVehicle({ orderId, ...route });
    else await unassignOrderFromRoute({ orderId });
    // An order picked on a past day has joined today's route, and the view follows it.
    if (route && route.date !== selectedDay) selectDay(route.date);
  }

  async function optimise(plan: VehiclePlan) {
    setError(null);
    setHeld(undefined);
    const result = await optimizeRoute(plan.route);
    if (result.optimized) setHeld({ content: contentOf(plan), result });
  }

  const moving = useAction(move, 'Алдаа гарлаа.', {
    hold: true,
    onError(message) {
      setError(message);
      // The stops lie far below the card that shows the error.
      toast.error(message);
    },
  });
  const optimising = useAction(optimise, 'Алдаа гарлаа.', { onError: setError });

  return {
    error,
    busyOrderId: moving.pending?.[0],
    optimising: optimising.busy,
    optimise: optimising.run,
    /** The last optimisation, while it is this route's and no stop has come or gone since. */
    resultOf: (plan: VehiclePlan) => (held?.content === contentOf(plan) ? held.result : undefined),
    assign: (orderId: string, route: Route) => moving.run(orderId, route),
    unassign: (orderId: string) => moving.run(orderId),
  };
}

export type RouteActions = ReturnType<typeof useRouteActions>;
