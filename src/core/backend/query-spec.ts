import {
  collection,
  collectionGroup,
  endAt,
  limit,
  orderBy,
  query,
  startAt,
  where,
  type OrderByDirection,
  type Query,
  type QueryConstraint,
  type WhereFilterOp,
} from 'firebase/firestore';

import { isDocumentId } from '@/core/outside-text';

import { db } from './firebase';

/** Path segments, such as `['users', uid, 'vehicles']`. An id that is not known yet may be absent. */
export type Path = readonly (string | null | undefined)[];

type Filter = readonly [field: string, operator: WhereFilterOp, value: unknown];

/** A query as plain data, so that it is its own key and needs no memoising. */
export interface QuerySpec {
  from: Path | { group: string };
  where?: readonly Filter[];
  orderBy?: readonly [field: string, direction: OrderByDirection];
  /** Inclusive bounds on the ordered field. */
  between?: readonly [first: unknown, last: unknown];
  limit?: number;
}

/** The joined path, or null when a segment is missing or would lead somewhere else. */
export function safePath(path: Path): string | null {
  return path.every(isDocumentId) ? path.join('/') : null;
}

function sourceOf({ from }: QuerySpec): Query | null {
  if ('group' in from) return collectionGroup(db, from.group);
  const path = safePath(from);
  return path === null ? null : collection(db, path);
}

/** Whether every id in the query's path and every filter value is known. */
export function isComplete(spec: QuerySpec): boolean {
  const hasSource = 'group' in spec.from || safePath(spec.from) !== null;
  return hasSource && !spec.where?.some(([, , value]) => value === undefined);
}

export function toQuery(spec: QuerySpec): Query | null {
  const source = isComplete(spec) ? sourceOf(spec) : null;
  if (!source) return null;
  const constraints: QueryConstraint[] = (spec.where ?? []).map((filter) => where(...filter));
  if (spec.orderBy) constraints.push(orderBy(...spec.orderBy));
  if (spec.between) constraints.push(startAt(spec.between[0]), endAt(spec.between[1]));
  if (spec.limit !== undefined) constraints.push(limit(spec.limit));
  return query(source, ...constraints);
}
