import {
  effectiveCenterPriceMnt,
  platformPriceMnt,
  type CenterPrices,
} from '@/domain/orders/prices';
import type { PickupOrder } from '@/domain/orders/records';

export interface RouteTotals {
  totalEstimatedKg: number;
  totalEstimatedValueMnt: number;
}

type Load = Pick<PickupOrder, 'materials'> &
  Partial<Pick<PickupOrder, 'orderKind' | 'wasteAmountUnit' | 'wasteAmountValue'>>;

/** A route's unrounded weight and value. Only what is counted in kilograms weighs; a haul has no value. */
export function calculateRouteTotals(
  orders: readonly Load[],
  { materials, rates, ownPrices }: CenterPrices,
): RouteTotals {
  const weighed = new Set(materials.filter(({ unit }) => unit === 'kg').map(({ matId }) => matId));
  const totals = { totalEstimatedKg: 0, totalEstimatedValueMnt: 0 };

  for (const order of orders) {
    if (order.orderKind === 'haul') {
      if (order.wasteAmountUnit === 'kg') totals.totalEstimatedKg += order.wasteAmountValue ?? 0;
      continue;
    }
    for (const { materialId, estimatedQty } of order.materials) {
      const price = effectiveCenterPriceMnt(
        materialId,
        ownPrices,
        platformPriceMnt(rates, materialId),
      );
      totals.totalEstimatedValueMnt += estimatedQty * price;
      if (weighed.has(materialId)) totals.totalEstimatedKg += estimatedQty;
    }
  }
  return totals;
}

/** A driving time as "2ц 15мин" or "45мин", in either language. */
export function formatDuration(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  const rest = `${minutes % 60}мин`;
  return hours > 0 ? `${hours}ц ${rest}` : rest;
}
