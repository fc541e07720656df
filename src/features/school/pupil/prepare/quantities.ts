import { exactNumber, limitDecimal } from '@/core/format/decimal';
import { digitsOf } from '@/core/format/phone';
import type { DeviceTree } from '@/domain/devices/device-tree';
import type { RequestLine } from '@/domain/school/calls';
import { deviceIdOf } from '@/domain/school/items';

const WHOLE_DIGITS = 5;
const KG_DECIMALS = 2;

/** The typed quantities by line id, in the order in which they were first set. */
export type Quantities = ReadonlyMap<string, string>;

export const quantityOf = (quantities: Quantities, itemId: string) =>
  exactNumber(quantities.get(itemId) ?? '');

/** Shapes a typed text into whole pieces, or into kilograms with two decimals. */
export function cleanQty(text: string, unit: string): string {
  if (unit === 'kg') return limitDecimal(text, WHOLE_DIGITS, KG_DECIMALS);
  return digitsOf(text)
    .replace(/^0+(?=\d)/, '')
    .slice(0, WHOLE_DIGITS);
}

/** One more or one less; empty when nothing is left. */
export function stepQty(text: string, unit: string, step: 1 | -1): string {
  const next = Number((exactNumber(text) + step).toFixed(unit === 'kg' ? KG_DECIMALS : 0));
  return next > 0 ? String(next) : '';
}

/** The items that have a quantity, in their order, then the devices in the order of choosing. */
export function chosenLines(
  quantities: Quantities,
  items: readonly Omit<RequestLine, 'qty'>[],
  tree: DeviceTree,
): RequestLine[] {
  const devices = [...quantities.keys()].flatMap((itemId) => {
    const names = tree.path(deviceIdOf(itemId)).map((node) => node.name);
    return names.length > 0 ? { itemId, name: names.join(' › '), unit: 'pcs' } : [];
  });

  return [...items, ...devices]
    .map(({ itemId, name, unit }) => ({ itemId, name, unit, qty: quantityOf(quantities, itemId) }))
    .filter(({ qty }) => qty > 0);
}
