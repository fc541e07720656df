import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { expect, test } from './support/test';

const tab = (app: App, name: string) => app.role('navigation').getByLabel(name, { exact: true });

/** Resolves once the app has had a held call's response, and a frame in which to act on it. */
async function letAnswer(app: App, name: string, release: () => void) {
  const answered = app.page.waitForEvent('requestfinished', (request) =>
    request.url().endsWith(`/${name}`),
  );
  release();
  await answered;
  await app.page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)));
}

test('a lookup that is answered after its page was left opens no intake', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/walkin/lookup');
  const release = backend.holdCall('initiateDropoff');
  await app.field('99XX XXXX').fill('99112233');
  await app.press('Үргэлжлүүлэх');
  await app.press('Буцах');
  await app.isAt('/ctr');

  await letAnswer(app, 'initiateDropoff', release);
  await tab(app, 'Хяналт').click({ trial: true });
  await app.isAt('/ctr');
});

test('a late claim toasts, leaves the user where they went, and closes its screen', async ({
  app,
  backend,
}) => {
  const claimPath = `/ctr/discover/claim/${seededOrderId('orgOpen')}`;
  await app.signIn('center', claimPath);
  const release = backend.holdCall('claimOrder');
  await app.button('Захиалга авах').first().click();
  await tab(app, 'Хяналт').click();
  await app.isAt('/ctr');

  await letAnswer(app, 'claimOrder', release);
  await app.sees('Захиалга авлаа');
  await app.isAt('/ctr');

  await tab(app, 'Захиалга авах').click();
  await app.isAt('/ctr/discover');
});

test("a rating's late answer does not close the screen opened since", async ({ app, backend }) => {
  await app.signIn('center', `/ctr/orders/rate?verifId=${seededSettlementId('walkInToday')}`);
  const release = backend.holdCall('submitRating');
  await app.press('Үнэлгээ илгээх');
  await app.press('Буцах');
  await app.isAt('/ctr');
  await tab(app, 'Идэвхтэй захиалга').click();

  await letAnswer(app, 'submitRating', release);
  await app.sees('Үнэлгээ илгээгдлээ');
  await app.isAt('/ctr/active');
});

test("a haul's late completion leaves the user where they went", async ({ app, backend }) => {
  await app.signIn('center', '/ctr/active');
  const release = backend.holdCall('completeHaulOrder');
  await app.press('Хог ачуулж дууссан');
  await tab(app, 'Захиалга авах').click();

  await letAnswer(app, 'completeHaulOrder', release);
  await app.sees('Хог ачуулж дууслаа');
  await app.isAt('/ctr/discover');
});

test('a late cancellation leaves the user where they went', async ({ app, backend }) => {
  await app.signIn('org', `/org/orders/${seededOrderId('orgOpen')}`);
  const release = backend.holdCall('cancelPickupOrder');
  await app.press('Захиалга цуцлах');
  await app.answer('Тийм, цуцлах');
  await app.answer('Болих');
  await app.press('Буцах');
  await app.isAt('/org/orders');

  await letAnswer(app, 'cancelPickupOrder', release);
  await app.isAt('/org/orders');
});

test('the payment page of a plan does not open after the payer went back', async ({
  app,
  backend,
}) => {
  await app.signIn('org', '/plan');
  const release = backend.holdCall('initiateSubscriptionPayment');
  await app.page.evaluate('window.open = () => void (window.tabOpened = true)');
  await app.press(/^byl-ээр төлөх/);
  await app.press('Буцах');
  await app.isAt('/org');

  await letAnswer(app, 'initiateSubscriptionPayment', release);
  expect(await app.page.evaluate('window.tabOpened')).toBeUndefined();
});

test('a late vehicle save leaves an add form that was opened since', async ({ app, backend }) => {
  const name = app.field('Нэр (заавал биш)');
  await app.signIn('center', '/profile/vehicles');
  const release = backend.holdCall('addVehicle');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await name.fill('Эхний');
  await app.fill({ 'Улсын дугаар (1234)': '1234', 'Улсын дугаар (УБА)': 'УБА' });
  await app.press('Нэмэх');
  await backend.received('addVehicle');
  await app.press('Болих');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await name.fill('Дараагийн');

  await letAnswer(app, 'addVehicle', release);
  await app.sees('Эхний');
  await expect(name).toHaveValue('Дараагийн');
});
