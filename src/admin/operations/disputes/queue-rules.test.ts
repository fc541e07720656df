import { disputeRecord } from '@/admin/shared/dispute-record';
import { HOUR_MS } from '@/core/format/calendar';

import { countOverdue, queueOf, type DisputeTab } from './queue-rules';

const NOW = Date.UTC(2025, 2, 10);
const hoursAgo = (hours: number) => new Date(NOW - hours * HOUR_MS);

const DISPUTES = [
  disputeRecord.read('a', { createdAt: hoursAgo(47.99), reason: 'spilled', openerName: 'Бат' }),
  disputeRecord.read('b', { createdAt: hoursAgo(48), reason: 'quantity_mismatch' }),
  disputeRecord.read('c', { totalMnt: 12_345, scope: 'verification' }),
  disputeRecord.read('d', { createdAt: hoursAgo(48) }),
  disputeRecord.read('e', { createdAt: hoursAgo(-1) }),
];

const ids = (tab: DisputeTab, search: string) =>
  queueOf(DISPUTES, tab, search, NOW)
    .map(({ disputeId }) => disputeId)
    .join('');

test('the undated stand first while open and last once resolved; ties keep their order', () => {
  expect([ids('open', ''), ids('resolved', ' ')]).toEqual(['cbdae', 'eabdc']);
});

test('ages are whole hours, and 48 of them are overdue among the rows that match', () => {
  const queue = queueOf(DISPUTES, 'open', '', NOW);
  expect(queue.map(({ ageHours }) => ageHours)).toEqual([0, 48, 48, 47, 0]);
  expect(countOverdue(queue)).toBe(2);
  expect(countOverdue(queueOf(DISPUTES, 'open', 'бат', NOW))).toBe(0);
});

test.each<[DisputeTab, string, string]>([
  ['open', 'НЭЭЛТТЭЙ', 'cbdae'],
  ['resolved', 'нээлттэй', ''],
  ['open', '12,345', 'c'],
  ['open', '12345', 'c'],
  ['open', 'тушаалт', 'c'],
  ['open', 'тоо хэмжээ', 'b'],
  ['open', ' spill ', 'a'],
])('on the %s tab, "%s" finds "%s"', (tab, search, found) => {
  expect(ids(tab, search)).toBe(found);
});
