import { useMemo } from 'react';

import { sumBy } from '@/core/format/numbers';
import type { Material } from '@/domain/materials/records';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { isHaul } from '@/domain/orders/haul';
import { orderValueForCenter } from '@/domain/orders/prices';
import type { PickupOrder } from '@/domain/orders/records';
import { useCenterPrices } from '@/domain/orders/use-center-prices';

/** How the signed-in buying point names and values orders. */
export interface OrderPricing {
  materials: readonly Material[];
  matOf: (materialId: string) => Material | undefined;
  /** The id itself for a material that the catalogue lacks. */
  matName: (materialId: string) => string;
  /**
   * What hauls pay the center, and what other orders cost at its prices; undefined while those are
   * needed and have yet to load.
   */
  est: (...orders: PickupOrder[]) => number | undefined;
}

/** Stays the same object until a price or the catalogue changes, so memoised rows can take it. */
export function useOrderPricing(): OrderPricing {
  const { materials, byId, matName } = useMaterialMap();
  const { prices } = useCenterPrices();

  return useMemo(
    () => ({
      materials,
      matOf: (materialId) => byId.get(materialId),
      matName,
      est(...orders) {
        const payMnt = sumBy(orders.filter(isHaul), (haul) => haul.centerPayoutMnt ?? 0);
        const bought = orders.filter((order) => !isHaul(order));
        if (bought.length === 0) return payMnt;
        return (
          prices &&
          sumBy(bought, (order) =>
            orderValueForCenter(order.materials, prices.rates, prices.ownPrices),
          ) + payMnt
        );
      },
    }),
    [materials, byId, matName, prices],
  );
}
