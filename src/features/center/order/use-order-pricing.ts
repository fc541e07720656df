import { useMemo } from 'react';

import { isAnswered } from '@/core/backend/live';
import type { Material } from '@/domain/materials/records';
import { useMaterialMap } from '@/domain/materials/use-material-map';
import { isHaul } from '@/domain/orders/haul';
import { orderValueForCenter, type PlatformRates, type PriceMap } from '@/domain/orders/prices';
import type { PickupOrder } from '@/domain/orders/records';
import { useCenterPrices } from '@/domain/orders/use-center-prices';

/** The catalogue and the prices by which the signed-in buying point names and values orders. */
export interface OrderPricing {
  materials: readonly Material[];
  rates: PlatformRates;
  ownPrices: PriceMap;
  /**
   * False until the catalogue and the center's own prices have loaded: no estimate is valid before.
   */
  priced: boolean;
  matOf: (materialId: string) => Material | undefined;
  /** The id itself for a material that the catalogue lacks. */
  matName: (materialId: string) => string;
  /**
   * What a haul pays the center, or what any other order costs at the center's prices (0 until
   * `priced`).
   */
  est: (order: PickupOrder) => number;
}

/** Stays the same object until a price or the catalogue changes, so memoised rows can take it. */
export function useOrderPricing(): OrderPricing {
  const { materials, byId, matName, rates, ...read } = useMaterialMap();
  const { ownPrices, ...ownRead } = useCenterPrices();
  const priced = (materials.length > 0 || isAnswered(read)) && isAnswered(ownRead);

  return useMemo(
    () => ({
      materials,
      rates,
      ownPrices,
      priced,
      matOf: (materialId) => byId.get(materialId),
      matName,
      est(order) {
        if (isHaul(order)) return order.centerPayoutMnt ?? 0;
        return priced ? orderValueForCenter(order.materials, rates, ownPrices) : 0;
      },
    }),
    [materials, byId, matName, rates, ownPrices, priced],
  );
}
