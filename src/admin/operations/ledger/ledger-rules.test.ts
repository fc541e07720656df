import { toCsv } from '@/admin/kit/format/csv';
import { transactionRecord } from '@/domain/wallet/records';

import { createdWithin, rangeLabel } from './day-range';
import { asPercent, ledgerCsv, ledgerSearchTexts } from './ledger-rules';

const NAMES = new Map([['wallet-of-bat', '@Бат']]);

test.each([
  [
    { type: 'order_credit', amountMnt: 9500, bylFeeMnt: 100, dedupeKey: 'k', relatedId: 'r' },
    `—,Захиалга,Дахивар нөөцийн цэг,—,'+9500,100,k,`,
  ],
  [
    { type: 'dropoff_credit', counterpartyName: 'Эко', walletUid: 'wallet-of-bat', relatedId: 'r' },
    `—,Ачилт,Эко,'@Бат,'+0,, · r,wallet-of-bat`,
  ],
  [
    { type: 'payout', amountMnt: 700, walletUid: 'stranger', relatedEntity: 'report' },
    `—,Төлбөр,Платформ хэтэвч,strang,'-700,,report,stranger`,
  ],
  [
    { type: 'adjustment', amountMnt: -500.5, createdAt: new Date(2025, 2, 7, 9, 5) },
    `"3 сар 7, 09:05",Залруулга,Админ залруулга,—,'-500.5,,—,`,
  ],
  [{ type: 'haul_credit', amountMnt: 1, platformFeeMnt: 9 }, `—,haul_credit,Платформ,—,'+1,,—,`],
])('the export of %j', (fields, line) => {
  const columns = ledgerCsv(NAMES, (text) => text);
  expect(toCsv(columns, [transactionRecord.read('tx', fields)])).toBe(
    `Огноо,Төрөл,Эх,Хүлээн авагч,Дүн,Шимтгэл,Холбоос,ХэтэвчUID\n${line}`,
  );
});

test('an entry is searched by its ids, amount and reason, and not by its source', () => {
  const entry = transactionRecord.read('tx', {
    type: 'adjustment',
    amountMnt: -500,
    walletUid: 'w',
    counterpartyName: 'Эко',
    orderId: 'o',
    payoutReportId: 'p',
    reason: 'Давхар',
  });
  expect(ledgerSearchTexts(entry)).toEqual(['Залруулга -500 500 w tx o p Давхар']);
});

test('a range covers the whole of its last day', () => {
  const range = { from: '2025-02-22', to: '2025-02-28' };
  expect(createdWithin(range)).toEqual([
    ['createdAt', '>=', new Date(2025, 1, 22)],
    ['createdAt', '<', new Date(2025, 2, 1)],
  ]);
  expect(rangeLabel(range)).toBe('2 сар 22 — 2 сар 28');
  expect(rangeLabel({ ...range, to: range.from })).toBe('2 сар 22');
});

test('a rate shows as a percent without trailing zeros', () => {
  expect([0.04, 0.045, 0.07, 0.1].map(asPercent)).toEqual(['4%', '4.5%', '7%', '10%']);
});
