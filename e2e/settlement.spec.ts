import type { Route } from '@playwright/test';

import { pickupOrders } from '../dev-backend/functions/orders/store';
import { updateProfile } from '../dev-backend/engine/users';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { pickupQrPath, tokenOf, typeCode } from './support/settlements';
import { expect, test } from './support/test';

const PLASTIC = 'Хуванцар сав';
const PAPER = 'Цаас';
const TYRE = 'Дугуй';

const photograph = (app: App, material: string) => app.pickPhoto(app.button(`Зураг: ${material}`));

test.beforeEach(({ backend: _seeded }) => {
  updateProfile('center', {
    buyList: [
      { materialId: 'plastic', pricePerUnitMnt: 600 },
      { materialId: 'paper', pricePerUnitMnt: 250 },
      {
        materialId: 'tyre',
        pricePerUnitMnt: 1000,
        variants: [{ label: 'Жийп', pricePerUnitMnt: 3000 }],
      },
    ],
  });
});

test("an order's estimates leave the weights already typed", async ({ app, backend }) => {
  const orderId = seededOrderId('orgClaimed');
  const deliver = backend.holdRead(`pickupOrders/${orderId}`);
  await app.signIn('center', `/ctr/pickup/${orderId}/intake`);
  await app.role('checkbox', PAPER).click();
  await app.field(PAPER).fill('75');
  deliver();

  await expect(app.field(PLASTIC)).not.toHaveValue('');
  await expect(app.field(PAPER)).toHaveValue('75');
});

