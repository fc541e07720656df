import { auditEntryRecord } from '@/admin/shared/audit-entry';
import { settlementBatchRecord } from '@/admin/shared/batch-record';
import { disputeRecord } from '@/admin/shared/dispute-record';
import { transactionRecord } from '@/domain/wallet/records';

import { failuresOn, rowsOn, type SourceLoad, type SourceLoads } from './activity-list';
import { auditRow, batchRow, disputeRow, payoutRow, txnRow } from './activity-rows';
import { entryMs, logTime } from './log-time';
import { loggedPayoutRecord } from './records';

const audit = (data: object) => auditRow(auditEntryRecord.read('a', data));
const txn = (data: object) => txnRow(transactionRecord.read('t', data));
const batch = (data: object) => batchRow(settlementBatchRecord.read('b', data));
const payout = (data: object) => payoutRow(loggedPayoutRecord.read('p', data));
const dispute = (data: object) => disputeRow(disputeRecord.read('d', data));

test.each([
  [
    audit({ action: 'kyc.approve', summary: ' ', adminName: ' ' }),
    { title: 'Бүртгэлийг баталлаа', detail: 'Гүйцэтгэсэн: Систем' },
  ],
  [
    audit({ action: 'kyc.approve', summary: ' Done ', adminName: 'Хулан', targetId: 'u1' }),
    { title: 'Done', detail: 'Гүйцэтгэсэн: Хулан  ·  u1' },
  ],
  [audit({ action: 'constructor', summary: 7 }), { title: 'constructor' }],
  [txn({ type: 'adjustment', amountMnt: -2000 }), { amount: '−₮ 2,000', detail: '' }],
  [txn({ type: 'payout', amountMnt: 3000 }), { amount: '−₮ 3,000' }],
  [txn({ type: 'commission', amountMnt: -300 }), { amount: '+₮ 300' }],
  [
    txn({ type: 'haul_credit', relatedEntity: 'order', relatedId: 'o1', walletUid: 'household' }),
    { title: 'haul_credit', detail: 'order · o1  ·  Данс: househ' },
  ],
  [
    batch({ status: 'partial', centerCount: 2 }),
    { title: 'Тооцооны багц · —', detail: 'Хэсэгчилсэн  ·  2 цэг  ·  0 ачаа' },
  ],
  [payout({ status: 'held', amountMnt: 900 }), { detail: 'held', amount: '₮ 900' }],
  [payout({ amountMnt: 900, netAmountMnt: 0 }), { amount: '₮ 0' }],
  [
    dispute({ status: 'open', centerName: 'Эко' }),
    { detail: 'Нээлттэй  ·  Цэг: Эко', amount: undefined },
  ],
  [dispute({ totalMnt: 0 }), { amount: '₮ 0' }],
])('row %#', (row, expected) => {
  expect(row).toMatchObject(expected);
});

test('a tab lists its rows newest first and notes only its own failures', () => {
  const load = (...rows: [key: string, ms: number][]): SourceLoad => ({
    rows: rows.map(([key, ms]) => ({ ...txn({}), key, ms })),
    failed: false,
  });
  const loads: SourceLoads = {
    txn: load(['tied txn', 5], ['timeless', 0]),
    audit: { ...load(['tied audit', 5]), failed: true },
    settle: load(['newest', 9], ['oldest', 1]),
    payout: { rows: [], failed: true },
    dispute: load(),
  };

  expect(rowsOn('all', loads).map(({ key }) => key)).toEqual([
    'newest',
    'tied audit',
    'tied txn',
    'oldest',
    'timeless',
  ]);
  expect(failuresOn('all', loads)).toEqual(['payout', 'audit']);
  expect(failuresOn('settle', loads)).toEqual([]);
});

test('a stored time is a timestamp or a number, and nothing else', () => {
  expect([{ seconds: 2 }, 1500, 'soon', null, NaN].map(entryMs)).toEqual([2000, 1500, 0, 0, 0]);
  expect(logTime(0)).toBe('—');
});

test.each([
  [-30, 'саяхан'],
  [3599, '59 мин өмнө'],
  [3600, '1 цаг өмнө'],
  [7 * 86_400 - 1, '6 өдөр өмнө'],
  [7 * 86_400, '3 сар 7, 09:05'],
])('a row of %i seconds ago reads "%s"', (seconds, text) => {
  const now = new Date(2026, 2, 14, 9, 5).getTime();
  expect(logTime(now - seconds * 1000, now)).toBe(text);
});
