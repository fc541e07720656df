import { pickupOrderRecord } from '@/domain/orders/records';

import { isFinished, nextStep, showsClaimingCenter } from './order-stage';

const order = (status: string, fields = {}) => pickupOrderRecord.read('id', { status, ...fields });

test.each([
  ['open', false, false],
  ['claimed', true, false],
  ['completed', true, true],
  ['expired', false, true],
  ['cancelled', false, true],
  ['cancelled_by_center', true, false],
])('%s: names its buying point %s, takes feedback %s', (status, named, finished) => {
  expect([showsClaimingCenter(order(status)), isFinished(order(status))]).toEqual([
    named,
    finished,
  ]);
});

test.each(['pending_payment', 'refund_pending', 'refunded'])(
  '%s names a buying point only when one claimed the order',
  (status) => {
    expect(showsClaimingCenter(order(status))).toBe(false);
    expect(showsClaimingCenter(order(status, { claimedByCenterName: 'Эко' }))).toBe(true);
  },
);

test.each([
  ['open', null, 'cancel'],
  ['claimed', 'pending', 'cancel'],
  ['awaiting_verification', null, null],
  ['awaiting_verification', 'pending', 'scan'],
  ['awaiting_verification', 'locked', 'review'],
  ['awaiting_verification', 'awaiting_center_payment', null],
  ['cancelled_by_center', 'locked', null],
])('%s with a settlement that is %s leads to %s', (status, settled, step) => {
  expect(nextStep(order(status), settled ? { status: settled } : null)).toBe(step);
});
