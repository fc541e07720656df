import { payCheckout } from '../dev-backend/engine/checkouts';
import { orderFunctions } from '../dev-backend/functions/orders/pickups';
import { settlementFunctions } from '../dev-backend/functions/settlement/settlements';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { picture } from '../dev-backend/seed/pictures';
import type { App } from './support/app';
import { tokenOf } from './support/settlements';
import { expect, test } from './support/test';

const pageOf = (orderId: string) => `/org/orders/${orderId}`;

const cards = (app: App) => app.button(/^#\w{5}/);
const cardOf = (app: App, orderId: string) => app.button(new RegExp(`^#${orderId.slice(0, 5)}`));

test("an order's page follows claim, review and completion, then takes feedback", async ({
  app,
  backend,
  camera,
}) => {
  const orderId = seededOrderId('orgOpen');
  const order = `pickupOrders/${orderId}`;
  await app.signIn('org', pageOf(orderId));
  await app.sees('Нээлттэй', 'Хүлээгдэж байна', 'Захиалга цуцлах');
  await app.doesNotSee('Авсан цэг');

  backend.call('center', orderFunctions.claimOrder, { orderId });
  await app.sees('Захиалга хүлээн авсан', 'Авсан цэг', 'Ногоон эргэлт');
  await app.doesNotSee('Хүлээгдэж байна');
  await app.press('Залгах');
  await expect.poll(() => app.openedLinks()).toEqual([expect.stringMatching(/^tel:.*91110011$/)]);

  backend.patch(order, { plannedRouteDate: '2025-03-05' });
  await app.sees('Машин ачихаар гарлаа · 3 сар 5 ачина');

  backend.call('center', settlementFunctions.generateVerificationQr, {
    orderId,
    items: [{ materialId: 'plastic', quantity: 40 }],
    evidencePhotoUrls: [picture('plastic')],
  });
  const verifId = String(backend.get(order)?.verificationId);
  const settlement = `verifications/${verifId}`;
  const review = `/org/orders/verify?verifId=${verifId}&scope=verification`;
  await app.sees('Баталгаажуулж буй');
  await app.doesNotSee('Захиалга цуцлах');

  await camera.show(tokenOf(settlement));
  await app.text('QR уншуулах').click();
  await app.isAt(review);
  camera.clear();

  // A review that was left half-way is taken up again from the order's page.
  await app.restart(pageOf(orderId));
  await app.press('Баталгаажуулалт үзэх');
  await app.isAt(review);
  await app.press('Буцах');
  await app.sees('Баталгаажуулалт үзэх');
  backend.call('org', settlementFunctions.finalizeVerification, { verifId });
  await app.doesNotSee('Баталгаажуулалт үзэх', 'QR уншуулах');

  payCheckout(String(backend.get(settlement)?.chargeId));
  await app.sees('Дууссан', 'Дууссан огноо');
  backend.patch(order, { completedAt: new Date('2025-03-05T09:07+08:00') });
  await app.sees('2025-03-05 09:07');

  await app.press('4 од');
  await app.field(/^Юу болсон талаар/).fill('  Цагтаа ирсэн. ');
  await app.press('Санал илгээх');
  await app.sees('Санал илгээгдлээ', 'Таны санал', 'Цагтаа ирсэн.');
  expect(await backend.received('submitOrderFeedback')).toEqual({
    orderId,
    score: 4,
    comment: 'Цагтаа ирсэн.',
  });

  await app.press(/^Санал хүсэлт өгөх/);
  await app.isAt(`/org/orders/rate?verifId=${verifId}&scope=verification`);
});

test('a cancelled order leaves the home and moves to the past tab', async ({ app, backend }) => {
  const orderId = seededOrderId('orgOpen');
  await app.signIn('org', '/org');
  await expect(cards(app)).toHaveCount(3);
  await cardOf(app, orderId).click();

  const relent = backend.failCall('cancelPickupOrder', 'Түр боломжгүй байна.');
  await app.press('Захиалга цуцлах');
  await app.press('Тийм, цуцлах');
  await app.sees('Захиалга цуцлах уу?', 'Түр боломжгүй байна.');
  relent();
  await app.press('Тийм, цуцлах');

  await app.isAt('/org');
  await expect(cards(app)).toHaveCount(3);
  await expect(cardOf(app, orderId)).toHaveCount(0);

  await app.press('Захиалга');
  await app.sees('Идэвхтэй (4)');
  await app.role('tab', 'Өмнөх (7)').click();
  await app.press('Цуцалсан');
  await expect(cards(app)).toHaveCount(3);
  await cardOf(app, orderId).click();
  await app.sees(
    'Цуцлагдсан',
    'Цуцалсан огноо',
    'Захиалагч цуцалсан',
    'Энэ захиалгын талаар санал',
  );
});

test('the first visit to the home is toured, services and then orders', async ({ app }) => {
  await app.signIn('org', '/org', { firstRun: true });
  await app.sees('1 / 2', /^Байгууллагынхаа дахивраа тушаах/);
  await app.press('Цааш');
  await app.sees('2 / 2', /^Идэвхтэй захиалгуудынхаа явцыг/);
  await app.press('Дуусгах');

  await app.button('Бүгд').first().click();
  await app.isAt('/org/orders');
});

test('each tab of the list keeps its chip, and the active one owns up to what it hides', async ({
  app,
  backend,
}) => {
  for (const { id } of backend.list('pickupOrders', { requesterId: ACCOUNTS.org.uid })) {
    const date = id === seededOrderId('orgOpen') ? '2020-01-01' : '2099-01-01';
    backend.patch(`pickupOrders/${id}`, { preferredWindows: [{ date, timeOfDay: 'morning' }] });
  }
  await app.signIn('org', '/org/orders', { language: 'en' });
  await app.press('7 days');
  await expect(cards(app)).toHaveCount(4);
  await app.sees('Filter hides 1 order · Show all');

  await app.role('tab', /\(6\)$/).click();
  await expect(cards(app)).toHaveCount(6);
  await app.role('tab', 'Active (5)').click();
  await expect(cards(app)).toHaveCount(4);

  await app.press('Today');
  await app.sees('No orders in this period.');
  await app.press('Filter hides 5 orders · Show all');
  await expect(cards(app)).toHaveCount(5);

  backend.failRead('pickupOrders');
  await app.sees('Уншихад алдаа гарлаа. Доош татаж дахин оролдоно уу.', 'Hand in recyclables');
});

test('an id that leads to another path, or to none, is not found', async ({ app, backend }) => {
  const nested = `${seededOrderId('orgOpen')}/notes/1`;
  backend.put(`pickupOrders/${nested}`, { status: 'open', requesterId: ACCOUNTS.org.uid });

  for (const orderId of [encodeURIComponent(nested), 'no-such-order']) {
    await app.signIn('org', pageOf(orderId));
    await app.sees('Захиалга олдсонгүй.');
  }
});
