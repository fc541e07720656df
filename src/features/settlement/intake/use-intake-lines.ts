import { useState } from 'react';

import { readPhase } from '@/core/backend/live';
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

/**
 * One line per material, in the catalogue's order: what the order says of it, with what has been
 * entered here over that. An order says, once, what was last weighed for it, else the producer's
 * estimates.
 */
export function useIntakeLines(materials: readonly Material[], orderId: string | undefined) {
  const { order, ...orderRead } = useOrder(orderId);
  const { verification: last, ...lastRead } = useVerification(order?.verificationId);
  const [known, setKnown] = useState<ReadonlyMap<string, LineEntry>>();
  const [entered, setEntered] = useState<Record<string, Partial<LineEntry>>>({});

  // What the phone remembers may date from before the weighing, so the server has to respond.
  const isSure = orderRead.confirmed && (lastRead.confirmed || readPhase(lastRead) === 'refused');
  if (order && !known && isSure) {
    setKnown(last ? weighedEntries(last) : estimatedEntries(order.materials));
  }

  const lines = materials.map((material, index): IntakeLine => ({
    ...BLANK_ENTRY,
    ...known?.get(material.matId),
    ...entered[material.matId],
    material,
    index,
  }));

  return {
    lines,
    /** What the order says is still missing from the lines. */
    prefilling: order ? !known : orderRead.loading,
    edit: (matId: string, change: Partial<LineEntry>) =>
      setEntered((all) => ({ ...all, [matId]: { ...all[matId], ...change } })),
  };
}
