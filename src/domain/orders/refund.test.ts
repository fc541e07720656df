import { pickupOrderRecord } from './records';
import { canRequestRefund } from './refund';

const PAID = { status: 'open', feeMnt: 5000, paidAt: new Date() };

test.each([
  [{}, true],
  [{ status: 'expired' }, true],
  [{ status: 'cancelled_by_center' }, true],
  [{ refundDeclineReason: 'Ачилт хийгдсэн' }, true],
  [{ status: 'claimed' }, false],
  [{ status: 'cancelled', refundState: 'owed' }, false],
  [{ refundState: 'requested' }, false],
  [{ refundState: 'refunded' }, false],
  [{ paidAt: null }, false],
  [{ feeMnt: 0 }, false],
])('a paid, open haul changed by %j can be refunded: %s', (change, allowed) => {
  expect(canRequestRefund(pickupOrderRecord.read('haul', { ...PAID, ...change }))).toBe(allowed);
});
