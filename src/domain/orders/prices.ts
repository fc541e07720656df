import { sumBy } from '@/core/format/numbers';
import type { BuyListEntry } from '@/core/identity/account';
import { lookup } from '@/core/lookup';
import type { Material } from '@/domain/materials/records';

import type { OrderMaterial } from './records';

/** Tögrög per unit, keyed by material id or by `variantPriceKey`. */
export type PriceMap = ReadonlyMap<string, number>;

/** The platform's current rates by material id. */
export type PlatformRates = Readonly<Record<string, { pricePerUnitMnt?: number } | undefined>>;

/** What a buying point values materials by. */
export interface CenterPrices {
  materials: readonly Material[];
  rates: PlatformRates;
  ownPrices: PriceMap;
}

type PricedRow = Pick<OrderMaterial, 'materialId' | 'estimatedQty' | 'variantLabel'>;

interface SizedMaterial {
  matId: string;
  sizeVariants?: readonly { label?: string; priceMnt?: number }[];
}

/** What an organisation passes as the buying point's prices to value an order at the platform's. */
export const NO_PRICES: PriceMap = new Map();

/** NUL occurs in no id or label, so a variant's key never collides with a material's. */
export const variantPriceKey = (materialId: string, label: string): string =>
  `${materialId}\0${label.trim()}`;

const isPrice = (value: number | undefined): value is number => Number.isFinite(value);

function setVariantPrice(
  prices: Map<string, number>,
  materialId: string,
  label = '',
  price?: number,
) {
  if (label.trim() && isPrice(price)) prices.set(variantPriceKey(materialId, label), price);
}

/** A buying point's own material and size prices, from its buy list. */
export function centerBuyPrices(buyList: readonly BuyListEntry[] | null | undefined): PriceMap {
  const prices = new Map<string, number>();
  for (const { materialId, pricePerUnitMnt, variants } of buyList ?? []) {
    if (isPrice(pricePerUnitMnt)) prices.set(materialId, pricePerUnitMnt);
    for (const size of variants ?? [])
      setVariantPrice(prices, materialId, size.label, size.pricePerUnitMnt);
  }
  return prices;
}

/** The platform's size prices, from the catalogue. */
export function platformVariantPrices(materials: readonly SizedMaterial[]): PriceMap {
  const prices = new Map<string, number>();
  for (const { matId, sizeVariants } of materials) {
    for (const size of sizeVariants ?? [])
      setVariantPrice(prices, matId, size.label, size.priceMnt);
  }
  return prices;
}

/** One line's price: the point's size price, its material price, then the same two of the platform, then 0. */
export function effectiveCenterPriceMnt(
  materialId: string,
  centerPrices: PriceMap,
  platformPrice: number | null | undefined,
  variantLabel?: string | null,
  platformVariants: PriceMap = NO_PRICES,
): number {
  // No map holds a blank label, so a line without a size misses both size prices.
  const sizeKey = variantPriceKey(materialId, variantLabel ?? '');
  return (
    centerPrices.get(sizeKey) ??
    centerPrices.get(materialId) ??
    platformVariants.get(sizeKey) ??
    platformPrice ??
    0
  );
}

export const platformPriceMnt = (rates: PlatformRates, materialId: string): number | undefined =>
  lookup(rates, materialId)?.pricePerUnitMnt;

/** An order's estimated value, unrounded. */
export function orderValueForCenter(
  rows: readonly PricedRow[],
  rates: PlatformRates,
  centerPrices: PriceMap,
  platformVariants?: PriceMap,
): number {
  return sumBy(rows, ({ materialId, estimatedQty, variantLabel }) => {
    const platformPrice = platformPriceMnt(rates, materialId);
    const price = effectiveCenterPriceMnt(
      materialId,
      centerPrices,
      platformPrice,
      variantLabel,
      platformVariants,
    );
    return price * estimatedQty;
  });
}

/** False when no row's material has a price at all: screens then show a dash, not a value of 0. */
export function centerKnowsAnyPrice(
  rows: readonly Pick<OrderMaterial, 'materialId'>[],
  rates: PlatformRates,
  centerPrices: PriceMap,
): boolean {
  return rows.some(
    ({ materialId }) =>
      centerPrices.has(materialId) || isPrice(platformPriceMnt(rates, materialId)),
  );
}
