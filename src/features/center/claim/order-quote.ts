import { sumBy } from '@/core/format/numbers';
import {
  effectiveCenterPriceMnt,
  platformPriceMnt,
  type CenterPrices,
} from '@/domain/orders/prices';
import type { OrderMaterial } from '@/domain/orders/records';

export type PriceLine = ReturnType<typeof priceLine>;

function priceLine(row: OrderMaterial, { materials, rates, ownPrices }: CenterPrices) {
  const { materialId, estimatedQty: quantity, variantLabel } = row;
  const material = materials.find(({ matId }) => matId === materialId);
  const platformPrice = platformPriceMnt(rates, materialId);
  const price = effectiveCenterPriceMnt(materialId, ownPrices, platformPrice, variantLabel);
  return {
    material,
    name: material?.name ?? materialId,
    unit: material?.unit ?? 'kg',
    quantity,
    own: ownPrices.has(materialId),
    price,
    total: Math.round(price * quantity),
    platformTotal: Math.round((platformPrice ?? 0) * quantity),
  };
}

/** What an order's rows would cost the buying point. Lines are rounded one by one, then summed. */
export function quoteOrder(rows: readonly OrderMaterial[], prices: CenterPrices) {
  const lines = rows.map((row) => priceLine(row, prices));
  return {
    lines,
    payable: sumBy(lines, (line) => line.total),
    platformValue: sumBy(lines, (line) => line.platformTotal),
    /** How many lines the buy list has no price for. */
    unlisted: lines.filter((line) => !line.own).length,
  };
}
