import { summariseItems, toHistoryRows } from './history';
import { settlementRecord } from './records';

const { read } = settlementRecord;

test.each([
  [[], '—'],
  [[{ quantity: 1234.5, unit: 'kg' }], 'Шил – 1,234.5 кг'],
  [[{ quantity: 12.346, unit: 'kg' }, {}, {}], 'Шил – 12.35 кг +2'],
  [[{ quantity: 3, unit: 'piece' }], 'Шил – 3 ш'],
  [[{ quantity: 2, unit: 'tn' }], 'Шил – 2 тн'],
  [[{ quantity: 2, unit: 'm3' }], 'Шил – 2 м³'],
])('the lines %j read "%s"', (lines, summary) => {
  const { items } = read('id', { items: lines.map((line) => ({ materialName: 'Шил', ...line })) });
  expect(summariseItems(items)).toBe(summary);
});

const SOURCES = {
  pickups: [
    read('undated', { orderId: 'gone', scannedAt: new Date(1) }),
    read('pickup', {
      orderId: 'o1',
      producerName: 'Сарнай',
      producerPhone: '99112233',
      createdAt: new Date(10),
      scannedAt: new Date(11),
      autoCreditedAt: new Date(12),
    }),
  ],
  walkIns: [read('walk-in', { createdAt: new Date(20) })],
  orders: [{ orderId: 'o1', claimedByCenterName: 'Ногоон эргэлт' }],
};

test('a producer sees both kinds newest first, with the names that its orders know', () => {
  expect(toHistoryRows({ ...SOURCES, isCenter: false })).toMatchObject([
    {
      id: 'walk-in',
      kind: 'dropoff',
      counterpartName: 'Дахивар нөөцийн цэг',
      settledAt: undefined,
    },
    {
      id: 'pickup',
      direction: 'received',
      counterpartName: 'Ногоон эргэлт',
      counterpartPhone: undefined,
      settledAt: 12,
    },
    { id: 'undated', createdAt: 0, counterpartName: 'Дахивар нөөцийн цэг', settledAt: 1 },
  ]);
});

test('a buying point sees the producers, and a limit counts both kinds together', () => {
  expect(toHistoryRows({ ...SOURCES, isCenter: true }, 2)).toMatchObject([
    { direction: 'given', counterpartName: 'Тушаагч' },
    { counterpartName: 'Сарнай', counterpartPhone: '99112233' },
  ]);
});
