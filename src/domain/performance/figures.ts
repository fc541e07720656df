import { startOfDay, startOfWeek, type Moment } from '@/core/format/calendar';
import { sumBy } from '@/core/format/numbers';
import type { Settlement } from '@/domain/settlement/records';

import type { CenterCharge, Rating } from './records';

export type Period = 'month' | 'week';

export interface PerformanceFigures {
  spentMnt: number;
  kgCollected: number;
  /** By material id, each in its own unit. */
  byMaterial: ReadonlyMap<string, number>;
  ordersCompleted: number;
  /** Over all time, whatever the period; 0 without ratings. */
  avgRating: number;
  ratingCount: number;
}

interface History {
  /** The completed ones, of both kinds. */
  settlements: readonly Settlement[];
  charges: readonly CenterCharge[];
  ratings: readonly Rating[];
}

/** The midnight that began this month, or this week's Monday. */
export function periodStart(period: Period, now: Moment): Date {
  return period === 'month' ? startOfDay(now, 1 - new Date(now).getDate()) : startOfWeek(now);
}

/** A buying point's figures from `start` on. */
export function figuresSince(
  start: Date,
  { settlements, charges, ratings }: History,
): PerformanceFigures {
  const inPeriod = ({ completedAt }: { completedAt?: Date }) =>
    completedAt !== undefined && completedAt >= start;
  const completed = settlements.filter(inPeriod);
  const items = completed.flatMap((settlement) => settlement.items);
  const paid = charges.filter((charge) => charge.status === 'completed' && inPeriod(charge));
  const scores = ratings.flatMap(({ score }) => score ?? []);

  const byMaterial = new Map<string, number>();
  for (const { materialId, quantity } of items)
    byMaterial.set(materialId, (byMaterial.get(materialId) ?? 0) + quantity);

  return {
    spentMnt: sumBy(paid, (charge) => charge.amountMnt),
    kgCollected: sumBy(items, ({ unit, quantity }) => (unit === 'kg' ? quantity : 0)),
    byMaterial,
    ordersCompleted: completed.length,
    avgRating: scores.length > 0 ? sumBy(scores, (score) => score) / scores.length : 0,
    ratingCount: scores.length,
  };
}

export const NO_FIGURES = figuresSince(new Date(0), { settlements: [], charges: [], ratings: [] });
