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

/** The route last sent to be optimised, and the response once it is in. */
interface Held {
  route: Route;
  stopIds: string;
  result?: OptimizeRouteResult;
}

/** Sorted, because the optimisation itself reorders the stops. */
const stopIdsOf = ({ stops }: VehiclePlan) =>
  stops
    .map(({ orderId }) => orderId)
    .sort()
    .join();

const isFor = (held: Held | null, { vehicleId, date }: Route) =>
  held?.route.vehicleId === vehicleId && held.route.date === date;

/** The planner's calls. They share one error, and stops are moved one at a time. */
export function useRouteActions(selectedDay: string, selectDay: (day: string) => void) {
  const toast = useToast();
  const [error, setError] = useState<string | null>(null);
  const [held, setHeld] = useState<Held | null>(null);

  async function move(_orderId: string, route: Route, call: () => Promise<unknown>) {
    setError(null);
    await call();
    // Changing the stops invalidates their optimisation, even one whose response is still to come.
    setHeld((current) => (isFor(current, route) ? null : current));
  }

  async function optimise(plan: VehiclePlan) {
    setError(null);
    setHeld({ route: plan.route, stopIds: stopIdsOf(plan) });
    const result = await optimizeRoute(plan.route);
    setHeld((current) => current && { ...current, result });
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
    /** A stop can also leave without the planner: its requester may cancel it. */
    resultOf: (plan: VehiclePlan): OptimizedRoute | undefined =>
      isFor(held, plan.route) && held?.stopIds === stopIdsOf(plan) && held.result?.optimized
        ? held.result
        : undefined,
    assign: (orderId: string, route: Route) =>
      moving.run(orderId, route, async () => {
        await assignOrderToVehicle({ orderId, ...route });
        // An order picked on a past day has joined today's route, and the view follows it.
        if (route.date !== selectedDay) selectDay(route.date);
      }),
    unassign: (orderId: string, route: Route) =>
      moving.run(orderId, route, () => unassignOrderFromRoute({ orderId })),
  };
}

export type RouteActions = ReturnType<typeof useRouteActions>;
