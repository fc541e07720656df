import { exactNumber, limitDecimal } from '@/core/format/decimal';
import type { NewPickupOrder } from '@/domain/orders/calls';

/** What the form holds for one material. Switching it off keeps the rest. */
export interface Selection {
  on: boolean;
  /** As typed. */
  qty: string;
  /** The label of the chosen size. */
  variant?: string;
}

export type Selections = ReadonlyMap<string, Selection>;

const UNTOUCHED: Selection = { on: false, qty: '' };

export const selectionOf = (selections: Selections, matId: string): Selection =>
  selections.get(matId) ?? UNTOUCHED;

/** Applies one change to each of the named materials. */
export function withChange(
  selections: Selections,
  matIds: readonly string[],
  change: Partial<Selection>,
): Selections {
  const next = new Map(selections);
  for (const matId of matIds) next.set(matId, { ...selectionOf(selections, matId), ...change });
  return next;
}

/** Keeps the digits of a typed quantity and its first point. */
export const cleanQuantity = (text: string): string => limitDecimal(text, Infinity, Infinity);

/** The quantity after a press on minus or plus, to one decimal; empty in place of 0. */
export function stepQuantity(text: string, step: 1 | -1): string {
  const next = Math.round((exactNumber(text) + step) * 10) / 10;
  return next > 0 ? String(next) : '';
}

export const hasQuantity = ({ qty }: Selection): boolean => exactNumber(qty) > 0;

/** The switched-on materials as they are sent, in the catalogue's order. */
export function orderLines(
  catalogue: readonly { matId: string }[],
  selections: Selections,
): NewPickupOrder['materials'] {
  return catalogue.flatMap(({ matId }) => {
    const { on, qty, variant } = selectionOf(selections, matId);
    return on ? { materialId: matId, estimatedQty: exactNumber(qty), variantLabel: variant } : [];
  });
}
