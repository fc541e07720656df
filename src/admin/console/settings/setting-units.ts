import type { Unit } from '@/admin/shared/setting-kinds';
import { fmtMnt, groupDigits } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';

const rounded = (value: number, decimals: number) => Number(value.toFixed(decimals));

/** Rounded, because 0.07 × 100 is 7.000000000000001. */
const percentOf = (ratio: number) => rounded(ratio * 100, 4);

/** "4%", "12.50%" */
export function fmtPct(ratio: number): string {
  const percent = percentOf(ratio);
  return `${percent.toFixed(Number.isInteger(percent) ? 0 : 2)}%`;
}

const SUFFIXES: Record<Unit, string> = {
  ratio: '%',
  percent: '%',
  mnt: '₮',
  exactMnt: '₮',
  km: 'км',
  minutes: 'минут',
  hours: 'цаг',
  days: 'өдөр',
  none: '',
};

export const unitSuffix = (unit: Unit, t: Translate) => t(SUFFIXES[unit]);

/** A stored value as the "current" chip shows it. */
export function formatValue(value: number, unit: Unit, t: Translate): string {
  switch (unit) {
    case 'ratio':
      return fmtPct(value);
    case 'percent':
      return `${value}%`;
    case 'mnt':
      return fmtMnt(value);
    case 'exactMnt':
      return `₮ ${groupDigits(value, 6)}`;
    case 'none':
      return String(value);
    default:
      return `${value} ${t(SUFFIXES[unit], value)}`;
  }
}

/** A stored value as the text of its input. */
export function inputText(value: number | undefined, unit: Unit): string {
  if (value === undefined) return '';
  return String(unit === 'ratio' ? percentOf(value) : value);
}

/** A typed text in the stored unit: `undefined` when it is blank, NaN when it is no number. */
export function typedValue(text: string, unit: Unit): number | undefined {
  if (!text.trim()) return undefined;
  return unit === 'ratio' ? Number(text) / 100 : Number(text);
}

/** A typed value at the precision in which it is compared and stored. */
export function storableValue(value: number, unit: Unit): number {
  if (unit === 'ratio') return rounded(value, 6);
  return unit === 'mnt' ? Math.round(value) : value;
}
