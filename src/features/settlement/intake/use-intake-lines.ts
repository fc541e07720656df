import { useState } from 'react';

import type { Material } from '@/domain/materials/records';
import { useOrder } from '@/domain/orders/queries';
import type { EvidencePhotoState } from '@/widgets/settlement/evidence-tile';

import { BLANK_ENTRY, prefilledEntries, type IntakeLine, type LineEntry } from './intake-lines';

/** One line per material, in the catalogue's order. An order fills in, once, those still untouched. */
export function useIntakeLines(materials: readonly Material[], orderId: string | undefined) {
  const { order, loading } = useOrder(orderId);
  const [entries, setEntries] = useState(new Map<string, LineEntry>());
  const [photos, setPhotos] = useState(new Map<string, EvidencePhotoState>());
  const [prefilled, setPrefilled] = useState(false);

  if (order && !prefilled) {
    setPrefilled(true);
    setEntries((typed) => new Map([...prefilledEntries(order.materials), ...typed]));
  }

  const lines = materials.map((material, index): IntakeLine => ({
    ...(entries.get(material.matId) ?? BLANK_ENTRY),
    material,
    index,
    photo: photos.get(material.matId) ?? {},
  }));

  return {
    lines,
    /** The order is still to come: what it fills in is missing from the lines. */
    prefilling: loading,
    edit: (matId: string, change: Partial<LineEntry>) =>
      setEntries((all) =>
        new Map(all).set(matId, { ...BLANK_ENTRY, ...all.get(matId), ...change }),
      ),
    // Uploads end in any order, so each merges into the latest state.
    setPhoto: (matId: string, photo: EvidencePhotoState) =>
      setPhotos((all) => new Map(all).set(matId, photo)),
  };
}
