import { checkouts, payCheckout } from '../dev-backend/engine/checkouts';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { expect, test } from './support/test';

const SUBSCRIPTION = '/profile/subscription';
const CHECK = 'Төлбөрөө шалгах';
const CONTINUE = 'Үргэлжлүүлэх';
const NOT_CONFIRMED = /^Төлбөр хараахан баталгаажаагүй байна\./;

const payButton = (app: App) => app.button(/^byl-ээр төлөх/);
const pickPlan = (app: App, label: string) => app.role('radio', new RegExp(`^${label}`)).click();
const payLastCheckout = () => payCheckout(checkouts.all().at(-1)?.id ?? '');

/** Fast-forwards the phone's fake clock through the minute of status checks. */
async function runOutTheCheck(app: App) {
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    expect(await app.text(NOT_CONFIRMED).count()).toBe(1);
  }).toPass({ intervals: [100] });
}

test.describe('with a plan required up front', () => {
  test.beforeEach(({ backend }) => {
    backend.publish({ bizPlanRequiredUpfront: true });
  });

  test('the gate leads to the plan page, and paying there activates the plan', async ({
    app,
    backend,
  }) => {
    await app.signIn('orgLapsed');
    await app.isAt('/plan');
    await pickPlan(app, '12 сар');
    await app.checkout(app.button('byl-ээр төлөх · ₮ 100,000'));

    await app.sees('12 сар багц идэвхжлээ.');
    expect(await backend.received('initiateSubscriptionPayment')).toEqual({
      plan: '12m',
      returnTo: SUBSCRIPTION,
      returnUrl: expect.stringMatching(/\/payment\/return$/),
    });
    await app.press(CONTINUE);
    await app.isAt(SUBSCRIPTION);
    await app.sees('12 сар багц', 'Идэвхтэй');
  });

  test('an abandoned checkout ends in the note, and the check finds a payment that no read shows', async ({
    app,
    backend,
  }) => {
    await app.page.clock.install();
    await app.signIn('orgLapsed');
    await app.checkout(payButton(app), 'cancel');
    await pickPlan(app, '6 сар');
    await runOutTheCheck(app);
    expect(backend.callsTo('getCheckoutStatus')).toHaveLength(20);
    await expect(app.button(CHECK)).toBeInViewport();

    backend.holdRead('subscriptions');
    payLastCheckout();
    await app.press(CHECK);
    await app.sees('3 сар багц идэвхжлээ.');
  });

  test('back signs out an account without a plan, not one whose plan is loading', async ({
    app,
    otherApp,
    backend,
  }) => {
    await otherApp.signIn('orgLapsed');
    await otherApp.isAt('/plan');
    await otherApp.press('Буцах');
    await otherApp.isAt('/signup');

    backend.holdRead('subscriptions');
    await app.signIn('org', '/plan');
    await app.press('Буцах');
    await app.isAt('/org');
  });
});

test('a plan activated at once but never confirmed can still be checked', async ({
  app,
  backend,
}) => {
  backend.answerCall('initiateSubscriptionPayment', { subId: 'unknown', activated: true });
  await app.page.clock.install();
  await app.signIn('org', '/plan');
  await payButton(app).click();
  await runOutTheCheck(app);
  await expect(app.button(CHECK)).toBeVisible();
});

for (const [who, open, success] of [
  ['orgLapsed', 'Сунгах', '3 сар багц идэвхжлээ.'],
  ['householdNoPlan', 'Багц авах', 'Багц идэвхжлээ'],
] as const)
  test(`after a restart, ${who} can pay at the first press, and sees an earlier payment arrive`, async ({
    app,
  }) => {
    await app.signIn(who, SUBSCRIPTION);
    await app.press(open);
    await app.checkout(payButton(app), 'close');
    await app.restart(SUBSCRIPTION);
    await app.press(open);
    await app.checkout(payButton(app), 'close');

    await app.restart(SUBSCRIPTION);
    await app.press(open);
    await expect(app.button(CHECK)).toBeVisible();
    payLastCheckout();
    await app.sees(success);
  });

