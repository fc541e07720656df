import type { RecordReader } from '@/core/backend/fields';
import { useLiveQuery } from '@/core/backend/live';
import { fetchRecord } from '@/core/backend/read-once';
import { useSorted } from '@/core/use-sorted';

/**
 * Declares a collection that staff edit, as the hook that gives `useEditor` its live rows and the way
 * to read one anew.
 */
export function staffCollection<Row extends object>(
  reader: RecordReader<Row>,
  name: string,
  order: (a: Row, b: Row) => number,
) {
  const idOf = (row: Row) => String(Reflect.get(row, reader.idField));
  const fetch = (id: string) => fetchRecord(reader, [name, id]);

  return function useCollection() {
    const { rows, ...status } = useLiveQuery(reader, { from: [name] });
    return { list: { rows: useSorted(rows, order), ...status }, idOf, fetch };
  };
}
