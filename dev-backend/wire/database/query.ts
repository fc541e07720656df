/*
 * Turns a wire query or a document path into a `Read`, which tells who may run it, names a lacking
 * index and fetches the documents. The schema flattens the filters into one list joined by AND,
 * and that list feeds the access rules, the index check and the selection. Access and documents
 * are worked out at each call, so a `Read` can be kept and run again on the current store, while
 * the index is settled when it is built.
 */
import * as v from 'valibot';

import { allows, allowsGroupRead, type Viewer } from '../../engine/access';
import { idOf, listDocuments, readDocument, type StoredDocument } from '../../engine/store';
import { isFields, type Fields } from '../../engine/values';
import { reportDefect } from '../journal';
import { valueSchema, valuesSchema } from './codec';
import { missingIndex } from './indexes';
import { compareValues, kindOf } from './ordering';

const ID_FIELD = '__name__';

export const NO_ACCESS = {
  code: 'permission-denied',
  message: 'Missing or insufficient permissions.',
} as const;

/**
 * Values of different kinds satisfy no operator, so '7' is neither above nor below 2 in a filter,
 * though a sort does rank it.
 */
const ranged = (accepts: (order: number) => boolean) => (value: unknown, bound: unknown) =>
  kindOf(value) === kindOf(bound) && accepts(compareValues(value, bound));

const equals = ranged((order) => order === 0);

const OPERATORS = {
  EQUAL: equals,
  IN: (value: unknown, list: unknown) =>
    Array.isArray(list) && list.some((item) => equals(value, item)),
  LESS_THAN: ranged((order) => order < 0),
  LESS_THAN_OR_EQUAL: ranged((order) => order <= 0),
  GREATER_THAN: ranged((order) => order > 0),
  GREATER_THAN_OR_EQUAL: ranged((order) => order >= 0),
};

type Filter = { field: string; op: keyof typeof OPERATORS; value: unknown };

const field = v.pipe(
  v.object({ fieldPath: v.string() }),
  v.transform(({ fieldPath }) => fieldPath),
);

const op = v.custom<Filter['op']>((name) => Object.hasOwn(OPERATORS, String(name)));

/**
 * Lazy because a composite filter contains filters of its own. Each branch yields a list, so a
 * nested AND flattens: [[a], [b, c]] becomes [a, b, c]. IS_NULL becomes equality with null, which
 * an absent field does not match because undefined is of another kind.
 */
const filtersSchema: v.GenericSchema<unknown, Filter[]> = v.lazy(() =>
  v.union([
    v.pipe(
      v.object({ fieldFilter: v.object({ field, op, value: valueSchema }) }),
      v.transform(({ fieldFilter }) => [fieldFilter]),
    ),
    v.pipe(
      v.object({ unaryFilter: v.object({ field, op: v.literal('IS_NULL') }) }),
      v.transform(({ unaryFilter }): Filter[] => [{ ...unaryFilter, op: 'EQUAL', value: null }]),
    ),
    v.pipe(
      v.object({
        compositeFilter: v.object({ op: v.literal('AND'), filters: v.array(filtersSchema) }),
      }),
      v.transform(({ compositeFilter }) => compositeFilter.filters.flat()),
    ),
  ]),
);

const cursor = v.optional(v.object({ values: valuesSchema, before: v.optional(v.boolean()) }));

export const structuredQuerySchema = v.object({
  from: v.tuple([v.object({ collectionId: v.string(), allDescendants: v.optional(v.boolean()) })]),
  where: v.optional(filtersSchema),
  orderBy: v.optional(v.array(v.object({ field, direction: v.optional(v.string()) })), []),
  startAt: cursor,
  endAt: cursor,
  limit: v.optional(v.number()),
});

type StructuredQuery = v.InferOutput<typeof structuredQuerySchema>;

/** One document or one query, as the listen and count requests share it. */
export interface Read {
  /** The document's path, the collection's path, or the name of the collection group. */
  path: string;
  isOpenTo(viewer: Viewer | undefined): boolean;
  /** Names the index that a query needs and `firestore.indexes.json` lacks. */
  missingIndex?: string;
  run(): StoredDocument[];
}

/** Why the database turns a read down, if it does. */
export function refusalOf(read: Read, viewer: Viewer | undefined) {
  // Access comes first, so a viewer without it learns nothing of the index and no defect is
  // reported.
  if (!read.isOpenTo(viewer)) return NO_ACCESS;
  if (!read.missingIndex) return undefined;
  const message = `The query requires an index. Add to firestore.indexes.json: ${read.missingIndex}`;
  reportDefect(message);
  return { code: 'failed-precondition', message } as const;
}