test('a checkout that the provider has forgotten keeps nobody from buying a plan', async ({
  app,
  backend,
}) => {
  backend.put('subscriptions/forgotten', {
    userUid: ACCOUNTS.org.uid,
    status: 'pending_payment',
    createdAt: new Date(),
  });
  const mend = backend.failCall('getCheckoutStatus', 'INTERNAL', 'internal');
  await app.signIn('org', '/plan');
  await payButton(app).click();
  await app.sees(NOT_CONFIRMED);
  await app.checkout(payButton(app), 'close');

  mend();
  backend.failCall('getCheckoutStatus', 'Нэхэмжлэх олдсонгүй.', 'not-found');
  await app.restart('/plan');
  await app.checkout(payButton(app), 'close');
});

test('a plan cannot be paid for offline, and the page says why', async ({ app, backend }) => {
  await app.signIn('org', '/plan');
  await expect(payButton(app)).toBeEnabled();
  await app.loseConnection();
  await payButton(app).click();
  await app.sees(/^Сүлжээнд холбогдож чадсангүй\./);
  expect(backend.callsTo('initiateSubscriptionPayment')).toEqual([]);
});

test('in test mode the plan page settles the payment itself', async ({ app, backend }) => {
  const confirm = 'Төлбөр баталгаажуулах (туршилт)';
  backend.setTestMode(true);
  await app.signIn('center', '/plan');
  await payButton(app).click();
  await app.sees(/^byl лавлагаа: \d+$/);

  const mend = backend.failCall('devSimulateBylPayment', 'Түр саатлаа.');
  await app.press(confirm);
  await app.sees('Түр саатлаа.');
  mend();
  await app.press(confirm);
  await app.sees('3 сар багц идэвхжлээ.');
});

test('a blocked household buys its plan and the sell form opens by itself', async ({ app }) => {
  await app.signIn('householdNoPlan', '/user/sell');
  await app.sees('Сарын багц');
  await app.checkout(payButton(app));

  await app.sees('Дахивар тушаах');
  await app.doesNotSee('Сарын багц');
  await app.isAt('/user/sell');
});

test('a household buys its plan on the subscription screen, after a failed read', async ({
  app,
  backend,
}) => {
  const mend = backend.failRead('subscriptions');
  await app.signIn('householdNoPlan', SUBSCRIPTION);
  await app.sees('Алдаа гарлаа');
  await app.retryAfter(mend);
  await app.sees('Идэвхтэй багц алга', 'Төлбөрийн түүх алга.');

  await app.press('Багц авах');
  await app.checkout(payButton(app));
  await app.press(CONTINUE);
  await expect(app.button('Сунгах')).toBeVisible();
  await app.sees('Идэвхтэй', '₮ 2,500');
});

test('auto-renew moves at once, and reverts when refused', async ({ app, backend }) => {
  const toggle = app.role('switch', /^Автоматаар сунгах/);
  const subId = backend.get(`users/${ACCOUNTS.org.uid}`)?.currentSubscriptionId;
  await app.signIn('org', SUBSCRIPTION);

  const letGo = backend.holdCall('setSubscriptionAutoRenew');
  await toggle.click();
  await expect(toggle).toBeChecked();
  await expect(toggle).toBeDisabled();
  expect(await backend.received('setSubscriptionAutoRenew')).toEqual({ subId, autoRenew: true });
  letGo();
  await expect(toggle).toBeEnabled();

  backend.failCall('setSubscriptionAutoRenew', 'Одоогоор өөрчлөх боломжгүй.');
  await toggle.click();
  await app.sees('Одоогоор өөрчлөх боломжгүй.');
  await expect(toggle).toBeChecked();
});

test('a lapsed account stays on the subscription screen, one that staff suspend does not', async ({
  app,
  backend,
}) => {
  await app.signIn('orgLapsed', SUBSCRIPTION);
  await app.sees(/^Таны захиалга идэвхгүй болсон тул/, 'Хугацаа дууссан');
  await expect(app.role('switch', /^Автоматаар сунгах/)).toBeDisabled();

  backend.patch(`users/${ACCOUNTS.orgLapsed.uid}`, { suspendedAt: new Date() });
  await app.isAt('/suspended');
});

