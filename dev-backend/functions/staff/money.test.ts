/*
 * Walks disputes, payouts and weekly batches through the staff functions and reads the outcome
 * back from wallets, orders and notifications. The dispute tests share one seeded settlement,
 * which small helpers look up anew on each use because the calls under test change the state
 * around it. Most helpers return a function instead of acting at once, so that a step can be run
 * directly or handed to `expect` to be refused.
 */
import type { DisputeDecision } from '@/admin/operations/disputes/calls';

import { control } from '../../control';
import { payCheckout } from '../../engine/checkouts';
import { ago, mondayOf, now } from '../../engine/clock';
import { users } from '../../engine/users';
import { bookMoney, unbalancedWallets, walletOf } from '../../ledger';
import { seededOrderId, seededSettlementId } from '../../seed/orders/ids';
import { requireOrder } from '../orders/store';
import { settlementFunctions } from '../settlement/settlements';
import { disputes, requireSettlement } from '../settlement/store';
import { walletFunctions } from '../wallet';
import { batchFunctions, settlementBatches } from './batches';
import { disputeFunctions } from './disputes';
import { payoutFunctions } from './payouts';

const { call } = control;
const told = (uid: string, type: string) => control.list(`users/${uid}/notifications`, { type });

beforeEach(() => control.reset());
// Runs after each test, so a booking that leaves a wallet out of balance fails a test whose own
// checks pass.
afterEach(() => expect(unbalancedWallets()).toEqual([]));

describe('a dispute', () => {
  const verifId = seededSettlementId('org2Disputed');
  const orderId = seededOrderId('org2Disputed');
  const settlement = () => requireSettlement({ scope: 'verification', verifId });
  const weighed = (quantity: number) => settlement().items.map((line) => ({ ...line, quantity }));
  // The dispute is looked up when the returned function runs, after the reset. `decision` is
  // spread last, so a case overrides just the fields that it is about.
  const resolve = (decision: Partial<DisputeDecision>) => () =>
    call('admin', disputeFunctions.adminResolveDispute, {
      disputeId: disputes.find({ relatedId: verifId })?.id ?? '',
      outcome: 'split',
      resolutionNote: 'Дахин жинлэв',
      ...decision,
    });

  test('is decided once, and credits the seller only when the buying point has paid', () => {
    const before = walletOf('org2').balanceMnt;
    // Scales the total from 180 units to 200: 18,000 would become 20,000. It is computed before
    // the dispute is resolved, so the expected amount rests on the old total.
    const amountMnt = Math.round((settlement().totalMnt / 180) * 200);

    resolve({ adjustedItems: weighed(200) })();
    expect(resolve({ outcome: 'void' })).toThrow('шийдвэрлэгдсэн');
    expect(requireOrder(orderId).verificationTotalMnt).toBe(amountMnt);
    expect(told('center', 'verification_payment_due')).toMatchObject([{ payload: { amountMnt } }]);
    expect(told('org2', 'dispute_resolved')).toHaveLength(1);
    // The decision has changed the order's total and asked the buying point to pay, but no money
    // has reached the seller yet.
    expect(walletOf('org2').balanceMnt).toBe(before);

    // Payment of the charge is what credits the seller, with 95% of the new total: 19,000 out of
    // 20,000.
    payCheckout(settlement().chargeId ?? '');
    expect(walletOf('org2').balanceMnt).toBe(before + Math.round(amountMnt * 0.95));
  });

  // Each decision is a function because the table is built before any `beforeEach` has run, and
  // `weighed` needs the seeded settlement.
  test.each<[string, () => Partial<DisputeDecision>]>([
    ['тэмдэглэл', () => ({ outcome: 'void', resolutionNote: ' ' })],
    ['мөрүүд', () => ({ adjustedItems: [] })],
    ['мөрүүд', () => ({ adjustedItems: weighed(-1) })],
    ['Нийт дүн', () => ({ adjustedItems: weighed(0) })],
    ['хамааралгүй', () => ({ outcome: 'void', strikeUid: 'household' })],
  ])('stays open when refused with "%s"', (message, decision) => {
    expect(resolve(decision())).toThrow(message);
    expect(disputes.find({ relatedId: verifId })?.status).toBe('open');
  });

  test('can only be voided once its order has been weighed again, and leaves that order be', () => {
    // Weighs the order anew while the dispute about the earlier weighing is still open.
    call('center', settlementFunctions.generateVerificationQr, {
      orderId,
      items: [{ materialId: 'paper', quantity: 200 }],
      evidencePhotoUrls: ['evidence/center/again.jpg'],
    });

    // A refusal must leave the dispute open, or the `void` on the next line could not succeed.
    expect(resolve({ outcome: 'uphold_center' })).toThrow('дахин жинлэсэн');
    resolve({ outcome: 'void', strikeUid: 'center' })();
    expect(requireOrder(orderId).status).toBe('awaiting_verification');
    expect(users.require('center').disputeStrikeCount).toBe(1);
  });
});

