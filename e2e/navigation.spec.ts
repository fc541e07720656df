import { config } from '../dev-backend/engine/config';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { expect, test } from './support/test';

const tab = (app: App, name: string) =>
  app.role('navigation').getByRole('button', { name, exact: true });

const LANDINGS = [
  ['household', '/org/rates', '/user'],
  ['org', '/ctr/rates', '/org'],
  ['orgLapsed', '/', '/org'],
  ['center', '/user/rates', '/ctr'],
  ['pupil', '/collector', '/child'],
  ['collector', '/child/rates', '/collector'],
  ['pendingNoAddress', '/org', '/address'],
  ['pendingWithAddress', '/profile', '/kyc'],
  ['kycSubmitted', '/org/rates', '/pending'],
] as const;

for (const [who, asked, landing] of LANDINGS) {
  test(`${who} opens ${asked} and lands on ${landing}`, async ({ app }) => {
    await app.signIn(who, asked);
    await app.isAt(landing);
    await app.doesNotSee('Хуудас олдсонгүй.');
  });
}

test('a visitor may read the help, but not enter a group', async ({ app }) => {
  await app.open('/user/wallet', { firstRun: true });
  await app.isAt('/intro');

  await app.restart('/help');
  await expect(app.button('Буцах')).toBeVisible();
  await app.isAt('/help');
});

test('an account that is signed in is moved on from the login page', async ({ app }) => {
  await app.signIn('household', '/login');
  await app.isAt('/user');
});

test('an account follows a change of its type into the other group', async ({ app, backend }) => {
  await app.signIn('household', '/user/wallet');
  await expect(tab(app, 'Хэтэвч')).toBeVisible();

  backend.patch('users/household', { type: 'collector' });
  await app.isAt('/collector');
  await expect(tab(app, 'Сурагч бүртгэх')).toBeVisible();
});

test('after a log-out, the next account finds nothing of the last', async ({
  app,
  backend,
  page,
}) => {
  backend.publish({ userLoginOtpEnabled: false });
  await app.signIn('household', '/user/wallet');
  await tab(app, 'Нүүр').click();
  await app.press(/^Профайл/);
  await app.sees(ACCOUNTS.household.displayName);
  await app.press('Гарах');
  await app.answer('Гарах');

  await app.isAt('/signup');
  expect(await app.stored('velm:session:household:startedAt')).toBeNull();
  await expect.poll(() => backend.openListens('users') + backend.openListens('wallets')).toBe(0);

  await app.press(/^Нэвтрэх /);
  await app.field('И-мэйл эсвэл нэвтрэх нэр').fill(ACCOUNTS.org.email);
  await app.field('Нууц үг').fill(config.password);
  await app.press('Нэвтрэх');
  await app.isAt('/org');
  await tab(app, 'Хэтэвч').click();
  await app.isAt('/org/wallet');
  await expect(page.getByText(ACCOUNTS.household.displayName)).toHaveCount(0);

  await app.press('Буцах');
  await app.isAt('/org');
});

test('an approved organisation is asked for the plan the platform requires', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('kycSubmitted');
  await app.isAt('/pending');

  backend.patch('users/kyc-submitted', { status: 'active', kycStatus: 'approved' });
  await expect(page.getByTestId('home-bell')).toBeVisible();
  await app.isAt('/org');

  backend.publish({ bizPlanRequiredUpfront: true });
  await app.isAt('/plan');
});

test('tabs switch, pages are pushed above them, and back unwinds both', async ({ app, page }) => {
  await app.signIn('household');
  await tab(app, 'Хэтэвч').click();
  await app.isAt('/user/wallet');
  await expect(tab(app, 'Хэтэвч')).toHaveAttribute('aria-selected', 'true');

  await tab(app, 'Дахивар нөөцийн цэг').click();
  await app.isAt('/user/center');
  await app.press('Буцах');
  await app.isAt('/user');

  await page.getByTestId('home-bell').click();
  await app.isAt('/profile/notifications');
  await app.press('Буцах');
  await app.isAt('/user');

  await tab(app, 'QR уншуулах').click();
  await app.isAt('/user/scan');
  await tab(app, 'Түүх').click();
  await app.isAt('/user/history');
});

test("the action button opens a screen inside another tab, with that tab's list beneath", async ({
  app,
}) => {
  await app.signIn('org');
  await tab(app, 'QR уншуулах').click();
  await app.isAt('/org/orders/scan');

  await tab(app, 'Захиалга').click();
  await app.isAt('/org/orders');
});

test('a browser that is slow to step back does not undo a navigation', async ({ app, page }) => {
  await page.addInitScript(() => {
    const { go } = History.prototype;
    History.prototype.go = (delta) => void setTimeout(() => go.call(history, delta), 1200);
  });
  await app.signIn('org');
  await app.press('Дахивар тушаах');
  const copper = app.role('group', 'Зэс');
  await copper.getByRole('checkbox').click();
  await copper.getByRole('textbox').fill('10');
  await app.press('Захиалга үүсгэх');

  const stepped = page.evaluate(
    () => new Promise<void>((done) => addEventListener('popstate', () => done())),
  );
  await app.press('Захиалгаа харах');
  await stepped;
  await app.isAt(/^\/org\/orders\/\w+/);
});

test('a tab keeps its open detail, until it is pressed a second time', async ({ app }) => {
  await app.signIn('household', '/user/center/center');
  await tab(app, 'Хэтэвч').click();
  await app.isAt('/user/wallet');

  await tab(app, 'Дахивар нөөцийн цэг').click();
  await app.isAt('/user/center/center');
  await tab(app, 'Дахивар нөөцийн цэг').click();
  await app.isAt('/user/center');
});

test('a hidden tab keeps the bar, with nothing selected', async ({ app }) => {
  await app.signIn('org', '/org/profile');
  await expect(tab(app, 'Нүүр')).toBeVisible();
  await expect(app.role('navigation').locator('[aria-selected="true"]')).toHaveCount(0);
});

for (const [who, page, home] of [
  ['household', '/user/rates', '/user'],
  ['center', '/profile/banks', '/ctr'],
] as const) {
  test(`back from a link to ${page} leads home`, async ({ app }) => {
    await app.signIn(who, page);
    await app.press('Буцах');
    await app.isAt(home);
  });
}

test('a plan that lapses closes the open form', async ({ app, backend }) => {
  await app.signIn('org', '/org/create');
  await expect(app.button('Буцах')).toBeVisible();
  await app.doesNotSee('Захиалга идэвхгүй');

  backend.patch('users/org', { status: 'suspended' });
  await app.press('Багц сунгах');
  await app.isAt('/profile/subscription');
});

test('a buying point is told what its profile lacks before a walk-in', async ({ app }) => {
  await app.signIn('centerIncomplete');
  await tab(app, 'Цэг дээр ирсэн дахивар').click();
  await app.sees('Профайлаа гүйцээнэ үү', 'Хүлээн авах материал', 'Тээврийн хэрэгсэл');

  await app.press('Профайл засах');
  await app.isAt('/profile?complete=1');
});

test('a household without a plan is offered one, and still reaches its requests', async ({
  app,
}) => {
  await app.signIn('householdNoPlan', '/user/sell');
  await app.sees('Энэ үйлчилгээг ашиглахын тулд сарын багц аваарай.');

  await app.press('Миний дахивар тушаалт');
  await app.isAt('/user/sell-requests');
});
