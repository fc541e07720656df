import { DAY_MS, HOUR_MS } from '@/core/format/calendar';

import { bookMoney } from '../dev-backend/ledger';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import { breakAmount } from './support/render-fault';
import { expect, test } from './support/test';

const OFFLINE = 'Сүлжээгүй байна. Шинэ мэдээлэл ирэхгүй.';
const SUSPENDED = 'Таны хандах эрхийг түр хассан байна';
const NOT_FOUND = 'Хуудас олдсонгүй.';
const RATES = 'Бүх ханш';
const BROKEN = 'Алдаа гарлаа';
const UNRENDERABLE = 7_777;

test('a suspension closes the screen in use and says why', async ({ app, backend }) => {
  await app.signIn('household', '/user/rates');
  await app.sees(RATES);

  backend.patch('users/household', {
    status: 'suspended',
    suspendedAt: new Date(),
    suspendReason: 'Хуурамч жин',
  });
  await app.isAt('/suspended');
  await app.sees(SUSPENDED, 'Шалтгаан: Хуурамч жин');

  await app.restart('/user/rates');
  await app.isAt('/suspended');

  await app.press('Гарах');
  await app.isAt('/signup');
});

test('the splash waits six seconds for the profile, then the claims decide', async ({
  app,
  backend,
  page,
}) => {
  const release = backend.holdRead('users/suspended');
  await app.signIn('suspended', '/user/rates');
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await app.sees(RATES);

  release();
  await app.sees(SUSPENDED);
});

test('a member is pointed to the web site, and stays on the page after logging out', async ({
  app,
}) => {
  await app.signIn('member', '/user/rates');
  await app.sees('Гишүүний хэсэг вэб дээр байна');

  await app.press('Гарах');
  await app.sees('Түр хугацаагаар хаалттай');
  await app.isAt('/access-restricted');
});

test('an unknown path has a page of its own, which leads back to the start', async ({ app }) => {
  await app.signIn('pendingNoAddress', '/no/such/page');
  await app.sees(NOT_FOUND);

  await app.press('Нүүр хуудас руу буцах');
  await app.isAt('/address');
});

test('a link into a tab opens with the bar, and with the list beneath it', async ({ app }) => {
  await app.signIn('household', '/user/center/center');
  const tab = app.role('navigation').getByRole('button', { name: 'Дахивар нөөцийн цэг' });
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  await tab.click();
  await app.isAt('/user/center');
});

test('the offline bar goes once lists are about to follow the server again', async ({
  app,
  backend,
}) => {
  const order = `pickupOrders/${seededOrderId('orgOpen')}`;
  await app.signIn('org', `/org/orders/${seededOrderId('orgOpen')}`);
  await app.sees('Захиалга цуцлах');
  await app.doesNotSee(OFFLINE);

  const reconnect = await app.loseConnection();
  await app.sees(OFFLINE);
  // The longer it lasts, the longer the database SDK waits between its tries.
  for (let minute = 0; minute < 5; minute += 1) await app.page.clock.runFor(60_000);
  backend.patch(order, { status: 'cancelled' });
  reconnect();
  await app.doesNotSee(OFFLINE);
  await app.doesNotSee('Захиалга цуцлах');
});

test('a fault of the identity service ends no session', async ({ app, backend }) => {
  await app.signIn('household', '/user/rates');
  await app.sees(RATES);
  await app.expireToken();
  app.expectError(/Failed to load resource/);
  for (const status of [429, 503]) {
    const mend = backend.failRequest('/token', status);
    await app.restart();
    await app.sees(RATES);
    mend();
  }

  await app.restart();
  await app.sees(RATES);
});

test('on a slow line, a call waits for a new token', async ({ app, backend }) => {
  const { clock } = app.page;
  await app.signIn('household', '/profile');
  await app.expireToken();
  await clock.install();
  await app.restart();
  await expect(app.button('EN')).toBeVisible();

  const deliver = backend.holdRequest('/token');
  await clock.fastForward(HOUR_MS);
  await app.press('EN');
  await clock.runFor(10_000);
  deliver();
  const account = () => backend.get('users/household');
  await expect.poll(account).toMatchObject({ profile: { language: 'en' } });
});

test('a line that is only slow stops no call', async ({ app, backend }) => {
  const { clock } = app.page;
  await clock.install();
  await app.signIn('household', '/profile');
  await expect(app.button('EN')).toBeVisible();
  const respond = backend.holdRequest('/robots.txt');
  backend.holdRequest('/Listen/');
  // After a lost answer, the live reads start anew.
  const mend = backend.loseAnswer('updateUserProfile');
  await app.press('EN');
  await expect(app.button('МН')).toBeEnabled();
  mend();
  await clock.runFor(7000);

  await app.press('МН');
  await clock.runFor(5000);
  respond();
  await backend.received('updateUserProfile', 2);
});

test("the profile's language outlasts a sign-out and a restart", async ({ app, backend }) => {
  backend.patch('users/member', { profile: { language: 'en' } });
  await app.signIn('member');
  await app.press('Log out');
  await app.sees('Temporarily closed');

  await app.restart();
  await app.sees('Temporarily closed');
});

test("a visitor's choice of language outlasts a restart", async ({ app }) => {
  await app.open('/signup');
  await app.press('Switch to English');
  await app.sees('CREATE A NEW ACCOUNT');

  await app.restart();
  await app.sees('CREATE A NEW ACCOUNT');
});