describe('a payout', () => {
  const markPaid = (reportId: string) =>
    call('admin', payoutFunctions.adminMarkPayoutComplete, { reportId });
  const markFailed = (reportId: string) =>
    call('admin', payoutFunctions.adminMarkPayoutFailed, { reportId, reason: 'Данс хаагдсан' });

  // `returned` is the share of the balance that comes back. From 5,000, a paid payout leaves 0 and
  // adds 5,000 to the lifetime total; a failed one leaves 5,000 and adds nothing.
  test.each([
    ['paid', markPaid, 0],
    ['failed', markFailed, 1],
  ])('is marked %s once, which frees the wallet', (status, mark, returned) => {
    const { balanceMnt, lifetimePaidOutMnt } = walletOf('household');
    call('household', walletFunctions.requestPayout, {});
    // Read before marking, because marking clears it from the wallet.
    const reportId = walletOf('household').pendingPayoutReportId ?? '';

    mark(reportId);
    // Both marks are tried after either outcome, so a settled payout can neither be repeated nor
    // switched to the other result.
    for (const again of [markPaid, markFailed])
      expect(() => again(reportId)).toThrow('бүртгэгдсэн');

    expect(walletOf('household')).toMatchObject({
      balanceMnt: balanceMnt * returned,
      lifetimePaidOutMnt: lifetimePaidOutMnt + balanceMnt * (1 - returned),
      pendingPayoutAmountMnt: 0,
    });
    expect(walletOf('household').pendingPayoutReportId).toBeUndefined();
    expect(told('household', `payout_${status}`)).toMatchObject([{ payload: { reportId } }]);
  });
});

test('a week has one batch, which stays as it is once completed', () => {
  const weekOf = mondayOf(now());
  const generate = (week: string) => () =>
    call('admin', batchFunctions.adminGenerateSettlementBatch, { weekOf: week });
  const mark = (status: 'completed' | 'failed') => () =>
    call('admin', batchFunctions.adminMarkSettlementBatch, { id: weekOf, status });
  // Starts again from the `accounts` seed, so that the batch totals come from the bookings below.
  control.reset('accounts');
  // The gross is the credit plus both fees: 950 + 40 + 10 = 1000, of which 50 is commission.
  const sale = { amountMnt: 950, platformFeeMnt: 40, bylFeeMnt: 10, counterpartyName: 'Эко' };
  bookMoney('org', { ...sale, type: 'order_credit' });
  bookMoney('household', { ...sale, type: 'dropoff_credit' });
  // This sale from a week earlier and the adjustment after it must both stay out of the batch.
  bookMoney('household', { ...sale, type: 'dropoff_credit', createdAt: ago({ days: 7 }) });
  bookMoney('household', { type: 'adjustment', amountMnt: 1 });

  generate(weekOf)();
  // Two sales count: 2 × 1000 gross and 2 × 50 commission, from two different accounts.
  expect(settlementBatches.require(weekOf)).toMatchObject({
    ...{ status: 'pending', totalGrossMnt: 2000, totalCommissionMnt: 100 },
    ...{ centerCount: 1, loadCount: 2, producerCount: 2 },
  });
  expect(generate(weekOf)).toThrow('үүссэн');
  // A Tuesday and a text that is no date: a week is named by its Monday.
  for (const day of ['2025-03-11', 'soon']) expect(generate(day)).toThrow('даваа');

  // A failed batch can still be completed, but a completed one cannot become failed.
  mark('failed')();
  mark('completed')();
  expect(mark('failed')).toThrow('дууссан');
});
