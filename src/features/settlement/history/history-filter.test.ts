import type { HistoryRow } from '@/domain/settlement/history';

import {
  filterHistory,
  isFiltering,
  NO_HISTORY_FILTER,
  type HistoryFilter,
} from './history-filter';

const item = (materialName: string) => ({
  materialId: materialName,
  materialName,
  unit: 'kg',
  quantity: 1,
  variantLabel: undefined,
  rateSnapshotMnt: 1,
  lineTotalMnt: 1,
});

const row = (status: string, more?: Partial<HistoryRow>): HistoryRow => ({
  id: status,
  status,
  kind: 'pickup',
  direction: 'given',
  createdAt: new Date(2024, 2, 1, 0, 30).getTime(),
  counterpartName: 'Сарнай',
  itemsSummary: 'Шил – 1 кг +1',
  items: [item('Шил')],
  totalMnt: 1,
  ...more,
});

const ROWS = [
  row('completed', { items: [item('Шил'), item('Хөнгөн цагаан')] }),
  row('auto_credited', { kind: 'dropoff', counterpartPhone: '99112233' }),
  row('locked', { createdAt: new Date(2024, 1, 29, 23, 30).getTime() }),
  row('awaiting_center_payment', { kind: 'dropoff', counterpartName: 'Тэмүүлэн' }),
  row('disputed'),
  row('unheard_of'),
];

test.each<[Partial<HistoryFilter>, string[]]>([
  [{ group: 'done' }, ['completed', 'auto_credited']],
  [{ group: 'waiting' }, ['locked', 'awaiting_center_payment']],
  [{ group: 'failed' }, ['disputed', 'unheard_of']],
  [{ group: 'done', kind: 'dropoff' }, ['auto_credited']],
  [{ month: '2024-02' }, ['locked']],
  [{ search: ' ЦАГААН ' }, ['completed']],
  [{ search: '1122' }, ['auto_credited']],
  [{ search: 'тэмүү' }, ['awaiting_center_payment']],
])('%j passes %j', (change, ids) => {
  const filter = { ...NO_HISTORY_FILTER, ...change };
  expect(filterHistory(ROWS, filter).map(({ id }) => id)).toEqual(ids);
  expect(isFiltering(filter)).toBe(true);
});

test('a blank search is no filter', () => {
  const filter = { ...NO_HISTORY_FILTER, search: '  ' };
  expect(filterHistory(ROWS, filter)).toEqual(ROWS);
  expect(isFiltering(filter)).toBe(false);
});
