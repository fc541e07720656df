import { checkouts, payCheckout } from '../dev-backend/engine/checkouts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { requestCard } from './support/requests';
import { expect, test } from './support/test';

const SEND = 'Үргэлжлүүлэх · Төлбөр төлөх';
const CREATED = 'Хог ачуулах хүсэлт үүслээ';
const PAY = 'Төлбөрөө хийх';
const REFUND = 'Төлбөрөө буцаан авах';
const REPORT = 'Юу болсон бэ?';

async function describeWaste(app: App, category: string, amount: string) {
  await app.press('Хог хаягдлын төрөл: Төрөл сонгох…');
  await app.press(category);
  await expect(app.role('dialog')).toHaveCount(0);
  await app.field('Хэмжээ').fill(amount);
}

async function expectEmptyForm(app: App, path: string) {
  await expect(app.button('Хог хаягдлын төрөл: Төрөл сонгох…')).toBeVisible();
  await expect(app.field('Хэмжээ')).toHaveValue('');
  await app.isAt(path);
}

test('a haul is left unpaid, paid from the list, and its fee asked back', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Барилгын хог', '12.5');
  await app.press('Нэгж: кг');
  await app.press('м³');
  await app.field('Тайлбар').fill('   ');
  await app.checkout(app.button(SEND), 'close');

  expect(await backend.received('createHaulOrder')).toEqual({
    addressId: 'primary',
    location: { latitude: PLACES.sansar.lat, longitude: PLACES.sansar.lng },
    category: 'Барилгын хог',
    amountValue: 12.5,
    unit: 'm3',
    preferredWindows: ['morning', 'afternoon'].map((timeOfDay) => ({
      date: expect.any(String),
      timeOfDay,
    })),
    returnUrl: expect.stringMatching(/\/payment\/return$/),
  });
  await expect(app.button('Илгээж байна…')).toBeDisabled();
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    expect(backend.callsTo('confirmPendingPayment')).toHaveLength(10);
  }).toPass({ intervals: [100] });
  await app.sees(/^Төлбөр хараахан баталгаажаагүй байна\./);
  await expect(app.field('Хэмжээ')).toHaveValue('12.5');

  await app.press('Хүсэлтүүд');
  const { card, button } = requestCard(app, 'Барилгын хог · 12.5 м³');
  await expect(card).toContainText(/Маргааш · Өглөө.*Төлбөр хүлээгдэж буй.*₮ [\d,]+/);
  await app.checkout(button(PAY));
  await backend.received('confirmPendingPayment', 11);
  await app.isAt('/user/haul-requests');
  await expect(card).toContainText('Нээлттэй');
  await expect(card.getByRole('button')).toHaveText([REFUND]);

  const relent = backend.failCall('requestHaulRefund', 'Түр боломжгүй байна.');
  await button(REFUND).click();
  await app.answer('Хүсэлт илгээх', 'Төлбөрөө буцаан авах уу?');
  await app.sees('Түр боломжгүй байна.');
  relent();
  await button(REFUND).click();
  await app.answer('Хүсэлт илгээх', 'Төлбөрөө буцаан авах уу?');
  const [order] = backend.list('pickupOrders', { wasteAmountValue: 12.5 });
  expect(await backend.received('requestHaulRefund', 2)).toEqual({ orderId: order?.id });
  await app.sees('Буцаалтын хүсэлт илгээгдлээ');
  await expect(card).toContainText(/Буцаалт хүлээгдэж буй.*Ачилт хийгдээгүй тул/);
  await expect(card.getByRole('button')).toHaveCount(0);
});

test('an unconfirmed haul is resumed, never ordered twice, and ends the form once paid', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '41');

  // The second time, the server is also asked before the page opens again.
  for (const asked of [10, 21]) {
    await app.checkout(app.button(SEND), 'close');
    await expect(async () => {
      await app.page.clock.fastForward(3000);
      expect(backend.callsTo('confirmPendingPayment')).toHaveLength(asked);
    }).toPass({ intervals: [100] });
    await app.sees(/^Төлбөр хараахан баталгаажаагүй байна\./);
  }
  expect(backend.callsTo('createHaulOrder')).toHaveLength(1);

  // A changed request that is refused does not make the form forget the order it has.
  backend.failCall('createHaulOrder', 'Хэмжээ хэт их байна.');
  await app.field('Хэмжээ').fill('4100');
  await app.press(SEND);
  await app.sees('Хэмжээ хэт их байна.');

  await app.press('Хүсэлтүүд');
  const { card, button } = requestCard(app, 'Ахуйн хог · 41 кг');
  await app.checkout(button(PAY));
  await expect(card).toContainText('Нээлттэй');
  await app.press('Буцах');
  await expectEmptyForm(app, '/user/haul');
});

