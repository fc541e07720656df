import * as v from 'valibot';

type Schema = v.GenericSchema;

/** Turns a stored document into a typed record. It never throws, whatever the document holds. */
export interface RecordReader<T> {
  readonly idField: string;
  read(id: string, data: object, path?: string): T;
}

export type RecordOf<R> = R extends RecordReader<infer T> ? T : never;

/**
 * Declares a record. `idField` is the entry that receives the document's id. An entry named
 * `documentPath` receives its path, which tells the rows of a collection group apart.
 */
export function record<const Entries extends v.ObjectEntries>(
  idField: keyof Entries & string,
  entries: Entries,
): RecordReader<v.InferOutput<v.ObjectSchema<Entries, undefined>>> {
  const schema = v.object(entries);
  return {
    idField,
    read: (id, data, documentPath) =>
      v.parse(schema, { ...data, [idField]: id, ...(documentPath && { documentPath }) }),
  };
}

/** For a record whose id is the one it stores under `idField`, and the document's only without that. */
export function withStoredId<T>(reader: RecordReader<T>): RecordReader<T> {
  return {
    ...reader,
    read(id, data, path) {
      const stored: unknown = Reflect.get(data, reader.idField);
      return reader.read(typeof stored === 'string' ? stored : id, data, path);
    },
  };
}

/** Reads rows back from the JSON that the offline cache made of them, dropping what is no row. */
export function readStoredRows<T>(reader: RecordReader<T>, stored: unknown): T[] {
  const rows = v.parse(field.list(v.record(v.string(), v.unknown())), stored);
  return rows.flatMap((row) => {
    const id = row[reader.idField];
    return typeof id === 'string' ? [reader.read(id, row)] : [];
  });
}

const finite = v.pipe(v.number(), v.finite());

/** A database timestamp, or what JSON leaves of a date in the offline cache. */
const moment = v.pipe(
  v.union([
    // The commonest form comes first: each that fails builds an error message.
    v.pipe(
      v.object({ seconds: finite, nanoseconds: v.optional(finite, 0) }),
      v.transform(({ seconds, nanoseconds }) => new Date(seconds * 1000 + nanoseconds / 1e6)),
    ),
    v.date(),
    v.pipe(
      v.string(),
      v.isoTimestamp(),
      v.transform((iso) => new Date(iso)),
    ),
  ]),
  v.date(),
);

function maybe<S extends Schema>(schema: S) {
  return v.fallback(v.optional(schema), undefined);
}

function validItems<S extends Schema>(item: S) {
  return v.pipe(
    v.array(v.unknown()),
    v.transform((items) =>
      items.flatMap((candidate): v.InferOutput<S>[] => {
        const parsed = v.safeParse(item, candidate);
        return parsed.success ? [parsed.output] : [];
      }),
    ),
  );
}

function validValues<S extends Schema>(value: S) {
  return v.pipe(
    v.record(v.string(), v.unknown()),
    v.transform((entries) => {
      const kept: Record<string, v.InferOutput<S>> = {};
      for (const [key, candidate] of Object.entries(entries)) {
        const parsed = v.safeParse(value, candidate);
        if (parsed.success) kept[key] = parsed.output;
      }
      return kept;
    }),
  );
}

/**
 * The readers that records are made of. Each survives a missing, null or mistyped value: the plain
 * ones return their fallback, the `maybe` ones `undefined`.
 */
export const field = {
  text: (fallback = '') => v.fallback(v.string(), fallback),
  maybeText: () => maybe(v.string()),
  number: (fallback = 0) => v.fallback(finite, fallback),
  maybeNumber: () => maybe(finite),
  /** Only a real boolean overrides the fallback. */
  flag: (fallback = false) => v.fallback(v.boolean(), fallback),
  maybeFlag: () => maybe(v.boolean()),
  maybeDate: () => maybe(moment),
  maybeGeoPoint: () => maybe(v.object({ latitude: finite, longitude: finite })),
  oneOf: <const Options extends readonly string[]>(options: Options, fallback: Options[number]) =>
    v.fallback(v.picklist(options), fallback),
  maybeOneOf: <const Options extends readonly string[]>(options: Options) =>
    maybe(v.picklist(options)),
  /** A list without its unreadable items. */
  list: <S extends Schema>(item: S) => v.fallback(validItems(item), () => []),
  maybeList: <S extends Schema>(item: S) => maybe(validItems(item)),
  /** A map with free keys, without its unreadable values. */
  table: <S extends Schema>(value: S) => v.fallback(validValues(value), () => ({})),
  /** A nested map that is always there; its entries fall back one by one. */
  map: <const Entries extends v.ObjectEntries>(entries: Entries) => {
    const schema = v.object(entries);
    return v.fallback(schema, () => v.parse(schema, {}));
  },
  /** Any other schema, `undefined` where the value does not meet it. */
  maybe,
};
