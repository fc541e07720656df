import { expect, test } from './support/test';

const OFFLINE = 'Сүлжээгүй байна. Шинэ мэдээлэл ирэхгүй.';
const SUSPENDED = 'Таны хандах эрхийг түр хассан байна';
const NOT_FOUND = 'Хуудас олдсонгүй.';
const RATES = 'Бүх ханш';
const DAY_MS = 24 * 60 * 60 * 1000;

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

test('staff come to rest without a console, and can log out', async ({ app }) => {
  await app.signIn('admin');
  await app.isAt('/admin');
  await app.sees(NOT_FOUND);

  await app.press('Гарах');
  await app.isAt('/signup');
});

test('a link into a tab opens with the bar, and with the list beneath it', async ({ app }) => {
  await app.signIn('household', '/user/center/center');
  const tab = app.role('navigation').getByRole('button', { name: 'Дахивар нөөцийн цэг' });
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  await tab.click();
  await app.isAt('/user/center');
});

test('the offline bar comes and goes', async ({ app, backend }) => {
  await app.signIn('org', '/org/rates');
  await app.sees(/Хуванцар/);
  await app.doesNotSee(OFFLINE);

  const reconnect = backend.cutConnection();
  await app.sees(OFFLINE);
  reconnect();
  await app.doesNotSee(OFFLINE);
});

test("the profile's language outlasts a sign-out and a restart", async ({ app, backend }) => {
  backend.patch('users/member', { profile: { language: 'en' } });
  await app.signIn('member');
  await app.press('Log out');
  await app.sees('Temporarily closed');

  await app.restart();
  await app.sees('Temporarily closed');
});

test('a sign-in ends after seven days', async ({ app, page }) => {
  await app.signIn('household', '/user/rates');
  await expect.poll(() => app.stored('velm:session:household:startedAt')).not.toBeNull();

  await page.clock.setFixedTime(Date.now() + 7 * DAY_MS);
  await app.restart();
  await app.isAt('/signup');
});

test('a corrupt cache entry and mistyped fields break nothing', async ({ app, backend }) => {
  backend.patch('users/household', { displayName: 7, status: [], profile: 'none' });
  backend.patch('public/landingStats', { bizPlanRequiredUpfront: 'yes' });
  await app.signIn('household', '/user/rates', { storage: { 'offline.v1.rates': '{"at":' } });

  await app.sees(RATES, /Хуванцар/);
});
