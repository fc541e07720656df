/*
 * Pins the batch rules down with fixed local dates and made-up records, so no clock or server is
 * involved. Batches are built through the record reader, as the rules expect them. The cases lean
 * on edges: the last minute of a Sunday, impossible dates, an empty list and a status outside the
 * table.
 */
import { settlementBatchRecord } from '@/admin/shared/batch-record';
import { dayKey, startOfWeek } from '@/core/format/calendar';

import { batchLook, batchSearchTexts, closingDay, headlineBatch } from './batch-rules';

/**
 * Ids follow position, so `batchesOf('failed', 'pending')` gives b0 and b1, with b0 standing for
 * the newest.
 */
const batchesOf = (...statuses: string[]) =>
  statuses.map((status, index) => settlementBatchRecord.read(`b${index}`, { status }));

test.each([
  [new Date(2025, 2, 16, 23, 59), '2025-03-10'],
  [new Date(2025, 2, 17), '2025-03-17'],
])('the week of %s begins on %s', (today, monday) => {
  expect(dayKey(startOfWeek(today))).toBe(monday);
});

// February 31 must not roll over into March and yield a closing day.
test.each([
  ['2024-12-30', new Date(2025, 0, 6)],
  // Mongolia's last summer time ended in this week.
  ['2016-09-19', new Date(2016, 8, 26)],
  ['2025-02-31', undefined],
  ['', undefined],
])('the week of "%s" closes on %s', (week, day) => {
  expect(closingDay(week)).toEqual(day);
});

test('the headline is the latest open batch, else the latest', () => {
  expect(headlineBatch(batchesOf('failed', 'pending', 'pending'))?.batchId).toBe('b1');
  expect(headlineBatch(batchesOf('failed', 'completed'))?.batchId).toBe('b0');
  expect(headlineBatch([])).toBeUndefined();
});

test('an unknown status shows as its key, and its amount as pending', () => {
  expect(batchLook('held')).toEqual({ label: 'held', tone: 'neutral', word: 'хүлээгдэж' });
});

test('every figure but the number of citizens is searched', () => {
  // The 66 must be missing from the text, while a count of 0 must still appear.
  const batch = settlementBatchRecord.read('b', {
    weekOf: '2025-03-10',
    status: 'partial',
    totalGrossMnt: 9000,
    totalCommissionMnt: 450,
    centerCount: 0,
    loadCount: 7,
    producerCount: 66,
  });
  expect(batchSearchTexts(batch)).toEqual(['2025-03-10 b Хэсэгчилсэн 9000 450 0 7']);
});
