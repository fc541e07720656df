import type { SizeVariant } from '@/domain/materials/records';

import type { PricedMaterial } from './records';

/** A size's id is its label. */
export interface SizeRow {
  id: string;
  /** Null for a stored size without a usable price, until one is typed. */
  price: string | null;
  icon: string;
}

export const EMPTY_SIZE: SizeRow = { id: '', price: '', icon: '' };

export function sizeRowsOf({ sizeVariants }: Pick<PricedMaterial, 'sizeVariants'>): SizeRow[] {
  return sizeVariants.map(({ label, priceMnt, icon = '' }) => ({
    id: label,
    price: priceMnt === undefined ? null : String(priceMnt),
    icon,
  }));
}

/** The sizes as they are saved. A row without a label is left out, and an empty price is 0. */
export function variantsOf(rows: readonly SizeRow[]): SizeVariant[] {
  return rows
    .map(({ id, price, icon }) => ({
      label: id.trim(),
      priceMnt: price === null ? NaN : Math.trunc(Number(price)),
      ...(icon.trim() && { icon: icon.trim() }),
    }))
    .filter(({ label }) => label);
}

/** Why the rows cannot be saved, or null. */
export function sizesProblem(rows: readonly SizeRow[]): string | null {
  const priced = variantsOf(rows).every(({ priceMnt }) => Number.isSafeInteger(priceMnt));
  return priced ? null : 'Үнэ буруу байна.';
}
