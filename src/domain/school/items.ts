import { groupDigits } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';

import type { ChildItem } from './records';

/** With a material's id, the id of the item that follows that material's rate. */
export const MATERIAL_ITEM_PREFIX = 'mat_';

/** With the id of a node of the device tree, the item id of a line that names that device. */
export const DEVICE_LINE_PREFIX = 'dev_';

type Priced = Pick<ChildItem, 'priceMinMnt' | 'priceMaxMnt'>;

const materialUnit = (unit: string) => (unit === 'kg' ? 'kg' : 'piece');

/** At a fixed price the cash follows from the quantity; within a range the collector types it. */
export function hasFixedPrice({ priceMinMnt, priceMaxMnt }: Priced): boolean {
  return priceMinMnt === priceMaxMnt;
}

/** "кг" or "ширхэг", in the active language. */
export function unitWord(unit: string): string {
  return formatUnit(materialUnit(unit));
}

/** "₮1,500 / кг" or "₮2,000–50,000 / ширхэг" */
export function priceLabel(item: Priced & { unit: string }): string {
  const upper = hasFixedPrice(item) ? '' : `–${groupDigits(item.priceMaxMnt)}`;
  return `₮${groupDigits(item.priceMinMnt)}${upper} / ${unitWord(item.unit)}`;
}

/** "2.5 кг" */
export function qtyLabel({ qty, unit }: { qty: number; unit: string }): string {
  // The server's running sums of decimal weights carry binary noise.
  return `${Number(qty.toFixed(3))} ${unitWord(unit)}`;
}

/** An item in the shape that the material icon widgets take. */
export function childItemAsMaterial({
  itemId,
  name,
  unit,
  icon,
}: Pick<ChildItem, 'itemId' | 'name' | 'unit'> & { icon?: string }) {
  return { matId: itemId, name, unit: materialUnit(unit), icon };
}

/** The node of the device tree that a line names; none for a line of an item. */
export function deviceIdOf(itemId: string): string | undefined {
  return itemId.startsWith(DEVICE_LINE_PREFIX)
    ? itemId.slice(DEVICE_LINE_PREFIX.length)
    : undefined;
}

/** "кг" or "ш", for a narrow place; untranslated. */
export function shortUnit(unit: string): string {
  return unit === 'kg' ? 'кг' : 'ш';
}
