import { monthKey } from '@/core/format/calendar';
import { matchesText } from '@/core/format/search';

/** How a log reads its rows. */
export interface LogReader<Row> {
  idOf: (row: Row) => string;
  /** Epoch milliseconds; 0 for a row without a time. */
  timeOf: (row: Row) => number;
  searchedTexts: (row: Row) => string[];
}

/** Null lets everything through. */
export interface LogFilter {
  search: string;
  status: string | null;
  /** "2024-03" */
  month: string | null;
}

export const NO_LOG_FILTER: LogFilter = { search: '', status: null, month: null };

export function filterLog<Row extends { status: string }>(
  rows: readonly Row[],
  { timeOf, searchedTexts }: LogReader<Row>,
  { search, status, month }: LogFilter,
): Row[] {
  return rows.filter(
    (row) =>
      (!status || row.status === status) &&
      (!month || monthKey(timeOf(row)) === month) &&
      matchesText(search, ...searchedTexts(row)),
  );
}
