import { updateProfile } from '../dev-backend/engine/users';
import { orderFunctions } from '../dev-backend/functions/orders/pickups';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { cardOf } from './support/order-cards';
import { expect, test } from './support/test';

const SEARCH = 'Нэр, хаяг, материалаар хайх';
const TAKEN = 'Энэ захиалгыг өөр цэг авсан байна.';

/** 12 jeep tyres and 260 kg of metal. */
const TYRES = seededOrderId('org2Open');

const claimPath = (orderId: string) => `/ctr/discover/claim/${orderId}`;
/** The tab bar, which follows it, has a button of the same name. */
const claimButton = (app: App) => app.button('Захиалга авах').first();
const rowsOf = (app: App) => app.button(/\d\.\d км/);

test('the point’s own material and size prices revalue an order, live', async ({ app }) => {
  updateProfile('center', { buyList: [] });
  await app.signIn('center', '/ctr/discover');
  await app.role('tab', 'Жагсаалт').click();
  const row = app.button(/Дугуй, Төмөр/);
  await expect(row).toContainText('~135,000₮');

  const variants = [{ label: 'Жийп', pricePerUnitMnt: 3000 }];
  const tyre = { materialId: 'tyre', pricePerUnitMnt: 1000, variants };
  updateProfile('center', { buyList: [tyre] });
  await expect(row).toContainText('~153,000₮');

  await row.click();
  await app.sees(
    'Таны ханш 3,000₮/ширхэг · ~12 ширхэг',
    'Платформын ханш 450₮/кг · ~260 кг',
    '₮ 153,000',
    '₮ 135,000',
    /^1 материалыг ханшдаа оруулаагүй/,
  );

  updateProfile('center', { buyList: [tyre, { materialId: 'metal', pricePerUnitMnt: 500 }] });
  await app.sees('Таны ханш 500₮/кг · ~260 кг', '₮ 166,000');
  await app.doesNotSee(/материалыг ханшдаа оруулаагүй/);
});

test('an order is filtered, searched for and claimed, and a rival’s screen is disabled', async ({
  app,
  otherApp: rival,
  backend,
}) => {
  test.slow();
  await rival.signIn('center2', claimPath(TYRES));
  await expect(claimButton(rival)).toBeEnabled();
  await expect(mapOf(rival).markers).toHaveCount(2);
  await app.signIn('center', '/ctr/discover');
  await app.sees('6 захиалга', 'Танайхыг хүссэн');

  await app.press('Шүүлтүүр');
  await app.role('radio', 'ААН — Аж ахуйн нэгж, 2').click();
  await expect(app.role('radio', 'Хог ачуулах, 0')).toBeVisible();
  await app.press('Болсон');
  await app.sees('Шүүлтүүр 1', '2 захиалга');
  await app.field(SEARCH).fill('шил');
  await app.sees('Хайлт, шүүлтүүрт тохирох захиалга алга.', '0 захиалга');
  await app.field(SEARCH).fill('ДУГУЙ');

  const { markers } = mapOf(app);
  await expect(markers).toHaveCount(2);
  await markers.first().click();
  await markers.last().click();
  await app.isAt(claimPath(TYRES));
  await app.press('Буцах');
  await expect(app.field(SEARCH)).toHaveValue('ДУГУЙ');

  await rowsOf(app).click();
  await claimButton(app).dblclick();
  await app.isAt('/ctr/active');
  await app.sees('Захиалга авлаа');
  await expect(cardOf(app, 'org2Open')).toContainText('Хүлээж авах');
  expect(backend.callsTo('claimOrder')).toEqual([{ orderId: TYRES }]);

  await rival.sees(TAKEN);
  await expect(claimButton(rival)).toBeDisabled();
});

test('a refused claim can be tried again, and a cancelled order is not blamed on a rival', async ({
  app,
  backend,
}) => {
  backend.failCall('claimOrder', 'Түр хүлээнэ үү.');
  await app.signIn('center', claimPath(TYRES));
  await claimButton(app).click();
  await app.sees('Түр хүлээнэ үү.');
  await expect(claimButton(app)).toBeEnabled();

  backend.call('org2', orderFunctions.cancelPickupOrder, { orderId: TYRES });
  await app.sees('Цуцлагдсан');
  await app.doesNotSee(TAKEN);
  await expect(claimButton(app)).toBeDisabled();

  backend.remove(`pickupOrders/${TYRES}`);
  await app.sees('Захиалга олдсонгүй.');
});

test('a point with an incomplete profile may look, but not claim', async ({ app }) => {
  await app.signIn('centerIncomplete', '/ctr/discover');
  await rowsOf(app).first().click();
  await app.sees('Профайлаа гүйцээнэ үү', 'Тээврийн хэрэгсэл');
});

test('a failed read is not an empty market, and a search in force stays in sight', async ({
  app,
  backend,
}) => {
  const mend = backend.failRead('pickupOrders');
  await app.signIn('center', '/ctr/discover');
  await expect(app.button('Дахин оролдох')).toBeInViewport();
  await app.doesNotSee('Одоогоор авах захиалга алга.');

  await app.retryAfter(mend);
  await app.field(SEARCH).fill('цаас');
  backend.clear('pickupOrders', { status: 'open' });
  await app.sees('Одоогоор авах захиалга алга.');
  await app.press('Хайлт цэвэрлэх');
  await expect(app.field(SEARCH)).toHaveCount(0);
});

test('of a thousand open orders only the nearest are drawn, and all are searched', async ({
  app,
  backend,
}) => {
  test.slow();
  const model = backend.get(`pickupOrders/${TYRES}`);
  backend.clear('pickupOrders', { status: 'open' });
  for (let n = 1; n <= 1000; n += 1) {
    const location = { latitude: 47.95 + n / 2000, longitude: 106.92 };
    backend.put(`pickupOrders/bulk-${n}`, { ...model, requesterName: `Айл ${n}.`, location });
  }

  await app.signIn('center', '/ctr/discover');
  await app.sees('1000 захиалга');
  await app.role('tab', 'Жагсаалт').click();
  await expect(rowsOf(app).first()).toContainText('Айл 1.');
  expect(await rowsOf(app).count()).toBeLessThan(50);

  await app.field(SEARCH).fill('айл 1000.');
  await expect(rowsOf(app)).toHaveText([/Айл 1000\./]);
});
