import { DAY_MS, HOUR_MS } from '@/core/format/calendar';

import { payCheckout } from '../dev-backend/engine/checkouts';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { cardOf, pathOf, type Story } from './support/order-cards';
import { expect, test } from './support/test';

const SEARCH = 'Нэр, хаяг, материалаар хайх';

const cardsOf = (app: App) => app.role('group', /^Захиалга #/);

/** Narrows the work tab to one order, which may lie too far down to be rendered. */
async function findCard(app: App, story: Story) {
  await app.field(SEARCH).fill(seededOrderId(story));
  return cardOf(app, story);
}

test('a released order returns to discovery', async ({ app, otherApp: rival, backend }) => {
  test.slow();
  await rival.signIn('center2', '/ctr/discover');
  await rival.sees('6 захиалга');
  await app.signIn('center', '/ctr/active');
  const card = await findCard(app, 'orgClaimed');
  const release = async (answer: string) => {
    await app.press('Болиулах');
    await app.press(answer);
    await expect(app.role('dialog')).toHaveCount(0);
  };

  await release('Үгүй, үргэлжлүүлнэ');
  const mend = backend.failCall('centerReleaseOrder', 'Түр хүлээнэ үү.');
  await release('Тийм, болиулъя');
  await app.sees('Түр хүлээнэ үү.');
  mend();
  await release('Тийм, болиулъя');

  await app.sees('Захиалгыг буцаалаа');
  await expect(card).toHaveCount(0);
  await rival.sees('7 захиалга');
  const orderId = seededOrderId('orgClaimed');
  expect(backend.callsTo('centerReleaseOrder')).toEqual([{ orderId }, { orderId }]);
});

test('each card opens to its details and leads to its order’s next step', async ({ app }) => {
  test.slow();
  const qrOf = (story: Story) =>
    `/ctr/pickup/${seededOrderId(story)}/qr?verifId=${seededSettlementId(story)}`;
  const steps: [Story, string, string][] = [
    ['orgClaimed', 'Хүлээж авах', `/ctr/pickup/${seededOrderId('orgClaimed')}/intake`],
    ['orgAwaitingScan', 'QR код харах', qrOf('orgAwaitingScan')],
    ['orgAwaitingPayment', 'Төлбөр төлөх', qrOf('orgAwaitingPayment')],
  ];
  await app.signIn('center', '/ctr/active');

  for (const [story, action, route] of steps) {
    await findCard(app, story);
    await app.press(action);
    await app.isAt(route);
    await app.page.goBack();
  }

  const haul = await findCard(app, 'haulOnRoute');
  await haul.getByRole('button', { expanded: false }).click();
  await app.sees('Барилгын хог · ~300 кг', 'Засварын дараах уутласан хог.');
  await app.press('Залгах 99112233');
  await expect.poll(() => app.openedLinks()).toEqual(['tel:99112233']);

  await app.role('tab', 'Төлбөр 2').click();
  await app.press(/Цэг дээр ирж тушаасан/);
  await app.isAt(`/ctr/walkin/qr/${seededSettlementId('walkInAwaitingPayment')}`);
});

test('search and filter stay in sight while they hide orders of a short list', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/active');
  await app.press('Шүүлтүүр');
  await app.role('radio', 'Хог ачуулах, 1').click();
  await app.press('Болсон');

  backend.clear('pickupOrders', { requesterType: 'org' });
  backend.remove(pathOf('sell2Overdue'));
  backend.remove(pathOf('sell2CodeLapsed'));
  await app.sees('Идэвхтэй захиалга (2)', 'Шүүлтүүр 1');
  await expect(cardsOf(app)).toHaveCount(1);

  await app.field(SEARCH).fill('цаас');
  await app.press('Бүгдийг харах');
  await expect(cardsOf(app)).toHaveCount(2);
  await expect(app.field(SEARCH)).toHaveCount(0);
});

test('deadlines and day headings follow the clock while the screen stays open', async ({
  app,
  backend,
}) => {
  const now = Date.now();
  const order = backend.get(pathOf('orgClaimed'));
  backend.clear('pickupOrders');
  const times = { claimedAt: new Date(now), expiresAt: new Date(now + 2 * HOUR_MS) };
  backend.put(pathOf('orgClaimed'), { ...order, ...times });
  await app.page.clock.setFixedTime(now);
  await app.signIn('center', '/ctr/active');
  await app.sees('Өнөөдөр', 'Хугацаа дуусахад 2 цаг');

  await app.page.clock.setFixedTime(now + DAY_MS);
  await app.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await app.sees('Өчигдөр', 'Хугацаа хэтэрсэн');
});

test('a settled order leaves the work tab and is counted in the calendar', async ({
  app,
  backend,
}) => {
  const now = Date.now();
  const path = pathOf('orgAwaitingPayment');
  const order = backend.get(path);
  backend.clear('pickupOrders');
  backend.put(path, { ...order, claimedAt: new Date(now) });
  await app.page.clock.setFixedTime(now);
  await app.signIn('center', '/ctr/active');
  await app.sees('Идэвхтэй захиалга (1)', 'Таны төлбөр хүлээгдэж байна');

  const settlement = backend.get(`verifications/${seededSettlementId('orgAwaitingPayment')}`);
  payCheckout(String(settlement?.chargeId));
  await app.sees('Идэвхтэй захиалга', 'Одоогоор гар дээр ажил алга.');
  await app.role('tab', 'Хуанли').click();
  await app.sees('1 захиалга', '1 захиалга · ~₮54,100', 'Нарлаг өргөө СӨХ', 'Дууссан');

  await app.press('Өмнөх сар');
  await app.sees('0 захиалга', 'Өдөр дээр дарж тэр өдрийн захиалгуудыг харна уу.');
  await app.press(/сарын 15, /);
  await app.sees('Тэр өдөр захиалга аваагүй байна.');

  backend.patch(path, { status: 'cancelled' });
  await app.role('tab', 'Цуцалсан 1').click();
  await app.sees('Цуцлагдсан', /^2 төрөл · /);
});

test('failed reads are shown as failures, beside the rows that did arrive', async ({
  app,
  backend,
}) => {
  const mendOrders = backend.failRead('pickupOrders');
  backend.failRead('verifications');
  await app.signIn('center', '/ctr/active');
  await app.sees('Алдаа гарлаа');
  await app.doesNotSee('Одоогоор гар дээр ажил алга.');

  await app.retryAfter(mendOrders);
  await expect(cardsOf(app).first()).toBeVisible();

  await app.role('tab', 'Төлбөр …').click();
  await app.sees('Цэг дээр ирж тушаасан', 'Алдаа гарлаа');

  backend.clear('pickupOrders');
  backend.clear('dropoffs');
  await app.doesNotSee('Цэг дээр ирж тушаасан');
  await app.sees('Идэвхтэй захиалга', 'Алдаа гарлаа');
  await app.doesNotSee('Төлөөгүй тооцоо алга.');
});

test('a point that has claimed nothing is sent to discovery', async ({ app }) => {
  await app.signIn('centerIncomplete', '/ctr/active');
  await app.sees('Идэвхтэй захиалга алга. Шинээр авч эхлээрэй.');
  await app.button('Захиалга авах').first().click();
  await app.isAt('/ctr/discover');
});
