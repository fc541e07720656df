import { exactNumber } from '@/core/format/decimal';
import { sumBy } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';

import type { AdjustedItem } from './calls';

/** A typed quantity, with a comma read as the point; 0 unless the text is a positive number. */
export const parseQuantity = (text: string) => Math.max(0, exactNumber(text.replace(',', '.')));

type Priced = Pick<AdjustedItem, 'quantity' | 'rateSnapshotMnt'>;

export const lineTotalMnt = ({ quantity, rateSnapshotMnt }: Priced) =>
  Math.round(quantity * rateSnapshotMnt);

/** Each line is rounded first, as on the invoice. */
export const linesTotalMnt = (lines: readonly Priced[]) => sumBy(lines, lineTotalMnt);

/** Kilograms and pieces keep their Mongolian abbreviations in both languages. */
export function weighingUnit(unit: string): string {
  if (unit === 'm3' || unit === 'tn') return formatUnit(unit);
  return unit === 'kg' ? 'кг' : 'ш';
}
