import type { control } from '../dev-backend/control';
import { checkouts, payCheckout } from '../dev-backend/engine/checkouts';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { addToCart, BAGS } from './support/shop';
import { expect, test } from './support/test';

interface Purchase {
  what: string;
  /** Brings the app to the form, ready to be paid. */
  open: (app: App) => Promise<void>;
  /** Opens the form again from where it is left to, if it keeps what was chosen. */
  reopen?: RegExp | string;
  /** Asks for something else than was paid for. */
  change?: (app: App) => Promise<void>;
  pay: RegExp;
  starts: string;
  confirms: string;
  /** The form can be left while its payment is being started. */
  leavable?: true;
  /** The list in which a new record would take the form's place. */
  list?: string;
  success: string;
}

const SUBSCRIPTION = '/profile/subscription';
const NOT_CONFIRMED = /^Төлбөр хараахан баталгаажаагүй байна\./;

const PLAN = {
  change: (app: App) => app.role('radio', /^12 сар/).click(),
  pay: /^byl-ээр төлөх/,
  starts: 'initiateSubscriptionPayment',
  confirms: 'getCheckoutStatus',
};

const PURCHASES: Purchase[] = [
  {
    ...PLAN,
    what: 'a plan',
    async open(app) {
      await app.signIn('org', SUBSCRIPTION);
      await app.press('Сунгах');
    },
    reopen: 'Сунгах',
    success: '3 сар багц идэвхжлээ.',
  },
  {
    ...PLAN,
    what: "a household's plan",
    async open(app) {
      await app.signIn('householdNoPlan', SUBSCRIPTION);
      await app.press('Багц авах');
    },
    success: 'Багц идэвхжлээ',
  },
  {
    what: 'a haul',
    async open(app) {
      await app.signIn('household', '/user/haul');
      await app.press('Хог хаягдлын төрөл: Төрөл сонгох…');
      await app.press('Ахуйн хог');
      await app.field('Хэмжээ').fill('40');
    },
    change: (app) => app.field('Хэмжээ').fill('41'),
    pay: /Төлбөр төлөх$/,
    starts: 'createHaulOrder',
    confirms: 'confirmPendingPayment',
    success: 'Хог ачуулах хүсэлт үүслээ',
  },
  {
    what: 'a cart',
    async open(app) {
      await app.signIn('household', '/user/shop');
      await addToCart(app, BAGS);
      await app.press(/^Сагс — /);
    },
    reopen: /^Сагс — /,
    change: (app) => app.press('Нэмэх'),
    pay: /^Төлөх · /,
    starts: 'createProductOrder',
    leavable: true,
    confirms: 'confirmPendingPayment',
    success: 'Захиалга баталгаажлаа',
  },
  {
    what: 'a course',
    open: (app) => app.signIn('household', '/courses/compost'),
    pay: /^Сургалт захиалах/,
    starts: 'bookCourse',
    leavable: true,
    confirms: 'confirmPendingPayment',
    list: 'bookings',
    success: 'Амжилттай бүртгэгдлээ',
  },
];

/** Closes the payment page, and skips the time in which the app goes on asking for the money. */
async function leaveUnpaid(app: App, pay: RegExp) {
  await app.checkout(app.button(pay), 'close');
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    await expect(app.button(pay)).toBeEnabled({ timeout: 1 });
  }).toPass({ intervals: [100] });
}