test('a haul is locked while its photo goes up, and fails in our own words', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '40');
  await app.pickPhoto(app.button(/нэмэх/i));
  app.expectError(/Failed to load resource/);
  await app.page.route(/\/storage/, (upload) => upload.abort());
  await app.sees('1/4');
  const letUpload = backend.holdCall('getR2UploadUrl');
  // On a phone, pressing a button leaves the keyboard open on the field typed in last.
  await app.field('Хэмжээ').focus();
  await app.button(SEND).dispatchEvent('click');
  await expect(app.field('Хэмжээ')).toBeDisabled();
  await expect(app.field('Хэмжээ')).not.toBeFocused();
  letUpload();
  await app.sees('Хүсэлт үүсгэхэд алдаа гарлаа.');
  await expect(app.field('Хэмжээ')).toBeEnabled();
});

test('a haul whose form is left while its photo goes up is not ordered, in any name', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '40');
  await app.pickPhoto(app.button(/нэмэх/i));
  const release = backend.holdCall('getR2UploadUrl');
  await app.press(SEND);
  await backend.received('getR2UploadUrl');
  await app.switchTo('org');
  await app.isAt('/org');

  const stored = app.page.waitForResponse((response) => response.request().method() === 'PUT');
  release();
  await stored;
  await app.settles();
  expect(backend.callsTo('createHaulOrder')).toEqual([]);
});

test('a haul paid on the checkout page ends on an empty form', async ({ app }) => {
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '40');
  await app.checkout(app.button(SEND));

  await expectEmptyForm(app, '/user/haul');
});

test('an address that nobody finds is marked on the map, and the haul goes there', async ({
  app,
  backend,
}) => {
  backend.setTestMode(true);
  backend.failRequest('/geocoder');
  await app.signIn('household', '/user/haul');
  await app.sees(PLACES.sansar.formatted);
  await describeWaste(app, 'Ахуйн хог', '40');
  await app.field(/^Хаягаа хайх/).fill('Зайсан толгой, 24-р байр');
  await app.sees('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.');
  await expect(app.button(SEND)).toBeDisabled();

  await mapOf(app).tap(40, 40);
  await app.sees(/^Хаягийн нэр автоматаар тодорхойлогдсонгүй/, 'Зайсан толгой, 24-р байр');
  const tapped = backend.requestsTo('/reverse')[0]?.searchParams;
  await app.press(SEND);
  expect(await backend.received('createHaulOrder')).toMatchObject({
    location: { latitude: Number(tapped?.get('lat')), longitude: Number(tapped?.get('lon')) },
  });
});

test('a payment confirmed while the list is open leaves the list in place', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '40');
  backend.holdCall('confirmPendingPayment');
  await app.checkout(app.button(SEND), 'close');
  await app.press('Хүсэлтүүд');
  const { card } = requestCard(app, 'Ахуйн хог · 40 кг');
  await expect(card).toContainText('Төлбөр хүлээгдэж буй');

  payCheckout(checkouts.all().at(-1)?.id ?? '');
  await app.sees(CREATED);
  await expect(card).toContainText('Нээлттэй');
  await app.isAt('/user/haul-requests');
  await app.press('Буцах');
  await expectEmptyForm(app, '/user/haul');
});

test('a haul that was cancelled is not told as created when its money comes late', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('household', '/user/haul');
  await describeWaste(app, 'Ахуйн хог', '40');
  await app.checkout(app.button(SEND), 'close');
  await app.press('Хүсэлтүүд');
  const { card, button } = requestCard(app, 'Ахуйн хог · 40 кг');
  await button('Цуцлах').click();
  await app.answer('Цуцлах');
  await expect(card).toContainText('Цуцлагдсан');

  payCheckout(checkouts.all().at(-1)?.id ?? '');
  await app.page.clock.fastForward(3000);
  await app.press('Буцах');
  await app.sees(/^Төлбөр хараахан баталгаажаагүй байна\./);
  await app.doesNotSee(CREATED);
  await expect(app.button(SEND)).toBeEnabled();
});

