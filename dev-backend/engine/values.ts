/** The fields of a document: JSON values, dates and geo points. */
export type Fields = Record<string, unknown>;

/** True for a map value, as opposed to a list, a date or a scalar. */
export function isFields(value: unknown): value is Fields {
  return Object.prototype.toString.call(value) === '[object Object]';
}

/** A map of exactly `latitude` and `longitude` reaches the app as a geo point. */
export function isGeoPoint(value: unknown): value is { latitude: number; longitude: number } {
  return (
    isFields(value) &&
    Object.keys(value).length === 2 &&
    typeof value.latitude === 'number' &&
    typeof value.longitude === 'number'
  );
}

/** A deep copy without the `undefined` entries, which the database cannot hold. */
export function copyFields(fields: object): Fields {
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, copyValue(value)]),
  );
}

function copyValue(value: unknown): unknown {
  if (value instanceof Date) return new Date(value);
  if (Array.isArray(value)) return value.map(copyValue);
  return isFields(value) ? copyFields(value) : value;
}