for (const purchase of PURCHASES) {
  const { what, open, reopen, change, pay, starts, confirms, leavable, list, success } = purchase;

  test(`${what} that was paid succeeds although the server cannot confirm it`, async ({
    app,
    backend,
  }) => {
    backend.failCall(confirms, 'Түр саатлаа.', 'unavailable');
    await open(app);
    await app.checkout(app.button(pay));
    await app.sees(success);
  });

  test(`${what} is never charged twice while its payment is unconfirmed`, async ({
    app,
    backend,
  }) => {
    await app.page.clock.install();
    await open(app);
    await expect(app.button(pay)).toBeEnabled();
    const showList = list && backend.holdRead(list);
    const mend = backend.failCall(confirms, 'Түр саатлаа.', 'unavailable');
    await leaveUnpaid(app, pay);
    await app.sees(NOT_CONFIRMED);
    // The same page opens again.
    await leaveUnpaid(app, pay);
    await app.sees(NOT_CONFIRMED);

    payCheckout(checkouts.all().at(-1)?.id ?? '');
    if (showList) {
      mend();
      await app.button(pay).click();
    }
    await app.sees(success);
    expect(backend.callsTo(starts)).toHaveLength(1);
  });

  if (reopen && change)
    test(`${what} opened again tells of the unconfirmed payment before it takes another`, async ({
      app,
      backend,
    }) => {
      await app.page.clock.install();
      await open(app);
      await leaveUnpaid(app, pay);
      await app.press('Буцах');
      await app.press(reopen);
      await change(app);
      backend.failCall(confirms, 'Түр саатлаа.', 'unavailable');
      await app.button(pay).click();
      await app.sees(NOT_CONFIRMED);
      expect(backend.callsTo(starts)).toHaveLength(1);

      await app.checkout(app.button(pay), 'close');
      expect(backend.callsTo(starts)).toHaveLength(2);
    });

  if (leavable) continue;
  test(`the form of ${what} is held until its payment page opens, and no longer`, async ({
    app,
    backend,
  }) => {
    await open(app);
    const form = app.page.url();
    const release = backend.holdCall(starts);
    await app.button(pay).click();
    await backend.received(starts);
    const cover = app.page.getByTestId('cover');
    await expect(cover).not.toHaveCount(0);
    const back = app.page.getByRole('button', { name: 'Буцах', includeHidden: true });
    await back.last().press('Enter');

    const paymentPage = app.page.waitForEvent('popup');
    release();
    await paymentPage;
    await expect(cover).toHaveCount(0);
    expect(app.page.url()).toBe(form);
    await app.press('Буцах');
    await expect(app.page).not.toHaveURL(form);
  });
}

/** Makes a plan that was just paid wait to be started, and returns what starts it. */
function delayStart(backend: Pick<typeof control, 'list' | 'patch'>) {
  const [sub] = backend.list('subscriptions', { status: 'active', plan: '3m' }).slice(-1);
  const turn = (status: string) => backend.patch(`subscriptions/${sub?.id}`, { status });
  turn('pending_payment');
  return () => turn('active');
}

test('a plan that was paid before a restart is not charged again', async ({ app, backend }) => {
  await app.signIn('householdNoPlan', SUBSCRIPTION);
  await app.press('Багц авах');
  await app.checkout(app.button(PLAN.pay));
  await app.sees('Багц идэвхжлээ');

  delayStart(backend);
  await app.restart();
  await app.press('Багц авах');
  await app.button(PLAN.pay).click();
  await app.sees('Багц идэвхжлээ');
  expect(backend.callsTo(PLAN.starts)).toHaveLength(1);
});

test('no other plan is charged for while one that another device has paid for is to start', async ({
  app,
  otherApp,
  backend,
}) => {
  await app.signIn('org', '/plan');
  await app.checkout(app.button(PLAN.pay));
  await app.press('Үргэлжлүүлэх');
  await otherApp.signIn('org', '/plan');
  await otherApp.checkout(otherApp.button(PLAN.pay));
  await otherApp.sees('3 сар багц идэвхжлээ.');
  const start = delayStart(backend);

  await app.press('Сунгах');
  await PLAN.change(app);
  await app.button(PLAN.pay).click();
  await app.sees('Төлбөр баталгаажиж байна, түр хүлээнэ үү…');
  start();
  await app.sees('3 сар багц идэвхжлээ.');
  expect(backend.callsTo(PLAN.starts)).toHaveLength(2);
});

test('a plan page opened again shows the payment, not the one that was left', async ({
  app,
  backend,
}) => {
  await app.signIn('org', SUBSCRIPTION);
  await app.press('Сунгах');
  const release = backend.holdCall(PLAN.confirms);
  await app.checkout(app.button(PLAN.pay), 'close');
  await backend.received(PLAN.confirms);
  await app.press('Буцах');
  const showRecord = backend.holdRead('subscriptions');
  await app.press('Сунгах');
  await expect(app.button('Төлбөрөө шалгах')).toBeVisible();

  payCheckout(checkouts.all().at(-1)?.id ?? '');
  const answered = app.page.waitForResponse(new RegExp(`${PLAN.confirms}$`));
  release();
  await answered;
  showRecord();
  await app.sees('3 сар багц идэвхжлээ.');
});

