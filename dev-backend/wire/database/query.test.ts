/*
 * Checks reads against a small seeded store: which documents a query returns and in what order,
 * who may run it, and which index it reports as lacking. The helpers build clauses in wire form,
 * and `query` passes them through the real schema before `queryRead`, so parsing is tested along
 * with selection. Access and the index are judged without running the query.
 */
import * as v from 'valibot';

import type { Viewer } from '../../engine/access';
import { clearStore, idOf, writeDocument } from '../../engine/store';
import { encodeValue } from './codec';
import { documentRead, queryRead, structuredQuerySchema } from './query';

const filter = (fieldPath: string, op: string, value: unknown) => ({
  fieldFilter: { field: { fieldPath }, op, value: encodeValue(value) },
});
const all = (...filters: object[]) => ({ compositeFilter: { op: 'AND', filters } });
const by = (fieldPath: string, direction = 'ASCENDING') => [{ field: { fieldPath }, direction }];
/**
 * `before` puts the cursor just ahead of the documents that equal its value, so a start includes
 * them and an end leaves them out.
 */
const cursor = (value: unknown, before: boolean) => ({ values: [encodeValue(value)], before });

/**
 * The last segment of `path` becomes the collection and the rest the parent:
 * 'wallets/x/transactions' gives 'transactions' under 'wallets/x', and 'loads' gives an empty
 * parent.
 */
function query(path: string, clauses: object = {}, allDescendants = false) {
  const from = [{ collectionId: idOf(path), allDescendants }];
  const parent = path.split('/').slice(0, -1).join('/');
  return queryRead(parent, v.parse(structuredQuerySchema, { from, ...clauses }));
}

// The seed makes `kg` a number, a string or absent, and `paidAt` a date, null or absent, so that
// the cases can tell these apart. The ids are written out of order, so results in id order are not
// just the order of writing.
beforeEach(() => {
  clearStore();
  Object.entries({
    'loads/d': { kg: 10, paidAt: new Date(2000), area: { district: 'SBD' } },
    'loads/b': { kg: 2, paidAt: null, area: { district: 'BZD' } },
    'loads/a': { kg: 10, paidAt: new Date(1000) },
    'loads/e': { kg: '7' },
    'loads/c': {},
    'wallets/x/loads/f': { kg: 1 },
    'pickupOrders/mine': { requesterId: 'me' },
  }).forEach(([path, fields]) => writeDocument(path, fields));
});

// The expected string joins the one-letter ids in result order. Ordered by `kg`, 'bade' stands for
// 2, 10, 10, '7': numbers come before strings, the two tens fall back to the id, and c has no `kg`
// to sort by.
test.each<[string, object, string]>([
  ['comes in id order, without sub-collections', {}, 'abcde'],
  ['leaves out a document without the ordered field', { orderBy: by('kg') }, 'bade'],
  ['breaks ties by id in the same direction', { orderBy: by('kg', 'DESCENDING') }, 'edab'],
  ['limits after ordering', { orderBy: by('paidAt', 'DESCENDING'), limit: 2 }, 'da'],
  ['keeps a range to one kind of value', { where: filter('kg', 'GREATER_THAN', 2) }, 'ad'],
  ['compares dates', { where: filter('paidAt', 'LESS_THAN_OR_EQUAL', new Date(1000)) }, 'a'],
  ['matches any of a list', { where: filter('kg', 'IN', [2, '7', 99]) }, 'be'],
  ['reaches into maps', { where: filter('area.district', 'EQUAL', 'SBD') }, 'd'],
  [
    'tells null from missing',
    { where: { unaryFilter: { field: { fieldPath: 'paidAt' }, op: 'IS_NULL' } } },
    'b',
  ],
  [
    'needs every filter to hold',
    { where: all(filter('kg', 'EQUAL', 10), filter('paidAt', 'LESS_THAN', new Date(2000))) },
    'a',
  ],
  [
    'includes both ends',
    { orderBy: by('kg'), startAt: cursor(2, true), endAt: cursor(10, false) },
    'bad',
  ],
  ['starts after', { orderBy: by('kg'), startAt: cursor(2, false) }, 'ade'],
  ['ends before', { orderBy: by('kg'), endAt: cursor(10, true) }, 'b'],
])('a query %s', (_, clauses, ids) => {
  const found = query('loads', clauses).run();
  expect(found.map(({ path }) => idOf(path)).join('')).toBe(ids);
});

