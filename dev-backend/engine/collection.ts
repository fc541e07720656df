import { newId } from './ids';
import { refuse } from './refusal';
import { idOf, listDocuments, readDocument, writeDocument, type StoredDocument } from './store';
import { copyFields } from './values';

type OptionalKeys<T> = { [K in keyof T]-?: undefined extends T[K] ? K : never }[keyof T];

type Loosened<T> = T extends Date
  ? T
  : T extends readonly (infer Item)[]
    ? Loosened<Item>[]
    : T extends object
      ? { [K in Exclude<keyof T, OptionalKeys<T>>]: Loosened<T[K]> } & {
          [K in OptionalKeys<T>]?: Loosened<T[K]>;
        }
      : T;

/**
 * One of the app's records as the server keeps it: without the fields that the app derives (such
 * as the id), and with every field that may be `undefined` optional.
 */
export type Stored<T, Derived extends keyof T = never> = Loosened<Omit<T, Derived>>;

/** A copy of a document's fields, with its id. Changing it changes nothing in the store. */
export type Row<T> = T & { id: string };

/** Fields that must be equal, or a test. */
type Match<T> = Partial<T> | ((row: Row<T>) => boolean);

/**
 * Typed access to the collection at `path`. The app can read it only when `access.ts` says so:
 * a name that starts with "_" marks the server's own bookkeeping.
 */
export function collection<T extends object>(path: string) {
  const toRow = (document: StoredDocument) =>
    // The store is untyped; what is read here was written through this same typed handle.
    ({ ...copyFields(document.fields), id: idOf(document.path) }) as Row<T>;

  function get(id: string | undefined): Row<T> | undefined {
    const document = isId(id) ? readDocument(`${path}/${id}`) : undefined;
    return document && toRow(document);
  }

  /** The document, or a "not-found" refusal. */
  function require(id: string | undefined, message = 'Мэдээлэл олдсонгүй.'): Row<T> {
    return get(id) ?? refuse('not-found', message);
  }

  function all(): Row<T>[] {
    return listDocuments((parent) => parent === path).map(toRow);
  }

  function where(match: Match<T>): Row<T>[] {
    if (typeof match === 'function') return all().filter(match);
    const wanted = Object.entries(match);
    return all().filter((row) => wanted.every(([key, value]) => Reflect.get(row, key) === value));
  }

  function set(id: string, fields: T): Row<T> {
    write(id, fields);
    return require(id);
  }

  /** Merges top-level fields into an existing document; `undefined` removes a field. */
  function update(id: string, change: Partial<T> | ((row: Row<T>) => Partial<T>)): Row<T> {
    const row = require(id);
    const patch = typeof change === 'function' ? change(row) : change;
    write(id, { ...readDocument(`${path}/${id}`)?.fields, ...patch });
    return require(id);
  }

  /** Deletes a document with every collection below it, which `delete` would leave behind. */
  function deleteTree(id: string) {
    write(id, undefined);
    const below = listDocuments((parent) => parent.startsWith(`${path}/${id}/`));
    for (const document of below) writeDocument(document.path, undefined);
  }

  function write(id: string, fields: object | undefined) {
    if (!isId(id)) refuse('invalid-argument', 'Дугаар буруу байна.');
    writeDocument(`${path}/${id}`, fields && copyFields(fields));
  }

  return {
    get,
    require,
    all,
    where,
    find: (match: Match<T>): Row<T> | undefined => where(match)[0],
    set,
    add: (fields: T) => set(newId(), fields),
    update,
    /** Creates the document, or changes the fields named and keeps the others. */
    upsert: (id: string, fields: T) => (get(id) ? update(id, fields) : set(id, fields)),
    delete: (id: string) => write(id, undefined),
    deleteTree,
  };
}

/** Ids arrive in call arguments, so one must never reach into another collection. */
function isId(id: unknown): id is string {
  return typeof id === 'string' && id !== '' && !id.includes('/');
}
