import { disputeRecord } from '@/admin/shared/dispute-record';
import { HOUR_MS } from '@/core/format/calendar';

import { countOverdue, disputeSearchTexts, QUEUE_ORDER, withAges } from './queue-rules';

const NOW = Date.UTC(2025, 2, 10);

const DISPUTES = Object.entries({ a: 47.99, b: 48, c: undefined, d: 48, e: -1 }).map(
  ([id, hours]) => disputeRecord.read(id, { createdAt: hours && new Date(NOW - hours * HOUR_MS) }),
);

test.each([
  ['open', 'cbdae'],
  ['resolved', 'eabdc'],
] as const)(
  'on the %s tab the undated count as oldest, and ties keep their order',
  (tab, order) => {
    const sorted = [...DISPUTES].sort(QUEUE_ORDER[tab]);
    expect(sorted.map(({ disputeId }) => disputeId).join('')).toBe(order);
  },
);

test('ages are whole hours, never negative, and overdue from 48 on', () => {
  const queue = withAges(DISPUTES, NOW);
  expect(queue.map(({ ageHours }) => ageHours)).toEqual([47, 48, 0, 48, 0]);
  expect(countOverdue(queue)).toBe(2);
});

test('a dispute is found by its labels, and by its amount both plain and as shown', () => {
  const fields = { status: 'open', scope: 'verification', reason: 'quantity_mismatch' };
  expect(disputeSearchTexts(disputeRecord.read('a', { ...fields, totalMnt: 12_345 }))).toEqual(
    expect.arrayContaining(['Нээлттэй', 'Тушаалт', 'Тоо хэмжээ зөрсөн', 12_345, '₮ 12,345']),
  );
});