test('an organisation sends photos once their upload works', async ({ app, backend }) => {
  backend.setTestMode(true);
  await app.signIn('org', '/org/haul');
  await app.sees(PLACES.seoulStreet.formatted);
  await describeWaste(app, 'Бусад', '0');
  await expect(app.button(SEND)).toBeDisabled();
  await app.field('Хэмжээ').fill('7');
  await app.field('Тайлбар').fill(' Хуучин тавилга ');
  for (const time of [/^Өглөө/, /^Өдөр/]) await app.role('checkbox', time).click();
  await expect(app.button(SEND)).toBeDisabled();
  for (const time of [/^Орой/, /^Өглөө/]) await app.role('checkbox', time).click();

  for (const [index, name] of ['a.png', 'b.jpg', 'c.webp', 'd.png'].entries()) {
    await app.pickPhoto(app.button('Нэмэх'), { name });
    await app.sees(`${index + 1}/4`);
  }
  await expect(app.button('Нэмэх')).toHaveCount(0);
  await app.press('Устгах: Зураг 2');
  await expect(app.button('Нэмэх')).toBeVisible();

  const mendUploads = backend.failCall('getR2UploadUrl', 'Сан дүүрсэн байна.');
  await app.press(SEND);
  await app.sees('Сан дүүрсэн байна.', '3/4');
  expect(backend.callsTo('createHaulOrder')).toEqual([]);
  mendUploads();

  await app.button(SEND).dblclick();
  await app.sees(CREATED);
  await expectEmptyForm(app, '/org/haul');
  expect(await backend.received('createHaulOrder')).toMatchObject({
    description: 'Хуучин тавилга',
    preferredWindows: [{ timeOfDay: 'evening' }, { timeOfDay: 'morning' }],
    wastePhotoUrls: [/png$/, /webp$/, /png$/].map((ending) => expect.stringMatching(ending)),
  });
  expect(backend.callsTo('acceptTermsOfService')).toEqual([]);

  await app.press('Хүсэлтүүд');
  await app.isAt('/org/haul-requests');
  await expect(requestCard(app, 'Бусад · 7 кг').card).toContainText('Нээлттэй');
});

test('an unpaid haul whose page will not open says so, and is cancelled', async ({
  app,
  backend,
}) => {
  const orderId = seededOrderId('haulUnpaid');
  await app.signIn('household', '/user/haul-requests');
  const { card, button } = requestCard(app, 'Цахим хог хаягдал · 25 кг');
  await app.page.evaluate(() => {
    window.open = () => null;
  });
  await button(PAY).click();
  await expect(app.role('alert')).toBeVisible();
  await expect(button(PAY)).toBeEnabled();

  const letCancel = backend.holdCall('cancelHaulOrder');
  await button('Цуцлах').click();
  await app.answer('Цуцлах', 'Хүсэлт цуцлах уу?');
  await expect(button('Цуцалж байна…')).toBeDisabled();
  letCancel();
  expect(await backend.received('cancelHaulOrder')).toEqual({ orderId });
  await expect(card).toContainText('Цуцлагдсан');
  await expect(card.getByRole('button')).toHaveCount(0);
});

test('a problem with the vehicle is reported', async ({ app, backend }) => {
  const note = app.field('Нэмж тайлбарлах (заавал биш)');
  const late = app.role('radio', 'Хугацаа хоцорсон');
  await app.signIn('household', '/user/haul-requests');
  await app.press('Асуудал мэдэгдэх');
  await late.click();
  await note.fill(' 2 цаг хүлээлээ ');

  const mendReports = backend.failCall('reportOrderIssue', 'Түр боломжгүй байна.');
  await app.press('Илгээх');
  await app.sees('Түр боломжгүй байна.');
  await expect(late).toBeChecked();
  await expect(note).toHaveValue(' 2 цаг хүлээлээ ');
  mendReports();

  await app.answer('Болих', REPORT);
  await app.press('Асуудал мэдэгдэх');
  await expect(app.button('Илгээх')).toBeDisabled();
  await expect(note).toHaveValue('');
  await app.role('radio', 'Машин ирээгүй').click();
  await note.fill('  ');
  await app.press('Илгээх');

  await app.sees('Мэдэгдэл илгээгдлээ', /^Таны мэдэгдлийг цэг рүү илгээсэн\./);
  await expect(app.role('dialog', REPORT)).toHaveCount(0);
  const orderId = seededOrderId('haulOnRoute');
  expect(backend.callsTo('reportOrderIssue')).toEqual([
    { orderId, reason: 'late', note: '2 цаг хүлээлээ' },
    { orderId, reason: 'not_arrived', note: null },
  ]);
});

test('a report whose answer was lost is looked for on the card before another is sent', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/haul-requests');
  await app.press('Асуудал мэдэгдэх');
  await app.role('radio', 'Бусад').click();
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('reportOrderIssue');
  await app.press('Илгээх');

  await app.sees(/^Серверээс хариу ирсэнгүй/, /^Таны мэдэгдлийг цэг рүү илгээсэн\./);
  await expect(app.role('dialog', REPORT)).toHaveCount(0);
});
