import { useCallback, useMemo } from 'react';

import { useCurrentRates } from './queries';
import type { Material } from './records';

export type MaterialsById = ReadonlyMap<string, Material>;

/** The current rates, with the materials also looked up by id. */
export function useMaterialMap() {
  const { materials, rates, ...status } = useCurrentRates();
  const byId: MaterialsById = useMemo(
    () => new Map(materials.map((material) => [material.matId, material])),
    [materials],
  );
  // A material that has left the catalogue shows as its id.
  const matName = useCallback((id: string) => byId.get(id)?.name ?? id, [byId]);
  return { materials, byId, matName, rates, ...status };
}
