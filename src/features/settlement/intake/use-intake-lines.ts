import { useState } from 'react';

import { readPhase, type ReadStatus } from '@/core/backend/live';
import type { Material } from '@/domain/materials/records';
import { useOrder } from '@/domain/orders/queries';
import { useVerification } from '@/domain/settlement/queries';

import {
  BLANK_ENTRY,
  estimatedEntries,
  weighedEntries,
  type IntakeLine,
  type LineEntry,
} from './intake-lines';

/** What is remembered of an order may date from before it was weighed, so the server has to respond. */
const isSure = (read: ReadStatus) => read.confirmed || readPhase(read) === 'refused';

/**
 * One line per material, in the catalogue's order. An order fills in, once, those still untouched:
 * with what was last weighed for it, else with the producer's estimates.
 */
export function useIntakeLines(materials: readonly Material[], orderId: string | undefined) {
  const { order, ...orderRead } = useOrder(orderId);
  const { verification: last, ...lastRead } = useVerification(order?.verificationId);
  const [entries, setEntries] = useState(new Map<string, LineEntry>());
  const [prefilled, setPrefilled] = useState(false);

  if (order && !prefilled && isSure(orderRead) && isSure(lastRead)) {
    const known = last ? weighedEntries(last) : estimatedEntries(order.materials);
    setPrefilled(true);
    setEntries((typed) => new Map([...known, ...typed]));
  }

  const lines = materials.map((material, index): IntakeLine => ({
    ...(entries.get(material.matId) ?? BLANK_ENTRY),
    material,
    index,
  }));

  return {
    lines,
    /** What the order fills in is still missing from the lines. */
    prefilling: order ? !prefilled : orderRead.loading,
    // Photo uploads end in any order, so each change merges into the latest state.
    edit: (matId: string, change: Partial<LineEntry>) =>
      setEntries((all) =>
        new Map(all).set(matId, { ...BLANK_ENTRY, ...all.get(matId), ...change }),
      ),
  };
}
