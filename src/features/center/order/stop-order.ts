import type { PickupOrder } from '@/domain/orders/records';

type Stop = Pick<PickupOrder, 'routeSequence'>;

const LAST_PLACE = 1_000_000_000;

/** Whether an optimisation has given the stop its place in the route. */
export const isSequenced = (stop: Stop): boolean => stop.routeSequence !== undefined;

/** A comparer for driving order; stops without a place go last. */
export const bySequence = (a: Stop, b: Stop): number =>
  (a.routeSequence ?? LAST_PLACE) - (b.routeSequence ?? LAST_PLACE);
