import { useMemo } from 'react';

/** A sorted copy of the rows, made again only when they change. Declare `compare` outside the hook. */
export function useSorted<Row>(rows: readonly Row[], compare: (a: Row, b: Row) => number): Row[] {
  return useMemo(() => [...rows].sort(compare), [rows, compare]);
}
