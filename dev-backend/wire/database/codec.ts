/*
 * Translates between the database's tagged JSON values and plain JavaScript ones. Incoming values
 * are decoded by schemas that call each other for nested arrays and maps; outgoing ones are
 * encoded by a matching recursion. Documents leave with their full resource name and with their
 * version written as a timestamp.
 */
import * as v from 'valibot';

import type { StoredDocument } from '../../engine/store';
import { isFields, isGeoPoint, type Fields } from '../../engine/values';

const RESOURCE_NAME = /^projects\/[^/]+\/databases\/[^/]+\/documents(?:\/|$)/;

/** A resource name, read as the path below the database's root. */
export const pathSchema = v.pipe(
  v.string(),
  v.regex(RESOURCE_NAME),
  v.transform((name) => name.replace(RESOURCE_NAME, '')),
);

/**
 * The tag is looked for by key, so `{ nullValue: null }` matches too. Content that does not fit
 * its tag throws from the inner parse, which ends the whole parse instead of letting the union try
 * another tag.
 */
function tagged<Schema extends v.GenericSchema>(
  tag: string,
  schema: Schema,
  decode: (value: v.InferOutput<Schema>) => unknown = (value) => value,
) {
  return v.pipe(
    v.looseObject({}),
    v.check((value) => tag in value),
    v.transform((value) => decode(v.parse(schema, value[tag]))),
  );
}

/**
 * Integers travel as strings to keep 64 bits intact, and doubles use strings for `NaN` and
 * `Infinity`.
 */
const numeric = v.union([v.string(), v.number()]);

/** A value on the wire, read as a plain one. */
export const valueSchema: v.GenericSchema<unknown> = v.lazy(() =>
  v.union([
    tagged('nullValue', v.unknown(), () => null),
    tagged('booleanValue', v.boolean()),
    tagged('integerValue', numeric, Number),
    tagged('doubleValue', numeric, Number),
    tagged('stringValue', v.string()),
    tagged('timestampValue', v.pipe(v.string(), v.isoTimestamp()), (iso) => new Date(iso)),
    tagged('referenceValue', pathSchema),
    tagged('geoPointValue', v.object({ latitude: v.number(), longitude: v.number() })),
    tagged('arrayValue', v.object({ values: valuesSchema }), ({ values }) => values),
    tagged('mapValue', v.object({ fields: fieldsSchema }), ({ fields }) => fields),
  ]),
);

/**
 * Empty arrays and maps may arrive without `values` or `fields`, hence the defaults. `valueSchema`
 * can refer to these two before they are declared only because it is lazy.
 */
export const valuesSchema = v.optional(v.array(valueSchema), []);
export const fieldsSchema = v.optional(v.record(v.string(), valueSchema), {});

export function encodeValue(value: unknown): object {
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'string') return { stringValue: value };
  // Must precede the general number test: 5 becomes the integer "5", while 2.5 falls through to a
  // double.
  if (Number.isSafeInteger(value)) return { integerValue: String(value) };
  if (typeof value === 'number') return { doubleValue: isFinite(value) ? value : String(value) };
  if (value instanceof Date) return { timestampValue: value.toISOString() };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(encodeValue) } };
  if (isGeoPoint(value)) return { geoPointValue: value };
  if (isFields(value)) return { mapValue: { fields: encodeFields(value) } };
  // Whatever matched nothing above, `undefined` included, goes out as null.
  return { nullValue: null };
}

function encodeFields(fields: Fields) {
  return Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [key, encodeValue(value)]),
  );
}

/**
 * A version counts microseconds, but a `Date` holds only milliseconds, so the last three digits
 * are appended by hand. Version 1000007 gives 1000 ms and "007", hence a time ending in
 * `01.000007Z`.
 */
export function encodeVersion(version: number): string {
  const microseconds = String(version % 1000).padStart(3, '0');
  return new Date(Math.floor(version / 1000)).toISOString().replace('Z', `${microseconds}Z`);
}

export const resourceName = (database: string, path: string) => `${database}/documents/${path}`;

export function encodeDocument(database: string, { path, fields, version }: StoredDocument) {
  // One version is all a stored document carries, so both times are the same.
  const time = encodeVersion(version);
  return {
    name: resourceName(database, path),
    fields: encodeFields(fields),
    createTime: time,
    updateTime: time,
  };
}

/** The SDK wants a token to resume from, but this server always starts over. */
export const OPAQUE_TOKEN = 'AA==';
