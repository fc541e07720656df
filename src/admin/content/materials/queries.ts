import { useMemo } from 'react';

import { combineReads, useLiveQuery } from '@/core/backend/live';
import { fetchRecord } from '@/core/backend/read-once';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { useSorted } from '@/core/use-sorted';
import { activeByName, rateCardRecord, ratesByMaterial } from '@/domain/materials/records';

import { currentThenNewest } from './rate-rules';
import { storedMaterialRecord, type PricedMaterial } from './records';

/**
 * The active materials with their rates. Not `useCurrentRates`, which paints the device's old copy
 * first and drops sizes without a price: saving either back would destroy what is stored.
 */
export function usePricedMaterials() {
  const materials = useLiveQuery(storedMaterialRecord, { from: ['materials'] });
  const cards = useLiveQuery(rateCardRecord, {
    from: ['rateCards'],
    where: [['effectiveTo', '==', null]],
  });

  const rows = useMemo((): PricedMaterial[] => {
    const rates = ratesByMaterial(cards.rows);
    return activeByName(materials.rows).map((row) => ({ ...row, rate: rates[row.matId] }));
  }, [materials.rows, cards.rows]);

  return { rows, ...combineReads(materials, cards) };
}

export type MaterialList = ReturnType<typeof usePricedMaterials>;

export const fetchMaterial = (id: string): Promise<PricedMaterial | null> =>
  fetchRecord(storedMaterialRecord, ['materials', id]);

/** Every card that a material has had, read once. */
export function useRateHistory(materialId: string) {
  const { rows, ...status } = useFetchedRows(rateCardRecord, {
    from: ['rateCards'],
    where: [['materialId', '==', materialId]],
  });
  return { rows: useSorted(rows, currentThenNewest), ...status };
}
