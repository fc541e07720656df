import { failureMessage, NO_CONNECTION } from '@/core/backend/failure';
import type { ReadStatus } from '@/core/backend/live';
import { useT } from '@/core/language/use-t';
import { holdScreen } from '@/core/screen-hold';
import { useToast } from '@/design-system';

/** The records that an action works on. A page of one record passes a list of that one. */
export interface LiveRows<Row> {
  list: ReadStatus & { rows: readonly Row[] };
  idOf: (row: Row) => string;
  /** Begins the message of a failure, which may outlast the row on the page. */
  nameOf?: (row: Row) => string | undefined;
}

/** Reads one record as the server has it. */
export type FetchRow<Row> = (id: string) => Promise<Row | null>;

export function findRow<Row>({ list, idOf }: LiveRows<Row>, id: string): Row | undefined {
  return list.rows.find((row) => idOf(row) === id);
}

/** The record as the server has it. Fails if it has been deleted, which a write would bring back. */
export async function fetchExisting<Row>(fetch: FetchRow<Row>, id: string): Promise<Row> {
  const row = await fetch(id);
  if (!row) throw new Error('Олдсонгүй');
  return row;
}

/** Reads the record that a form is to open with; undefined once it has said why that failed. */
export function useOpening() {
  const t = useT();
  const toast = useToast();

  return <Row>(fetch: FetchRow<Row>, id: string): Promise<Row | undefined> =>
    holdScreen(() => fetchExisting(fetch, id)).catch((failure: unknown) => {
      toast.error(t(failureMessage(failure, NO_CONNECTION)));
      return undefined;
    });
}