export function documentRead(path: string): Read {
  return {
    path,
    // Reads the document at each call, so the answer follows its current fields; for a document
    // that does not exist, the rules get undefined `fields`.
    isOpenTo: (viewer) =>
      allows('read', { viewer, path: path.split('/'), fields: readDocument(path)?.fields }),
    run: () => [readDocument(path)].filter((document) => document !== undefined),
  };
}

export function queryRead(parent: string, query: StructuredQuery): Read {
  const [{ collectionId, allDescendants = false }] = query.from;
  const path = parent ? `${parent}/${collectionId}` : collectionId;
  // A group goes by the last segment alone, so 'loads' takes in both 'loads' and
  // 'wallets/x/loads'.
  const inScope = (at: string) => (allDescendants ? idOf(at) === collectionId : at === path);
  return {
    path,
    isOpenTo: (viewer) =>
      allDescendants
        ? allowsGroupRead(viewer, collectionId)
        : allows('read', { viewer, path: path.split('/'), fields: pinnedFields(query) }),
    missingIndex: missingIndex({ collectionId, allDescendants, ...indexedFields(query) }),
    run: () => select(listDocuments(inScope), query),
  };
}

/** Rules are not filters: a query is judged by what it could return, not by what it does. */
function pinnedFields({ where = [] }: StructuredQuery): Fields {
  // `IN` and ranges are left out since they do not fix a field to one value. With `requesterId`
  // EQUAL 'me', the rules see { requesterId: 'me' }, as if that were the document.
  const pinned = where.filter((filter) => filter.op === 'EQUAL');
  return Object.fromEntries(pinned.map((filter) => [filter.field, filter.value]));
}

function indexedFields({ where = [], orderBy }: StructuredQuery) {
  const equal = where.filter(({ op }) => op === 'EQUAL' || op === 'IN').map(({ field }) => field);
  const order = orderBy
    .filter(({ field }) => field !== ID_FIELD && !equal.includes(field))
    .map(({ field, direction = 'ASCENDING' }) => ({ fieldPath: field, order: direction }));
  return { equal, order };
}

/**
 * 'area.district' walks from `area` to `district`. A step into something that is not a map gives
 * undefined, and `select` drops documents whose sort key contains that.
 */
function valueAt(document: StoredDocument, fieldPath: string): unknown {
  if (fieldPath === ID_FIELD) return document.path;
  return fieldPath
    .split('.')
    .reduce<unknown>((value, key) => (isFields(value) ? value[key] : undefined), document.fields);
}

function select(documents: StoredDocument[], query: StructuredQuery): StoredDocument[] {
  // The id closes the sort key in the direction of the last order clause, which settles ties: with
  // `kg` descending, d comes before a when both have 10. Without an order clause it sorts
  // ascending.
  const { where = [], startAt, endAt, limit } = query;
  const order = [...query.orderBy, { field: ID_FIELD, direction: query.orderBy.at(-1)?.direction }];

  /** Compares sort keys as far as the second one goes, since a cursor may give only the first few. */
  const compare = (key: unknown[], other: unknown[]) =>
    other
      .map((value, index) => {
        const sign = order[index]?.direction === 'DESCENDING' ? -1 : 1;
        return sign * compareValues(key[index], value);
      })
      .find(Boolean) ?? 0;

  // A key equal to the cursor counts as past only with `before`. A start keeps what is past and an
  // end drops it, so the same test serves both.
  const isPast = (key: unknown[], { values, before }: NonNullable<typeof startAt>) =>
    before ? compare(key, values) >= 0 : compare(key, values) > 0;

  // The limit is taken after the sort, so it cuts the ordered result; an undefined limit keeps
  // everything.
  return documents
    .filter((document) =>
      where.every((filter) => OPERATORS[filter.op](valueAt(document, filter.field), filter.value)),
    )
    .map((document) => ({ document, key: order.map((by) => valueAt(document, by.field)) }))
    .filter(({ key }) => !key.includes(undefined))
    .filter(({ key }) => (!startAt || isPast(key, startAt)) && !(endAt && isPast(key, endAt)))
    .sort((a, b) => compare(a.key, b.key))
    .slice(0, limit)
    .map(({ document }) => document);
}