test('a claimed order is weighed, scanned, confirmed, paid and rated by both sides', async ({
  app: point,
  otherApp: org,
  backend,
  camera,
}) => {
  test.slow();
  const orderId = seededOrderId('orgClaimed');
  const balance = () => Number(backend.get('wallets/org')?.balanceMnt);
  const balanceBefore = balance();
  backend.publish({ platformFeeRate: 0.07 });

  await point.signIn('center', `/ctr/pickup/${orderId}/intake`);
  await expect(point.field(PAPER)).toHaveValue('80');
  await point.field(PLASTIC).click();
  // A browser selects the estimate a moment later.
  await expect.poll(() => point.page.evaluate(() => String(getSelection()))).not.toBe('');
  await point.page.keyboard.type('12.5');
  await point.sees('₮ 27,500');
  await photograph(point, PLASTIC);
  await expect(point.button('QR үүсгэх')).toBeDisabled();
  await photograph(point, PAPER);
  await point.button('QR үүсгэх').dblclick();

  await point.sees('Уншуулахыг хүлээж байна', '12.5 кг × 600₮', '₮ 27,500');
  expect(await backend.received('generateVerificationQr')).toEqual({
    orderId,
    items: [
      { materialId: 'paper', quantity: 80 },
      { materialId: 'plastic', quantity: 12.5 },
    ],
    evidencePhotoUrls: Array(2).fill(expect.stringMatching(/^evidence\/center\//)),
  });
  const verifId = backend.get(`pickupOrders/${orderId}`)?.verificationId;

  await camera.show(point.role('img', 'Тооцооны QR'));
  await org.signIn('org', '/org');
  await org.press('QR уншуулах');
  await org.sees('80 кг × 250₮', '₮ 27,500');
  await expect(org.role('img', PAPER).first()).toBeVisible();
  await point.sees('Хэрэглэгч шалгаж байна');

  await org.button('Баталгаажуулах').dblclick();
  await org.sees('Цэг төлбөрөө хийж байна');
  await point.sees('Төлөх дүн', '₮ 27,500');
  await point.doesNotSee('Төлбөр симуляц (туршилт)');
  await point.checkout(point.button('Төлбөр төлөх'), 'close');
  await point.checkout(point.button('Төлбөр төлөх'), 'pay');

  await point.sees('₮ 27,500 төлбөр хийгдэж, хэрэглэгчид шилжлээ.');
  await org.sees('₮ 25,300 таны дансанд орлоо.');
  expect(balance() - balanceBefore).toBe(25_300);
  expect(backend.callsTo('finalizeVerification')).toEqual([{ verifId }]);
  // The camera has seen the code all along, but the covered scanner did not lock it again.
  expect(backend.callsTo('lockVerification')).toHaveLength(1);

  await org.press('Үнэлгээ өгөх');
  await org.sees('Ногоон эргэлт');
  await org.press('5 од');
  await org.press('Зөв жинлэсэн');
  await org.field('Тэмдэглэл (заавал биш)').fill(' Баярлалаа ');
  await org.press('Үнэлгээ илгээх');
  await org.sees('Үнэлгээ илгээгдлээ', 'Орлогоо хүлээж аваарай');
  await org.press('Болсон');
  await org.isAt('/org');
  camera.clear();
  await org.press('QR уншуулах');
  await org.sees('Код 30 минут хүчинтэй');

  await point.press('Үнэлгээ өгөх');
  await point.sees('Нарлаг өргөө СӨХ');
  await point.press('Үнэлгээ илгээх');
  await point.sees('Үнэлгээ илгээгдлээ');
  expect(backend.callsTo('submitRating')).toEqual([
    { scope: 'verification', verifId, score: 5, comment: 'Цагтаа ирсэн, Зөв жинлэсэн — Баярлалаа' },
    { scope: 'verification', verifId, score: 4, comment: 'Цагтаа ирсэн' },
  ]);
});

test('a walk-in is settled by the typed code and a simulated payment', async ({
  app: point,
  otherApp: household,
  backend,
  camera,
}) => {
  test.slow();
  backend.setTestMode(true);
  await camera.show('velm:u:99112233');
  await point.signIn('center', '/ctr/walkin/scan');
  await point.sees('Батын Сарнай', '99112233', 'Материал сонгоод доор нь зургаа оруулна уу.');
  camera.clear();

  await point.role('checkbox', TYRE).click();
  await point.field(TYRE).fill('2');
  await point.press('Жийп');
  await photograph(point, TYRE);
  await point.press('QR үүсгэх');
  await point.sees('2 ширхэг × 3,000₮');
  const verifId = point.page.url().split('/').at(-1);
  const code = tokenOf(`dropoffs/${verifId}`);
  await point.sees(code);

  await household.signIn('household', '/user');
  await household.press('QR уншуулах');
  await typeCode(household, ` ${code} `);
  await household.isAt(`/user/verify?verifId=${verifId}&scope=dropoff`);
  await household.press('Баталгаажуулах');
  await point.press('Төлбөр симуляц (туршилт)');

  await household.sees('₮ 5,700 таны дансанд орлоо.');
  await household.press('Үнэлгээ өгөх');
  await household.sees('Дахивар нөөцийн цэг', /^Тушаалт · \d+ сарын \d+$/);
});

test('an intake keeps what was entered through a failed upload and a refused call', async ({
  app,
  backend,
}) => {
  await app.signIn('center', `/ctr/pickup/${seededOrderId('sellClaimed')}/intake`);
  await app.field(PAPER).fill('1,5');
  const restoreUploads = backend.failRequest('/storage');
  await photograph(app, PAPER);
  await expect(app.role('alert')).toBeVisible();
  await expect(app.button('QR үүсгэх')).toBeDisabled();
  restoreUploads();

  await photograph(app, PAPER);
  const relent = backend.failCall('generateVerificationQr', 'Түр боломжгүй байна.');
  await app.press('QR үүсгэх');
  await app.sees('Түр боломжгүй байна.');
  relent();

  await app.role('checkbox', PAPER).click();
  await app.sees('₮ 0');
  await app.role('checkbox', PAPER).click();
  await app.press('QR үүсгэх');
  await app.sees('1.5 кг × 250₮');
  const [refused, accepted] = backend.callsTo('generateVerificationQr');
  expect(accepted).toEqual(refused);
});

test('a slow upload never replaces a retake, even across unticking its line', async ({
  app,
  backend,
}) => {
  await app.signIn('center', `/ctr/pickup/${seededOrderId('sellClaimed')}/intake`);
  const uploads: Route[] = [];
  await app.page.route(/\/storage/, (upload) => void uploads.push(upload));
  await photograph(app, PAPER);
  await app.sees('Байршуулж…');
  await app.role('checkbox', PAPER).click();
  await app.doesNotSee('Байршуулж…');
  await app.role('checkbox', PAPER).click();
  await photograph(app, PAPER);
  await expect.poll(() => uploads).toHaveLength(2);

  const [slow, retake] = uploads;
  await retake?.fulfill();
  await expect(app.button('QR үүсгэх')).toBeEnabled();
  await slow?.fulfill({ status: 500 });
  await slow?.request().response();
  await app.press('QR үүсгэх');
  await backend.received('generateVerificationQr');
});

test('a code lapses by the server’s clock, and a restart issues one for what was weighed', async ({
  app: point,
  otherApp: org,
  backend,
}) => {
  const lapsing = `verifications/${seededSettlementId('orgAwaitingScan')}`;
  const order = pickupOrders.update(seededOrderId('orgAwaitingScan'), ({ materials }) => ({
    materials: materials.map((row) => ({ ...row, estimatedQty: 99 })),
  }));
  // Clocks are set by hand, and the country has two time zones.
  await point.page.clock.install({ time: Date.now() + 3_600_000 });
  await point.signIn('center', pickupQrPath('orgAwaitingScan'));
  await point.sees(tokenOf(lapsing), /^Код [12]\d:\d\d хүчинтэй$/);
  backend.patch(lapsing, { qrExpiresAt: new Date(Date.now() + 2000) });
  await point.sees('Код хүчингүй болсон');
  await point.doesNotSee(tokenOf(lapsing));

  await point.press('Дахин эхлүүлэх');
  await expect(point.field('Гялгар уут')).toHaveValue('14');
  await point.role('checkbox', 'Гялгар уут').click();
  await expect(point.button(`Зураг: ${PLASTIC}`).locator('img')).toBeVisible();
  await point.press('QR үүсгэх');
  await point.sees('28 кг × 600₮');

  await org.signIn('org', '/org/orders/scan');
  await typeCode(org, tokenOf(lapsing));
  await org.sees('QR кодын хугацаа дууссан байна.');
  await expect(org.field('Кодыг буулгана уу')).toHaveValue(tokenOf(lapsing));

  const { verificationId } = pickupOrders.require(order.id);
  await org.field('Кодыг буулгана уу').fill(tokenOf(`verifications/${verificationId}`));
  await org.press('Үргэлжлүүлэх');
  await point.sees('Хэрэглэгч шалгаж байна');
});

test('a refused answer can be given again, and a dispute halts both sides', async ({
  app: point,
  otherApp: org,
  backend,
}) => {
  const verifId = seededSettlementId('org2InReview');
  await point.signIn('center', pickupQrPath('org2InReview'));
  await org.signIn('org2', `/org/orders/verify?verifId=${verifId}&scope=dropoff`);

  backend.failCall('finalizeVerification', 'Түр боломжгүй байна.');
  await org.press('Баталгаажуулах');
  await org.sees('Түр боломжгүй байна.');
  await expect(org.button('Баталгаажуулах')).toBeEnabled();

  await org.press('Маргалдах');
  const sheetError = org.role('dialog').getByRole('alert');
  await expect(org.button('Гомдол илгээх')).toBeDisabled();
  await expect(sheetError).toHaveCount(0);
  await org.role('radio', 'Хэмжээ зөрсөн').click();
  const relent = backend.failCall('submitDispute', 'Гомдол авах боломжгүй.');
  await org.press('Гомдол илгээх');
  await expect(sheetError).toHaveText('Гомдол авах боломжгүй.');
  relent();
  await org.press('Гомдол илгээх');

  await org.sees('Гомдол хүлээн авлаа');
  await point.sees('Маргаан гарсан');
  await point.doesNotSee('Уншуулахыг хүлээж байна', 'Хэрэглэгч шалгаж байна');
  expect(await backend.received('submitDispute', 2)).toEqual({
    scope: 'verification',
    verifId,
    reason: 'quantity_mismatch',
  });
});

test('a charge is cancelled with a reason, which the sheet keeps until then', async ({
  app: point,
  otherApp: household,
  backend,
}) => {
  const verifId = seededSettlementId('walkInAwaitingPayment');
  await household.signIn('household2', `/user/verify?verifId=${verifId}`);
  await household.sees('Цэг төлбөрөө хийж байна');
  await point.signIn('center', `/ctr/walkin/qr/${verifId}`);

  await point.press('Цуцлах');
  await point.field('Шалтгаан…').fill(' үл ');
  await expect(point.button('Тийм, цуцлах')).toBeDisabled();
  await point.field('Шалтгаан…').fill(' Жин буруу ');
  const relent = backend.failCall('centerCancelCharge', 'Түр боломжгүй байна.');
  await point.press('Тийм, цуцлах');
  await point.sees('Түр боломжгүй байна.');
  relent();

  await point.press('Болих');
  await point.press('Цуцлах');
  await point.press('Тийм, цуцлах');
  await point.isAt('/ctr');
  expect(await backend.received('centerCancelCharge', 2)).toEqual({
    verifId,
    scope: 'dropoff',
    reason: 'Жин буруу',
  });
  await household.sees('Цэгээс цуцалсан', 'Энэ баталгаажуулалт цуцлагдсан байна.');
});

test('a walk-in starts over at the lookup, and its first code is refused', async ({
  app: point,
  otherApp: household,
}) => {
  const first = seededSettlementId('walkInAwaitingScan');
  await point.signIn('center', `/ctr/walkin/qr/${first}`);
  await point.press('Дахин эхлүүлэх');
  await point.isAt('/ctr/walkin/lookup');
  await point.role('textbox').fill(ACCOUNTS.household2.phone);
  await point.press('Үргэлжлүүлэх');
  await point.role('checkbox', PAPER).click();
  await point.field(PAPER).fill('4');
  await photograph(point, PAPER);
  await point.press('QR үүсгэх');
  await point.sees('4 кг × 250₮');

  await household.signIn('household2', '/user/scan');
  await typeCode(household, tokenOf(`dropoffs/${first}`));
  await household.sees('QR кодын хугацаа дууссан байна.');
});

test('an id that would lead to another path reads as missing, and a failed read says so', async ({
  app,
  backend,
}) => {
  const verifId = seededSettlementId('orgCompleted');
  await app.signIn('center', `/ctr/pickup/x/qr?verifId=${verifId}%2F`);
  await app.sees('Энэ баталгаажуулалт олдсонгүй эсвэл уншигдсан байна.');

  await app.signIn('org', `/org/orders/verify?verifId=${verifId}%2Fa%2Fb`);
  await app.sees('Энэ баталгаажуулалт олдсонгүй.');
  backend.failRead('verifications');
  await app.restart(`/org/orders/verify?verifId=${verifId}`);
  await app.sees('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
});

test('a second rating is refused in a note and a toast, and the form keeps its choices', async ({
  app,
}) => {
  await app.signIn('household', `/user/rate?verifId=${seededSettlementId('walkInRated')}`);
  await app.press('2 од');
  await app.press('Үнэлгээ илгээх');
  await expect(app.text('Та энэ тооцоонд үнэлгээ өгсөн байна.')).toHaveCount(2);
  await app.sees('Тааруу');
  await expect(app.button('Үнэлгээ илгээх')).toBeEnabled();
});
