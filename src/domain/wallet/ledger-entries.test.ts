import { isDebit, transactionKind, transactionReference } from './ledger-entries';
import { transactionRecord } from './records';

test.each([
  [{ type: 'order_credit', orderId: 'abcdef123' }, false, 'Захиалгын төлбөр', 'Захиалга #abcdef'],
  [{ type: 'payout', payoutReportId: 'abcdef123' }, true, 'Банкны шилжүүлэг', 'Тайлан #abcdef'],
  [{ type: 'commission', amountMnt: 300 }, true, 'Шимтгэл', ''],
  [{ type: 'adjustment', amountMnt: -5000, reason: 'Алдаа' }, true, 'Тохируулга', 'Алдаа'],
  [{ type: 'adjustment', amountMnt: 5000, payoutReportId: 'r1' }, false, 'Тохируулга', ''],
  [{ type: 'haul_credit', amountMnt: -1 }, false, 'Гүйлгээ', ''],
  [{ type: 'constructor' }, false, 'Гүйлгээ', ''],
])('%j', (fields, debit, label, reference) => {
  const txn = transactionRecord.read('t1', fields);
  expect(isDebit(txn)).toBe(debit);
  expect(transactionKind(txn.type).label).toBe(label);
  expect(transactionReference(txn)).toBe(reference);
});
