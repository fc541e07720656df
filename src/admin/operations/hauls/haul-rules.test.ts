import { HAUL_TABS, IS_IN_TAB, offersDecline, offersRefund, type HaulState } from './haul-rules';

test.each<[Partial<HaulState>, string, string]>([
  [{ status: 'refund_pending', refundState: 'requested' }, 'refund', 'refund decline'],
  [{ status: 'refund_pending' }, 'refund', 'refund'],
  [{ status: 'open', refundState: 'requested' }, 'refund', 'refund decline'],
  [{ status: 'cancelled', refundState: 'owed', paidAt: undefined }, 'refund', 'refund'],
  [{ status: 'completed', refundState: 'requested' }, 'refund done', ''],
  [{ status: 'open' }, 'active', 'refund'],
  [{ status: 'claimed' }, 'active', 'refund'],
  [{ status: 'expired' }, 'closed', 'refund'],
  [{ status: 'cancelled' }, 'closed', 'refund'],
  [{ status: 'cancelled', paidAt: undefined }, 'closed', ''],
  [{ status: 'cancelled', refundState: 'refunded' }, 'closed', ''],
  [{ status: 'pending_payment', paidAt: undefined }, 'closed', ''],
  [{ status: 'refunded' }, 'closed', ''],
])('a haul with %o is under "%s" and offers "%s"', (state, tabs, offers) => {
  const haul = { status: '', refundState: undefined, paidAt: new Date(), feeMnt: 9000, ...state };
  const under = HAUL_TABS.map(({ value }) => value).filter((tab) => IS_IN_TAB[tab](haul));
  const offered = [offersRefund(haul) && 'refund', offersDecline(haul) && 'decline'];

  expect(under.join(' ')).toBe(tabs);
  expect(offered.filter(Boolean).join(' ')).toBe(offers);
});
