import type { ReadStatus } from '@/core/backend/live';

/** The records that an action works on. A page of one record passes a list of that one. */
export interface LiveRows<Row> {
  list: ReadStatus & { rows: readonly Row[] };
  idOf: (row: Row) => string;
}

export function findRow<Row>({ list, idOf }: LiveRows<Row>, id: string): Row | undefined {
  return list.rows.find((row) => idOf(row) === id);
}
