import { useMemo, useState } from 'react';

import { groupBy } from '@/core/grouping';

import { ALL } from './status-chips';

const NO_ROWS: never[] = [];

/** The chosen status chip, its rows, and each chip's count. An unknown status is only under `ALL`. */
export function useStatusFilter<Row extends { status: string }>(rows: readonly Row[]) {
  const [chosen, choose] = useState(ALL.value);
  const groups = useMemo(() => groupBy(rows, ({ status }) => status), [rows]);
  const rowsOf = (chip: string) => (chip === ALL.value ? rows : (groups.get(chip) ?? NO_ROWS));

  return { chosen, choose, rows: rowsOf(chosen), countOf: (chip: string) => rowsOf(chip).length };
}
