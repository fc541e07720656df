import { toCsv } from '@/admin/kit/format/csv';

import { PAYOUT_CSV } from './payout-csv';
import { inPayingOrder, payoutSearchTexts, warnedAccounts } from './payout-rules';
import { payoutRecord, payoutWarningRecord } from './records';

test('a later week comes first, and within a week the larger amount', () => {
  const payouts = [
    payoutRecord.read('older', { weekOf: '2025-03-03', amountMnt: 900 }),
    payoutRecord.read('small', { weekOf: '2025-03-10', amountMnt: 100 }),
    payoutRecord.read('large', { weekOf: '2025-03-10', amountMnt: 500 }),
  ];
  expect(inPayingOrder(payouts).map(({ reportId }) => reportId)).toEqual([
    'large',
    'small',
    'older',
  ]);
});

test('a payout is found by its bank and its amount in both forms, and not by a missing one', () => {
  const fields = { userType: 'org', bankName: 'khan', amountMnt: 12_500 };
  const texts = payoutSearchTexts(payoutRecord.read('a', fields)).filter(Boolean);
  expect(texts).toEqual(['Байгууллага', 'khan', 'Хаан банк', '12500', '₮ 12,500']);
});

test('the export leaves a missing amount empty, and raw keys raw', () => {
  const payout = payoutRecord.read('a', {
    weekOf: '2025-03-10',
    userName: '=Бат',
    userType: 'center',
    amountMnt: -500,

    bankName: 'other',
    accountHolderName: 'Бат, Б.',
    status: 'paid',
    bankTransactionRef: 'T1',
  });
  expect(toCsv(PAYOUT_CSV, [payout]).split('\n')[1]).toBe(
    `2025-03-10,'=Бат,center,'-500,,,other,,"Бат, Б.",,paid,T1`,
  );
});

test('the warning names six accounts at most', () => {
  const warnings = [...'ABCDEFG'].map((userName) =>
    payoutWarningRecord.read(userName, { userName, balanceMnt: 12_000 }),
  );
  expect(warnedAccounts(warnings.slice(0, 2))).toBe('A (₮ 12,000), B (₮ 12,000)');
  expect(warnedAccounts(warnings.slice(0, 6))).toMatch(/F \(₮ 12,000\)$/);
  expect(warnedAccounts(warnings)).toMatch(/F \(₮ 12,000\)…$/);
});
