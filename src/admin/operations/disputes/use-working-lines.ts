import { useState } from 'react';

import type { SettlementItem } from '@/domain/settlement/records';

import { parseQuantity } from './weighing';

export interface WorkingLine extends SettlementItem {
  /** As typed, so that "2." and "2,5" stay in the field. */
  quantityText: string;
}

/**
 * A copy of a settlement's lines for staff to re-weigh. It is taken once, from the first confirmed
 * `items` that hold any, so that edits survive updates of the settlement.
 */
export function useWorkingLines(items: readonly SettlementItem[] | undefined, confirmed: boolean) {
  const [lines, setLines] = useState<WorkingLine[]>([]);
  if (confirmed && lines.length === 0 && items?.length) {
    setLines(items.map((item) => ({ ...item, quantityText: String(item.quantity) })));
  }

  function reweigh(position: number, quantityText: string) {
    const change = { quantityText, quantity: parseQuantity(quantityText) };
    setLines((all) =>
      all.map((line, index) => (index === position ? { ...line, ...change } : line)),
    );
  }

  return { lines, reweigh };
}
