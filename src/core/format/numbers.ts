/** U+2212, the sign of debits. */
export const MINUS = '−';

const formats = new Map<number, Intl.NumberFormat>();

/** "1,200.5": comma grouping, with at most `maxDecimals` decimals. */
export function groupDigits(value: number, maxDecimals = 3): string {
  // On Android every use of `Intl` crosses into Java, and nearly all amounts are whole.
  if (Number.isSafeInteger(value)) return String(value).replace(/\B(?=(\d{3})+$)/g, ',');

  // Making a format costs far more than using one, above all on Hermes.
  const format =
    formats.get(maxDecimals) ??
    new Intl.NumberFormat('en-US', { maximumFractionDigits: maxDecimals });
  formats.set(maxDecimals, format);
  return format.format(value);
}

/** "1,201": rounded to a whole number, halves upwards. */
export function groupWhole(value: number): string {
  return groupDigits(Math.round(value));
}

/** "₮ 1,200" */
export function fmtMnt(amount: number): string {
  return `₮ ${groupWhole(amount)}`;
}

/** "₮1,200" */
export function fmtMntTight(amount: number): string {
  return `₮${groupWhole(amount)}`;
}

/** "1,200₮" */
export function fmtMntAfter(amount: number): string {
  return `${groupWhole(amount)}₮`;
}

export function sumBy<Row>(rows: readonly Row[], amountOf: (row: Row) => number): number {
  return rows.reduce((sum, row) => sum + amountOf(row), 0);
}
