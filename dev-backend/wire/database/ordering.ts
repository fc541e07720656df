/*
 * Ranks values first by kind and then within the kind, so that values of different types can still
 * be sorted together. Arrays compare item by item through recursion, and maps are first turned
 * into sorted lists of entries.
 */
import { isFields, isGeoPoint } from '../../engine/values';

const KINDS: ((value: unknown) => boolean)[] = [
  (value) => value === null,
  (value) => typeof value === 'boolean',
  (value) => typeof value === 'number',
  (value) => value instanceof Date,
  (value) => typeof value === 'string',
  isGeoPoint,
  Array.isArray,
  isFields,
];

/** Values of different kinds sort by kind, and no range filter spans two kinds. */
export const kindOf = (value: unknown) => KINDS.findIndex((isOfKind) => isOfKind(value));

/** The database's total order of values. */
export function compareValues(a: unknown, b: unknown): number {
  if (kindOf(a) !== kindOf(b)) return kindOf(a) - kindOf(b);
  if (typeof a === 'string' && typeof b === 'string') return a < b ? -1 : Number(a > b);
  if (Array.isArray(a) && Array.isArray(b)) {
    // [1, 2] against [1, 3] gives 0 and -1, so -1 decides; [1] against [1, 2] finds no difference
    // and falls back to the lengths, 1 - 2.
    const differences = a.slice(0, b.length).map((item, index) => compareValues(item, b[index]));
    return differences.find(Boolean) ?? a.length - b.length;
  }
  if (isFields(a) && isFields(b)) return compareValues(sortedEntries(a), sortedEntries(b));
  return Number(a) - Number(b);
}

const sortedEntries = (map: object) => Object.entries(map).sort(compareValues);
