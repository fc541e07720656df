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
  /** False until the catalogue has been read: an estimate made before that is too low. */
  priced: boolean;
  matOf: (materialId: string) => Material | undefined;
  /** The id itself for a material that the catalogue lacks. */
  matName: (materialId: string) => string;
  /** What a haul pays the point, or what any other order costs at the point's prices; unrounded. */
  est: (order: PickupOrder) => number;
}

/** Stays the same object until a price or the catalogue changes, so memoised rows can take it. */
export function useOrderPricing(): OrderPricing {
  const { materials, byId, matName, rates, ...read } = useMaterialMap();
  const priced = materials.length > 0 || isAnswered(read);
  const ownPrices = useCenterPrices();

  return useMemo(
    () => ({
      materials,
      rates,
      ownPrices,
      priced,
      matOf: (materialId) => byId.get(materialId),
      matName,
      est: (order) =>
        isHaul(order)
          ? (order.centerPayoutMnt ?? 0)
          : orderValueForCenter(order.materials, rates, ownPrices),
    }),
    [materials, byId, matName, rates, ownPrices, priced],
  );
}
