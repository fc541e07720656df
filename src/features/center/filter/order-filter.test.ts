/*
 * Checks the filter, the search and the sheet's options against one small set of orders and
 * materials. The fixtures go through the same record readers as the domain's data, so fields left
 * out here take whatever the readers give them. Expected results are lists of order ids, in the
 * order of the fixture.
 */
import { materialRecord } from '@/domain/materials/records';
import { pickupOrderRecord } from '@/domain/orders/records';

import { filterSections } from './filter-sections';
import { matchesFilter, matchesSearch, NO_FILTER, type OrderFilter } from './order-filter';

const rows = (...ids: string[]) => ids.map((materialId) => ({ materialId, estimatedQty: 1 }));

/**
 * The keys become the order ids. "firm" names no organisation type, so it counts under "org" but
 * under neither "soh" nor "aan".
 */
const ORDERS = Object.entries({
  soh: {
    requesterType: 'org',
    requesterOrgType: 'soh',
    requesterName: 'Нарлаг өргөө',
    addressFormatted: 'Хан Уул, 3-р хороо',
    materials: rows('paper', 'glass'),
  },
  firm: {
    requesterType: 'org',
    requesterPhone: '99083344',
    addressFormatted: 'Сүхбаатар дүүрэг',
    materials: rows('glass'),
  },
  // Only the address text names a district for the filter.
  sell: { orderKind: 'sell', requesterType: 'regular', addressArea: { district: 'HUD' } },
  haul: { orderKind: 'haul', requesterType: 'regular', wasteCategory: 'Барилгын хог' },
}).map(([id, fields]) => pickupOrderRecord.read(id, fields));

/**
 * No order contains "metal", so the sheet must leave it out.
 */
const CATALOGUE = Object.entries({ glass: 'Шил', metal: 'Төмөр', paper: 'Цаас' }).map(
  ([id, name]) => materialRecord.read(id, { name }),
);
const matName = (id: string) => CATALOGUE.find(({ matId }) => matId === id)?.name ?? id;

// "soh" and "firm" state no order kind, yet both are expected under "sell".
test.each<[Partial<OrderFilter>, string[]]>([
  [{}, ['soh', 'firm', 'sell', 'haul']],
  [{ kind: 'sell' }, ['soh', 'firm', 'sell']],
  [{ kind: 'haul' }, ['haul']],
  [{ who: 'org' }, ['soh', 'firm']],
  [{ who: 'soh' }, ['soh']],
  [{ who: 'aan' }, []],
  [{ district: 'HUD' }, ['soh']],
  [{ material: 'glass' }, ['soh', 'firm']],
  [{ kind: 'sell', who: 'regular' }, ['sell']],
])('the filter %j keeps %j', (choices, kept) => {
  const filter = { ...NO_FILTER, ...choices };
  expect(ORDERS.filter((order) => matchesFilter(order, filter)).map((o) => o.orderId)).toEqual(
    kept,
  );
});

// Blanks alone keep every order, and the phone 99083344 is found by digits from its middle.
// "undefined" must find nothing, which holds because join writes a missing field as empty text.
test.each([
  ['  ', ['soh', 'firm', 'sell', 'haul']],
  [' НАРЛАГ ', ['soh']],
  ['0833', ['firm']],
  ['sel', ['sell']],
  ['барилг', ['haul']],
  ['шил', ['soh', 'firm']],
  ['цаас шил', ['soh']],
  ['undefined', []],
])('the search "%s" finds %j', (query, found) => {
  const matches = ORDERS.filter((order) => matchesSearch(order, query, matName));
  expect(matches.map((order) => order.orderId)).toEqual(found);
});

describe('the filter sheet', () => {
  // Flattens each option to a mark, its id and its count, as in "✓soh 1", so that one comparison
  // covers all three.
  const sheet = (filter: OrderFilter, orders = ORDERS) =>
    Object.fromEntries(
      filterSections(filter, orders, CATALOGUE).map(({ title, options }) => [
        title,
        options.map(({ id, count, selected }) => `${selected ? '✓' : ''}${id} ${count}`),
      ]),
    );

  test('offers what occurs, in the tables’ order, counted under the other sections’ choices', () => {
    // The single "soh" order lies in HUD, so SBD falls to 0 but is still offered, since "firm"
    // lies there.
    expect(sheet({ ...NO_FILTER, who: 'soh' })).toEqual({
      'Захиалгын төрөл': ['✓all 1', 'sell 1', 'haul 0'],
      Захиалагч: ['all 4', 'regular 2', '✓soh 1', 'aan 0', 'org 2'],
      Дүүрэг: ['✓all 1', 'SBD 0', 'HUD 1'],
      Материал: ['✓all 1', 'glass 1', 'paper 1'],
    });
  });

  test('leaves out districts and materials when no order has one', () => {
    // The slice keeps "sell" and "haul", which have neither materials nor a district in their
    // address text.
    expect(Object.keys(sheet(NO_FILTER, ORDERS.slice(2)))).toEqual([
      'Захиалгын төрөл',
      'Захиалагч',
    ]);
  });
});