test.describe('the check of an unpaid order', () => {
  const pay = /^Төлөх · /;
  const CHECK = 'confirmPendingPayment';

  test.beforeEach(async ({ app }) => {
    await app.page.clock.install();
    await app.signIn('household', '/user/shop');
    await addToCart(app, BAGS);
    await app.press(/^Сагс — /);
    await leaveUnpaid(app, pay);
  });

  test('opens no page for one that is cancelled meanwhile', async ({ app, backend }) => {
    const release = backend.holdCall(CHECK);
    await app.button(pay).click();
    await backend.received(CHECK, 11);
    const order = backend.list('productOrders', { status: 'pending_payment' }).at(-1);
    backend.patch(`productOrders/${order?.id}`, { status: 'cancelled' });
    // What is sent later tells that this has arrived.
    backend.patch(`wallets/${ACCOUNTS.household.uid}`, { pointsBalance: 777 });
    await app.sees(/оноо: 777/);

    release();
    await backend.received('createProductOrder', 2);
  });

  test('opens no page once its buyer has left', async ({ app, backend }) => {
    const release = backend.holdCall(CHECK);
    await app.button(pay).click();
    await backend.received(CHECK, 11);
    await app.press('Буцах');
    await app.page.evaluate('window.open = () => void (window.tabOpened = true)');
    const answered = app.page.waitForResponse(new RegExp(`${CHECK}$`));
    release();
    await answered;
    await app.settles();
    expect(await app.page.evaluate('window.tabOpened')).toBeUndefined();
  });

  test('gives its points and goods back to a changed cart', async ({ app, backend }) => {
    const wallet = `wallets/${ACCOUNTS.household.uid}`;
    backend.patch(wallet, { pointsBalance: 1200 });
    backend.patch('products/bags', { stock: 1 });
    await app.role('radio', 'Оноогоор төлөх').click();
    await app.sees('Төлөх · 2,300₮');
    await leaveUnpaid(app, pay);

    await app.press('Нэмэх');
    await app.sees('Төлөх · 5,800₮');
    await leaveUnpaid(app, pay);
    // Points that came in since make it cheaper than the order that waits.
    backend.patch(wallet, { pointsBalance: 300 });
    await app.checkout(app.button('Төлөх · 5,500₮'));

    await app.sees('Захиалга баталгаажлаа');
    const orders = backend.list('productOrders', { buyerUid: ACCOUNTS.household.uid }).slice(-4);
    expect(orders.map(({ status, totalMnt }) => [status, totalMnt])).toEqual([
      ['cancelled', 3500],
      ['cancelled', 2300],
      ['cancelled', 5800],
      ['paid', 5500],
    ]);
    expect(backend.get('products/bags')).toMatchObject({ stock: 0 });
  });

  test('takes no other payment when that order is paid just then', async ({ app, backend }) => {
    await app.press('Нэмэх');
    const release = backend.holdCall('cancelProductOrder');
    await app.button(pay).click();
    await backend.received('cancelProductOrder');
    payCheckout(checkouts.all().at(-1)?.id ?? '');
    release();
    await app.sees('Захиалга баталгаажлаа');
    expect(backend.callsTo('createProductOrder')).toHaveLength(1);
  });

  test('takes no other payment before its buyer has seen whether that order is cancelled', async ({
    app,
    backend,
  }) => {
    await app.press('Нэмэх');
    backend.loseAnswer('cancelProductOrder');
    await app.button(pay).click();
    await app.isAt('/user/orders');
    await app.sees(/^Серверээс хариу ирсэнгүй/);
    expect(backend.callsTo('createProductOrder')).toHaveLength(1);
  });

  test('orders nothing for the next account', async ({ app, backend }) => {
    await app.press('Нэмэх');
    const release = backend.holdCall(CHECK);
    await app.button(pay).click();
    await backend.received(CHECK, 11);
    await app.switchTo('org');
    await app.isAt('/org');
    const answered = app.page.waitForResponse(new RegExp(`${CHECK}$`));
    release();
    await answered;
    await app.settles();
    expect(backend.callsTo('createProductOrder')).toHaveLength(1);
  });
});
