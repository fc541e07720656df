import { useMemo, useState } from 'react';

import type { AdminSearch } from '../frame/admin-frame';

interface Search extends AdminSearch {
  /** Trimmed and lower-cased. */
  query: string;
  clear: () => void;
}

/** The state of a page's search field; pass it to the frame as `search`. */
export function useSearch(placeholder?: string): Search {
  const [value, onChange] = useState('');
  const query = value.trim().toLowerCase();
  return { value, onChange, placeholder, query, clear: () => onChange('') };
}

/** The values in which a row is searched. Absent ones take no part. */
export type SearchTexts<Row> = (row: Row) => (string | number | false | null | undefined)[];

/** Cannot be typed, so no match spans two fields. */
const FIELD_BREAK = '\0';

const indexOf = <Row>(rows: readonly Row[], textsOf: SearchTexts<Row>) =>
  rows.map((row) =>
    textsOf(row)
      .filter((text) => text || text === 0)
      .join(FIELD_BREAK)
      .toLowerCase(),
  );

/** The rows that match the search, in their order. */
export const findMatches = <Row>(
  rows: readonly Row[],
  { query }: Pick<Search, 'query'>,
  textsOf: SearchTexts<Row>,
  index = query ? indexOf(rows, textsOf) : [],
) => (query ? rows.filter((_, position) => index[position]?.includes(query)) : rows);

/** `findMatches` for typing in a long list. Declare `textsOf` outside the component. */
export function useMatches<Row>(
  rows: readonly Row[],
  { query }: Pick<Search, 'query'>,
  textsOf: SearchTexts<Row>,
): readonly Row[] {
  const searching = query !== '';
  const index = useMemo(
    () => (searching ? indexOf(rows, textsOf) : []),
    [rows, textsOf, searching],
  );

  return useMemo(() => findMatches(rows, { query }, textsOf, index), [rows, query, textsOf, index]);
}