test.describe('the join flow', () => {
  test('follows a payment that is made after the tab was closed', async ({ app, backend }) => {
    await app.signIn('center', '/join/ctr-plan');
    await app.sees('Алхам 2 / 6');
    await app.checkout(payButton(app), 'close');
    await app.isAt('/join/ctr-payment');
    expect(await backend.received('initiateSubscriptionPayment')).toMatchObject({
      returnTo: '/join/ctr-address',
    });
    await expect.poll(() => backend.callsTo('getCheckoutStatus').length).toBeGreaterThan(0);
    await app.press(CHECK);
    await app.sees('Төлбөр хараахан баталгаажаагүй байна.');

    payLastCheckout();
    await app.sees('3 сар багц идэвхжлээ.', '₮ 30,000');
    // An account that is already active is passed on through the address step to its home.
    await app.press(CONTINUE);
    await app.isAt('/ctr');
  });

  test('takes another plan at the first press, and leads on when its payment comes late', async ({
    app,
    backend,
  }) => {
    const mend = backend.failCall('initiateSubscriptionPayment', 'FAILED_PRECONDITION');
    await app.signIn('org', '/join/org-plan');
    await payButton(app).click();
    await app.sees('Алдаа гарлаа. Дахин оролдоно уу.');
    mend();

    for (const plan of ['3 сар', '12 сар']) {
      await pickPlan(app, plan);
      await app.checkout(payButton(app), 'close');
      await app.isAt('/join/org-payment');
      await app.press('Буцах');
    }
    payLastCheckout();
    await app.isAt('/join/org-payment');
    await app.sees('12 сар багц идэвхжлээ.');
  });

  test('pays the price that is shown, not that of an abandoned checkout', async ({
    app,
    backend,
  }) => {
    await app.signIn('org', '/join/org-plan');
    for (const price of [90_000, 80_000]) {
      backend.publish({ planPrices: { '3m': price } });
      await app.checkout(app.button(`byl-ээр төлөх · ₮ ${price / 1000},000`), 'close');
      await app.isAt('/join/org-payment');
      await app.press('Буцах');
    }
    expect(checkouts.all().at(-1)?.amountMnt).toBe(80_000);
  });

  test('is led on by the return link of a paid checkout', async ({ app }) => {
    await app.signIn('org', '/join/org-plan');
    await app.checkout(payButton(app));
    await app.isAt('/org');
  });

  test('in test mode does not poll, and leaves the pay button usable', async ({ app, backend }) => {
    backend.setTestMode(true);
    await app.signIn('org', '/join/org-plan');
    await payButton(app).click();
    await app.isAt('/join/org-payment?mock=1');
    await app.press('Төлбөр баталгаажуулах (туршилт)');
    await app.sees('Төлбөр амжилттай');
    expect(backend.callsTo('getCheckoutStatus')).toEqual([]);

    await app.press('Буцах');
    await expect(payButton(app)).toBeEnabled();
  });

  test('offers a retry for a failed read, and knows no other step', async ({ app, backend }) => {
    const mend = backend.failRead('subscriptions');
    await app.signIn('orgLapsed', '/join/org-payment');
    await app.sees('Алдаа гарлаа');
    await app.retryAfter(mend);
    await app.sees('Төлбөр амжилтгүй боллоо. Дахин оролдоно уу.');
    await app.press('Багц сонгох');
    await app.sees('Алхам 2 / 5');

    await app.restart('/join/constructor');
    await app.sees('Хуудас олдсонгүй.');
  });
});

test('the return link forwards inside the app and never leaves it', async ({ app, baseURL }) => {
  await app.signIn('household', `/payment/return?next=${SUBSCRIPTION}&next=/profile/kyc`);
  await app.isAt(SUBSCRIPTION);

  const deadEnds = [
    `status=cancel&next=${SUBSCRIPTION}`,
    'next=//evil.example',
    'next=https://evil.example',
    'next=/%5Cevil.example',
    'next=/%09/evil.example',
    'next=/org/rates',
  ];
  for (const query of deadEnds) {
    await app.restart(`/payment/return?${query}`);
    await app.isAt('/user');
  }

  await app.restart('/payment/return?next=/.//evil.example');
  await app.sees('Хуудас олдсонгүй.');
  expect(new URL(app.page.url()).origin).toBe(baseURL);
});

test('the return link waits only so long for a profile', async ({ app, backend }) => {
  backend.holdRead(`users/${ACCOUNTS.household.uid}`);
  await app.page.clock.install();
  await app.signIn('household', `/payment/return?next=${SUBSCRIPTION}`);
  await expect(async () => {
    await app.page.clock.fastForward(1000);
    expect(app.page.url()).not.toContain('/payment/return');
  }).toPass({ intervals: [200] });
  await app.isAt(SUBSCRIPTION);
});