test('a token that lags behind the profile is refreshed, once', async ({ app, backend }) => {
  backend.setClaims('org', { type: 'org', status: 'pending' });
  await app.signIn('org');
  await expect.poll(() => backend.requestsTo('/token')).toHaveLength(1);

  await app.role('navigation').getByRole('button', { name: 'Хэтэвч' }).click();
  await app.isAt('/org/wallet');
  expect(backend.requestsTo('/token')).toHaveLength(1);
});

test('a sign-in ends after seven days', async ({ app, page }) => {
  await app.signIn('household', '/user/rates');
  await expect.poll(() => app.stored('velm:session:household:startedAt')).not.toBeNull();

  await page.clock.setFixedTime(Date.now() + 7 * DAY_MS);
  await app.restart();
  await app.isAt('/signup');

  await app.restart('/login');
  await app.sees(/7 хоног/);
});

test('a corrupt cache entry and mistyped fields break nothing', async ({ app, backend }) => {
  backend.patch('users/household', { displayName: 7, status: [], profile: 'none' });
  backend.patch('public/landingStats', { bizPlanRequiredUpfront: 'yes' });
  await app.signIn('household', '/user/rates', { storage: { 'offline.v1.rates': '{"at":' } });

  await app.sees(RATES, /Хуванцар/);
});

test('the tour keeps its card in view on a short phone, and is remembered', async ({ app }) => {
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.signIn('center', '/ctr', { firstRun: true });
  await app.press('Цааш');
  await app.sees('2 / 2');
  await expect(app.role('dialog')).toBeInViewport({ ratio: 1 });

  await app.press('Дуусгах');
  await expect(app.role('dialog')).toHaveCount(0);
  await expect.poll(() => app.stored('velm:tour:ctr:v1')).toBe('1');
});

test('the tour waits for the splash, and takes no tap that was meant for the home', async ({
  app,
  backend,
  page,
}) => {
  const release = backend.holdRead('users/household');
  await page.clock.install();
  await app.signIn('household', '/user', { firstRun: true });
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await page.clock.pauseAt(Date.now() + 60_000);
  await expect(app.role('dialog')).toHaveCount(0);

  release();
  await expect(async () => {
    await page.clock.runFor(50);
    await expect(app.role('dialog')).toHaveCount(1, { timeout: 50 });
  }).toPass({ intervals: [50] });
  await page.mouse.click(180, 30);
  await page.clock.resume();
  await app.press('Дуусгах');
  await expect(app.role('dialog')).toHaveCount(0);
});

test('the tour does not follow a press on its target to the next screen', async ({ app }) => {
  await app.signIn('household', '/user', { firstRun: true });
  await app.sees('1 / 1');

  await app.press(/^Миний оноо(?!:)/);
  await app.isAt('/user/points');
  await expect(app.role('dialog')).toHaveCount(0);
});

test('a row that cannot be rendered costs only its own screen, until a retry', async ({
  app,
  backend,
}) => {
  const transaction = bookMoney('org', { type: 'order_credit', amountMnt: UNRENDERABLE });
  const [purchase] = backend.list('productOrders', { buyerUid: 'org' });
  backend.patch(`productOrders/${purchase?.id}`, { totalMnt: UNRENDERABLE });
  app.expectError(/No row for 7777/);
  await app.page.addInitScript(breakAmount, UNRENDERABLE);

  await app.signIn('org', '/org/shop-orders');
  await app.sees(BROKEN);
  await app.press('Хэтэвч');
  await app.sees(BROKEN);
  await app.press('Нүүр');
  await app.sees('Дахивар тушаах');

  await app.press('Хэтэвч');
  backend.patch(`wallets/org/transactions/${transaction}`, { amountMnt: 8_888 });
  await app.press('Дахин оролдох');
  await app.sees('+ ₮ 8,888');
});

test('a long list does not wait for the browser to be idle', async ({ app, backend }) => {
  const [purchase] = backend.list('productOrders', { buyerUid: 'household' });
  for (let copy = 0; copy < 30; copy += 1) {
    backend.put(`productOrders/copy${copy}`, { ...purchase });
  }
  await app.page.addInitScript(() => (window.requestIdleCallback = () => 0));

  await app.signIn('household', '/user/orders');
  await expect.poll(() => app.button('Баримт харах').count()).toBeGreaterThan(30);
});

const PAYMENT = `/ctr/walkin/qr/${seededSettlementId('walkInAwaitingPayment')}`;

const CANCELLATIONS = [
  ['household', '/user/sell-requests', 'Cancel', 'Yes, cancel'],
  ['household', '/user/orders', 'Cancel order', 'Cancel order'],
  ['org', `/org/orders/${seededOrderId('orgOpen')}`, 'Cancel order', 'Yes, cancel'],
  ['center', PAYMENT, 'Cancel', 'Yes, cancel'],
] as const;

for (const [who, path, button, yes] of CANCELLATIONS) {
  test(`in English, ${path} asks whether to cancel with two different answers`, async ({ app }) => {
    await app.signIn(who, path, { language: 'en' });
    await app.button(button).first().click();

    const answers = app.role('dialog').getByRole('button').filter({ hasText: /\w/ });
    await expect(answers).toHaveText(['No', yes]);
  });
}
