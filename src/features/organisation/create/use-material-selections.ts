import { useCallback, useMemo, useState } from 'react';

import { useCurrentRates } from '@/domain/materials/queries';
import { choosable } from '@/domain/materials/records';

import { orderLines, selectionOf, withChange, type Selection, type Selections } from './selections';

/** The catalogue, and which of its materials go into the order. */
export function useMaterialSelections() {
  const { materials, rates, loading, error, retry } = useCurrentRates();
  const [selections, setSelections] = useState<Selections>(new Map());

  const catalogue = useMemo(
    () => choosable(materials, (matId) => selectionOf(selections, matId).on),
    [materials, selections],
  );

  const change = useCallback((matIds: readonly string[], patch: Partial<Selection>) => {
    setSelections((current) => withChange(current, matIds, patch));
  }, []);
  const selected = useMemo(
    () => catalogue.filter(({ matId }) => selectionOf(selections, matId).on),
    [catalogue, selections],
  );
  const empty = catalogue.length === 0;

  return {
    catalogue,
    rates,
    /** Waiting and failing are shown only while there is no catalogue to choose from. */
    loading: empty && loading,
    error: empty ? error : null,
    retry,
    selections,
    selected,
    lines: orderLines(catalogue, selections),
    change,
  };
}

export type MaterialSelections = ReturnType<typeof useMaterialSelections>;
