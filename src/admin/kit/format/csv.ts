export type Cell = string | number | null | undefined;

/**
 * Keeps a spreadsheet from running a text as a formula. A pasted tab or line break may start a new
 * cell, so a sign that follows one is guarded too.
 */
export function guardFormulas(text: string): string {
  return text.replace(/^(?=[=+\-@\t\r])/, "'").replace(/([\t\r\n])(?=[=+\-@])/g, "$1'");
}

export function csvCell(value: Cell): string {
  const text = guardFormulas(String(value ?? ''));
  return /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/** A table's columns in order: each header with the function that returns its cell. */
export type CsvColumns<Row> = Record<string, (row: Row) => Cell>;

export function toCsv<Row>(columns: CsvColumns<Row>, rows: readonly Row[]): string {
  const cells = Object.values(columns);
  const lines = rows.map((row) => cells.map((cellOf) => csvCell(cellOf(row))).join(','));
  return [Object.keys(columns).join(','), ...lines].join('\n');
}
