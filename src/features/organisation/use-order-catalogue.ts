import { useMemo } from 'react';

import { useMaterialMap } from '@/domain/materials/use-material-map';
import { NO_PRICES, orderValueForCenter, platformVariantPrices } from '@/domain/orders/prices';
import type { PickupOrder } from '@/domain/orders/records';

export interface OrderCatalogue {
  /** The id itself for a material that the catalogue lacks. */
  matName: (materialId: string) => string;
  /** The order's worth at the platform's prices. */
  estMnt: (order: PickupOrder) => number;
}

/**
 * Names and values orders. The result changes only with the catalogue, so cards can be memoised.
 */
export function useOrderCatalogue(): OrderCatalogue {
  const { materials, matName, rates } = useMaterialMap();

  return useMemo(() => {
    const sizePrices = platformVariantPrices(materials);
    return {
      matName,
      estMnt: (order) => orderValueForCenter(order.materials, rates, NO_PRICES, sizePrices),
    };
  }, [materials, matName, rates]);
}
