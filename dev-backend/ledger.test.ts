import { sumBy } from '@/core/format/numbers';

import { payCheckout } from './engine/checkouts';
import { collection } from './engine/collection';
import { callerFor } from './engine/handlers';
import { clearStore, transact } from './engine/store';
import { users } from './engine/users';
import { activePlanOf } from './functions/membership-rules';
import { paymentFunctions } from './functions/payments';
import { productOrders, products, shopFunctions } from './functions/shop';
import { subscriptionFunctions } from './functions/subscriptions';
import { walletFunctions } from './functions/wallet';
import { commissions, transactionsOf, unbalancedWallets, walletOf, wallets } from './ledger';
import { seed } from './seed';
import { ACCOUNTS } from './seed/accounts';

const returnUrl = 'velmora://payment/return';
const { uid } = ACCOUNTS.household;
const household = callerFor(uid);

const pay = (checkoutUrl = '') => payCheckout(checkoutUrl.split('/').at(-1) ?? '');

const orderCups = (qty: number, pointsToRedeem: number) =>
  transact(() =>
    shopFunctions.createProductOrder(
      { items: [{ productId: 'cup', qty }], pointsToRedeem, returnUrl },
      household,
    ),
  );

beforeEach(() => {
  clearStore();
  seed();
});

test('every seeded balance is the sum of its ledger', () => {
  expect(unbalancedWallets()).toEqual([]);
  for (const { id, pointsBalance } of wallets.all()) {
    const entries = collection<{ points: number }>(`wallets/${id}/pointsLedger`).all();
    expect({ id, pointsBalance }).toEqual({
      id,
      pointsBalance: sumBy(entries, ({ points }) => points),
    });
  }
});

test('the commissions are the fees that the ledgers kept', () => {
  const transactions = wallets.all().flatMap(({ id }) => transactionsOf(id).all());
  const keptMnt = sumBy(transactions, (txn) => (txn.platformFeeMnt ?? 0) + (txn.bylFeeMnt ?? 0));

  expect(keptMnt).toBeGreaterThan(0);
  expect(sumBy(commissions.all(), ({ platformFee, bylFee }) => platformFee + bylFee)).toBe(keptMnt);
});

test('a payout takes the whole balance, once', () => {
  const { balanceMnt } = walletOf(uid);
  walletFunctions.requestPayout({}, household);

  expect(walletOf(uid)).toMatchObject({ balanceMnt: 0, pendingPayoutAmountMnt: balanceMnt });
  expect(() => walletFunctions.requestPayout({}, household)).toThrow('Өмнөх шилжүүлэг');
});

test('an unpaid order holds points and stock; cancelling returns them and closes its page', () => {
  const held = () => [walletOf(uid).pointsBalance, products.require('cup').stock ?? 0] as const;
  const [points, stock] = held();
  const { orderId, checkoutUrl } = orderCups(2, 1000);
  expect(productOrders.require(orderId).totalMnt).toBe(55_000);
  expect(held()).toEqual([points - 1000, stock - 2]);

  shopFunctions.cancelProductOrder({ orderId }, household);
  expect(held()).toEqual([points, stock]);
  expect(() => pay(checkoutUrl)).toThrow('төлбөр хүлээгээгүй');
  expect(() => orderCups(stock + 1, 0)).toThrow('нөөц');
  expect(() => orderCups(1, points + 1)).toThrow('оноо');
  expect(held()).toEqual([points, stock]);
});

test('a payment is confirmed once the page was paid, and only to its payer', () => {
  const { orderId: id, checkoutUrl } = orderCups(1, 0);
  const confirm = (caller = household) =>
    paymentFunctions.confirmPendingPayment({ kind: 'order', id }, caller).paid;

  expect(confirm()).toBe(false);
  pay(checkoutUrl);
  expect(confirm()).toBe(true);
  expect(() => confirm(callerFor(ACCOUNTS.org.uid))).toThrow('олдсонгүй');
});

test('a paid plan revives a lapsed account, and a renewal adds to what was left', () => {
  const lapsed = ACCOUNTS.orgLapsed.uid;
  const buyMonth = () => {
    const request = { plan: '1m', returnTo: '/', returnUrl } as const;
    pay(subscriptionFunctions.initiateSubscriptionPayment(request, callerFor(lapsed)).checkoutUrl);
    return Number(activePlanOf(users.require(lapsed))?.expiresAt);
  };

  expect(activePlanOf(users.require(lapsed))).toBeUndefined();
  const firstEnd = buyMonth();
  expect(users.require(lapsed).status).toBe('active');
  expect(buyMonth() - firstEnd).toBeGreaterThanOrEqual(28 * 86_400_000);
});