// Both matches have `kg` below 3, and without an order clause they come by full path, so 'loads/b'
// is first although its `kg` is greater.
test('a collection group spans every parent', () => {
  const found = query('loads', { where: filter('kg', 'LESS_THAN', 3) }, true).run();
  expect(found.map(({ path }) => path)).toEqual(['loads/b', 'wallets/x/loads/f']);
});

describe('access', () => {
  const me = { uid: 'me', type: 'org' };
  const staff = { uid: 'staff', admin: true };
  // The equality filter pins `requesterId`, so access can be judged from the query itself; the
  // seeded order plays no part.
  const myOrders = query('pickupOrders', { where: filter('requesterId', 'EQUAL', 'me') });

  // These reads are built while the tests are collected, before `beforeEach` seeds the store. That
  // works because `documentRead` looks its document up only when `isOpenTo` or `run` is called.
  test.each<[string, ReturnType<typeof query>, Viewer | undefined, boolean]>([
    ['the platform document, signed out', documentRead('public/landingStats'), undefined, true],
    ['a profile, signed out', documentRead('users/me'), undefined, false],
    ["another's wallet", query('wallets/x/transactions'), me, false],
    ["one's own order", documentRead('pickupOrders/mine'), me, true],
    ["another's order", documentRead('pickupOrders/mine'), { uid: 'other' }, false],
    ['an order that does not exist', documentRead('pickupOrders/none'), me, true],
    ["a query pinned to one's own orders", myOrders, me, true],
    ["a query that only happens to find one's own", query('pickupOrders'), me, false],
    ['a collection group', query('transactions', {}, true), me, false],
    ['a collection group, as staff', query('transactions', {}, true), staff, true],
    ["the server's own bookkeeping, even as staff", query('_identities'), staff, false],
  ])('%s', (_, read, viewer, open) => expect(read.isOpenTo(viewer)).toBe(open));
});

describe('the index of a query', () => {
  const mine = filter('requesterId', 'EQUAL', 'me');
  const handledHere = filter('centerId', 'EQUAL', 'me');
  // `IN` counts like equality for an index, so `status` stands among the equal fields here.
  const claimed = filter('status', 'IN', ['claimed', 'completed']);
  const claimedHere = all(claimed, filter('claimedByCenterId', 'EQUAL', 'me'));
  const newest = by('createdAt', 'DESCENDING');
  const since = { where: filter('createdAt', 'GREATER_THAN', 0), orderBy: by('createdAt') };

  // `missingIndex` is set when the read is built, so none of these queries has to run.
  test.each<[string, ReturnType<typeof query>]>([
    ['equal values alone', query('pickupOrders', { where: all(mine, claimedHere) })],
    ['a range alone', query('pickupOrders', since)],
    ['one filter and an order', query('pickupOrders', { where: mine, orderBy: newest })],
    [
      'two filters in any order',
      query('pickupOrders', { where: claimedHere, orderBy: by('claimedAt', 'DESCENDING') }),
    ],
    [
      'filters that two indexes share',
      query('verifications', { where: all(mine, handledHere), orderBy: newest }),
    ],
    ['a whole group', query('transactions', {}, true)],
    ['a range in a group', query('transactions', since, true)],
  ])('is there for %s', (_, { missingIndex }) => expect(missingIndex).toBeUndefined());

  // The expected text gives the equal fields first and then the order: `mine`, `claimed` and
  // `newest` yield `requesterId`, `status` and `createdAt` in that sequence.
  test.each([
    [
      'another direction',
      query('pickupOrders', { where: mine, orderBy: by('createdAt') }),
      'COLLECTION pickupOrders: requesterId ASCENDING, createdAt ASCENDING',
    ],
    [
      'one filter too many',
      query('pickupOrders', { where: all(mine, claimed), orderBy: newest }),
      'COLLECTION pickupOrders: requesterId ASCENDING, status ASCENDING, createdAt DESCENDING',
    ],
    [
      'a second order',
      query('pickupOrders', { orderBy: [...newest, ...by('kg')] }),
      'COLLECTION pickupOrders: createdAt DESCENDING, kg ASCENDING',
    ],
    [
      'a filter in a group',
      query('transactions', { where: filter('type', 'EQUAL', 'payout') }, true),
      'COLLECTION_GROUP transactions: type ASCENDING',
    ],
  ])('is named when %s lacks one', (_, { missingIndex }, missing) =>
    expect(missingIndex).toBe(missing),
  );
});
