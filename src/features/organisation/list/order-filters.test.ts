import { pickupOrderRecord, type PickupOrder } from '@/domain/orders/records';

import { orderFilters, splitOrders, type OrderChip } from './order-filters';

const filters = orderFilters(new Date(2025, 2, 1, 0, 30));

const chipsKeeping = (chips: readonly OrderChip[], order: PickupOrder) =>
  chips.filter(({ keeps }) => keeps(order)).map(({ label }) => label);

test.each([
  [['2025-03-02'], ['7 хоног']],
  [
    ['2025-02-01', '2025-03-01'],
    ['Өнөөдөр', '7 хоног'],
  ],
  [['2025-02-28'], ['Өчигдөр', '7 хоног']],
  [['2025-02-22'], ['7 хоног']],
  [['2025-02-21'], []],
  [[undefined], []],
  [[], []],
])('on 1 March, windows on %j pass %j', (days, chips) => {
  const order = pickupOrderRecord.read('id', { preferredWindows: days.map((date) => ({ date })) });
  expect(chipsKeeping(filters.active, order)).toEqual(['Бүгд', ...chips]);
});

test.each([
  ['completed', ['Дууссан']],
  ['cancelled_by_center', ['Цуцалсан']],
  ['expired', ['Хугацаа дууссан']],
  ['refunded', []],
])('a past order that is %s passes %j', (status, chips) => {
  const order = pickupOrderRecord.read('id', { status });
  expect(chipsKeeping(filters.past, order)).toEqual(['Бүгд', ...chips]);
});

test('hauls are in neither segment, and an unknown status counts as active', () => {
  const unknown = pickupOrderRecord.read('a', { status: 'on_hold' });
  const sold = pickupOrderRecord.read('b', { status: 'completed', orderKind: 'sell' });
  const hauls = ['open', 'completed'].map((status) =>
    pickupOrderRecord.read(status, { status, orderKind: 'haul' }),
  );
  expect(splitOrders([unknown, sold, ...hauls])).toEqual({ active: [unknown], past: [sold] });
});
