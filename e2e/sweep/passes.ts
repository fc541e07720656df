import { control } from '../../dev-backend/control';
import { listDocuments, transact, type StoredDocument } from '../../dev-backend/engine/store';
import { isFields, type Fields } from '../../dev-backend/engine/values';

/** One state of the backend in which every route is opened. */
export interface Pass {
  name: string;
  language: 'mn' | 'en';
  /** What is done to each seeded document. */
  harm?: (document: StoredDocument) => void;
}

/** The fields that lead a read to a record, and tell what it is. The rest may be anything. */
const KEPT =
  /^(status|kycStatus|type|published|active|geohash|effectiveTo|suspendedAt|uid|\w+(Id|Uid))$/;

/** A query leaves out a record without the field that it orders by. */
const ORDERED_BY = /^(createdAt|claimedAt|startedAt|order|nameLower)$/;

function withoutOptionalFields(fields: Fields): Fields {
  return Object.fromEntries(
    Object.entries(fields).filter(([key]) => KEPT.test(key) || ORDERED_BY.test(key)),
  );
}

/** Lists and maps keep their shape, so that the screens meet the wrong values inside them too. */
function ofWrongType(value: unknown): unknown {
  if (Array.isArray(value)) return [...value.map(ofWrongType), null, 7];
  if (isFields(value)) return withWrongTypes(value);
  return typeof value === 'string' ? { text: value } : 'wrong';
}

function withWrongTypes(fields: Fields): Fields {
  return Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [
      key,
      KEPT.test(key) ? value : ofWrongType(value),
    ]),
  );
}

const isAccount = (path: string) => /^users\/[^/]+$/.test(path);

export const PASSES: Pass[] = [
  { name: 'in Mongolian', language: 'mn' },
  { name: 'in English', language: 'en' },
  {
    name: 'with empty collections',
    language: 'mn',
    harm({ path }) {
      if (!isAccount(path)) control.remove(path);
    },
  },
  {
    name: 'with optional fields missing',
    language: 'en',
    harm: ({ path, fields }) => control.put(path, withoutOptionalFields(fields)),
  },
  {
    name: 'with fields of the wrong type',
    language: 'mn',
    harm: ({ path, fields }) => control.put(path, withWrongTypes(fields)),
  },
  {
    name: 'with reads refused',
    language: 'mn',
    harm: ({ path }) => control.failRead(path.replace(/\/.*/, '')),
  },
];

/** What the gates read of an account: its profile, vehicles, plan and agreement. */
const STANDING = /^(users|subscriptions|contracts)\//;

/**
 * Damages either the documents that the gates read (`STANDING`) or all the others. These are
 * separate steps, since damage to the former closes the gates and would hide the screens behind
 * them.
 */
export function inflict({ harm }: Pass, part: 'standing' | 'records') {
  // Collections that begin with an underscore are the dev backend's own, such as the sign-ins.
  const documents = listDocuments((collection) => !collection.startsWith('_'));
  const struck = documents.filter(({ path }) => STANDING.test(path) === (part === 'standing'));
  if (harm) transact(() => struck.forEach(harm));
}
