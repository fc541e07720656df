import { orderFunctions } from '../dev-backend/functions/orders/pickups';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { dayAfterTomorrow, requestCard } from './support/requests';
import { expect, test } from './support/test';

const OFFLINE = 'Сүлжээгүй байна. Шинэ мэдээлэл ирэхгүй.';
const SEND = 'Зарах хүсэлт илгээх';
const ADD_PHOTO = 'Зураг нэмэх (заавал биш)';
const CHANGE_PHOTO = 'Зураг солих';
const TERMS = 'Үйлчилгээний нөхцөлийг зөвшөөрч байна';
const QUESTION = 'Хүсэлтээ цуцлах уу?';
const HOUSEHOLD = `users/${ACCOUNTS.household.uid}`;

/** Fills the last row, which is still empty. */
async function offer(app: App, material: string, quantity: string) {
  await app.button('Материал сонгох…').last().click();
  await app.field('Материал хайх…').fill(material.toLowerCase());
  await app.role('radio', new RegExp(`^${material}`)).click();
  await expect(app.role('dialog')).toHaveCount(0);
  await app
    .field(/^Хэмжээ/)
    .last()
    .fill(quantity);
}

test('a request with a photo is sent, listed, claimed and cancelled', async ({ app, backend }) => {
  await app.signIn('household', '/user/sell');
  await app.sees(PLACES.sansar.formatted, 'Ханш хараахан заагаагүй материал');
  // Only the point is sent, so the form asks for nothing that would not move the truck.
  await app.doesNotSee('Аймаг / хот', 'Дэлгэрэнгүй хаяг');
  await expect(app.button(SEND)).toBeDisabled();
  await expect(app.role('radio', /^Маргааш/)).toBeChecked();

  await offer(app, 'Зэс', '12,5');
  await app.sees('Жишиг ханш: 18,000₮/кг', '225,000₮');
  await app.pickPhoto(app.button(ADD_PHOTO));
  expect(await backend.received('getR2UploadUrl')).toMatchObject({ label: 'copper' });
  await app.press('Мөр нэмэх');
  await offer(app, 'Дугуй', '4');
  await app.sees('Хэмжээ (ширхэг)', /^Суудлын машин ₮1,500 · Жийп ₮2,500/);
  await app.press('Мөр нэмэх');
  const day = dayAfterTomorrow();
  await app.role('radio', new RegExp(`^${day}`)).click();
  await app.role('checkbox', /^Өглөө/).click();
  await app.role('checkbox', /^Өглөө/).click();
  const letCreate = backend.holdCall('createSellRequest');
  await app.button(SEND).dblclick();
  await expect(app.button('Илгээж байна…')).toBeDisabled();
  await expect(app.button('Хүсэлтүүд')).toBeDisabled();
  letCreate();

  const date = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
  const photoPath = expect.stringMatching(/^http.*\/sell\//);
  expect(await backend.received('createSellRequest')).toEqual({
    addressId: 'primary',
    location: { latitude: PLACES.sansar.lat, longitude: PLACES.sansar.lng },
    materials: [
      { materialId: 'copper', estimatedQty: 12.5, unit: 'kg', askingPriceMnt: 18000, photoPath },
      { materialId: 'tyre', estimatedQty: 4, unit: 'piece', askingPriceMnt: 1500 },
    ],
    preferredWindows: [
      { date, timeOfDay: 'afternoon' },
      { date, timeOfDay: 'morning' },
    ],
  });
  await app.sees('Зарах хүсэлт үүслээ');
  await app.isAt('/user');
  expect(backend.callsTo('createSellRequest')).toHaveLength(1);
  expect(backend.callsTo('acceptTermsOfService')).toEqual([]);

  await app.restart('/user/sell');
  await app.press('Хүсэлтүүд');
  const { card, button } = requestCard(app, 'Зэс 12.5кг · Дугуй 4ширхэг');
  await expect(card).toContainText(
    new RegExp(`${day} · Өдөр.*${day} · Өглөө.*Нээлттэй.*₮ 231,000`),
  );
  await button('Цуцлах').click();
  await app.sees('Хүсэлт жагсаалтаас хасагдана.');
  await app.answer('Болих', QUESTION);

  const orderId = backend.list('pickupOrders', { orderKind: 'sell' }).at(-1)?.id ?? '';
  backend.call('center', orderFunctions.claimOrder, { orderId });
  backend.patch(`pickupOrders/${orderId}`, { claimedByCenterPhone: '+976 9111-0011;#' });
  await expect(card).toContainText(/Захиалга хүлээн авсан.*Ногоон эргэлт/);
  await button('Залгах').click();
  await expect.poll(() => app.openedLinks()).toEqual(['tel:+97691110011']);

  await button('Цуцлах').click();
  await app.sees('Цэг аль хэдийн хүлээн авсан байна. Цуцалбал тэдэнд мэдэгдэнэ.');
  await app.answer('Цуцлах', QUESTION);
  expect(await backend.received('cancelPickupOrder')).toEqual({ orderId });
  await app.sees('Хүсэлт цуцлагдлаа');
  await expect(card).toContainText('Цуцлагдсан');
  await expect(card.getByRole('button')).toHaveText(['Залгах']);
});

test('a failed upload and a refused call keep the form as it was', async ({ app, backend }) => {
  await app.signIn('household', '/user/sell');
  await offer(app, 'Зэс', '3');
  await app.pickPhoto(app.button(ADD_PHOTO), { bytes: 10_485_761 });
  await app.sees('Файл 10MB-аас бага байх ёстой.');
  await app.pickPhoto(app.button(ADD_PHOTO), { name: 'first.png' });
  await expect(app.button(CHANGE_PHOTO)).toBeVisible();
  await app.doesNotSee('Файл 10MB-аас бага байх ёстой.');
  const thumbnail = app.role('img', 'Зураг');
  const firstPicture = (await thumbnail.getAttribute('src')) ?? '';

  const mendUploads = backend.failCall('getR2UploadUrl', 'Сан дүүрсэн байна.');
  await app.pickPhoto(app.button(CHANGE_PHOTO), { name: 'second.jpg', mimeType: 'image/jpeg' });
  await app.sees('Сан дүүрсэн байна.');
  await expect(thumbnail).toHaveAttribute('src', firstPicture);
  mendUploads();

  // An upload holds the form back only for as long as its row is there.
  backend.holdCall('getR2UploadUrl');
  await app.press('Мөр нэмэх');
  await app.pickPhoto(app.button(ADD_PHOTO));
  await expect(app.button('Ачаалж байна…')).toBeDisabled();
  await expect(app.button(SEND)).toBeDisabled();
  await app.button('Мөр устгах').last().click();
  await expect(app.button('Мөр устгах')).toHaveCount(0);

  const mendSending = backend.failCall('createSellRequest', 'Түр боломжгүй байна.');
  await app.press(SEND);
  await app.sees('Түр боломжгүй байна.');
  mendSending();
  await app.press(SEND);
  expect(await backend.received('createSellRequest', 2)).toMatchObject({
    materials: [
      { materialId: 'copper', estimatedQty: 3, photoPath: expect.stringMatching(/png$/) },
    ],
  });
});

test.describe('without a saved address', () => {
  test('the form starts at the device, and asks for the terms', async ({ app, backend }) => {
    backend.patch(HOUSEHOLD, { profile: {} });
    await app.signIn('household', '/user/sell');
    await app.sees('Миний байршил');
    backend.patch(HOUSEHOLD, { profile: { address: PLACES.zaisan, addressId: 'home' } });
    await offer(app, 'Зэс', '1');
    await expect(app.button(SEND)).toBeDisabled();

    await app.role('checkbox', TERMS).click();
    app.expectError(/Failed to load resource/);
    backend.loseAnswer('acceptTermsOfService');
    await app.press(SEND);
    await app.sees('Хүсэлт үүсгэхэд алдаа гарлаа.');
    await expect(app.role('checkbox', TERMS)).toHaveCount(0);
    await app.press(SEND);
    expect(await backend.received('createSellRequest')).toMatchObject({
      addressId: 'home',
      location: { latitude: PLACES.square.lat, longitude: PLACES.square.lng },
    });
    await app.sees('Зарах хүсэлт үүслээ');
    expect(backend.callsTo('acceptTermsOfService')).toHaveLength(1);
  });

  test('the form starts at the device also in a browser that has yet to be allowed', async ({
    app,
    backend,
  }) => {
    await app.page.addInitScript(() => {
      const states: PermissionState[] = ['prompt'];
      navigator.permissions.query = async () =>
        ({ state: states.pop() ?? 'granted' }) as PermissionStatus;
    });
    backend.patch(HOUSEHOLD, { profile: {} });
    await app.signIn('household', '/user/sell');
    await app.sees('Миний байршил');
  });

  /** Keeps the device from answering until the returned function is called. */
  async function holdPosition({ page }: App) {
    await page.addInitScript(() => {
      const { geolocation } = navigator;
      const locate = geolocation.getCurrentPosition.bind(geolocation);
      geolocation.getCurrentPosition = (...args) => addEventListener('fix', () => locate(...args));
    });
    return () => page.evaluate(() => dispatchEvent(new Event('fix')));
  }

  test('half a point does not keep the form from starting at the device', async ({
    app,
    backend,
  }) => {
    backend.patch(HOUSEHOLD, { profile: {} });
    const locate = await holdPosition(app);
    await app.signIn('household', '/user/sell');
    await app.press('Координатаа гараар оруулах');
    await app.field('Өргөрөг').fill('47.');
    await locate();
    await app.sees('Миний байршил');
    await expect(app.field('Өргөрөг')).toHaveValue('47.');
  });

  test('a search goes nowhere until its place is chosen, whatever the device answers', async ({
    app,
    backend,
  }) => {
    backend.patch(HOUSEHOLD, { profile: {} });
    const locate = await holdPosition(app);
    await app.signIn('household', '/user/sell');
    await app.field(/^Хаягаа хайх/).fill('Зайсан');
    await locate();
    await offer(app, 'Зэс', '1');
    await app.role('checkbox', TERMS).click();
    await expect(app.button(SEND)).toBeDisabled();

    await app.press(/^Зайсан толгой/);
    await app.press(SEND);
    expect(await backend.received('createSellRequest')).toMatchObject({
      location: { latitude: PLACES.zaisan.lat, longitude: PLACES.zaisan.lng },
    });
  });

  test.describe('or access to the position', () => {
    test.use({ permissions: [] });

    test('nothing is sent until a place is chosen', async ({ app, backend }) => {
      backend.patch(HOUSEHOLD, { profile: { tosAcceptedVersion: 1 } });
      await app.signIn('household', '/user/sell');
      await offer(app, 'Зэс', '1');
      await app.press('Одоогийн байршлыг ашиглах');
      await app.sees('Байршил тодорхойгүй');
      await expect(app.button(SEND)).toBeDisabled();

      await app.press('Координатаа гараар оруулах');
      await app.fill({ Өргөрөг: '47.9', Уртраг: '106.9' });
      await expect(app.button(SEND)).toBeEnabled();
      await app.fill({ Уртраг: '' });
      await expect(app.button(SEND)).toBeDisabled();

      await app.field(/^Хаягаа хайх/).fill('Зайсан');
      await app.press(/^Зайсан толгой/);
      await expect(app.button(SEND)).toBeEnabled();

      // Allowed meanwhile, in the phone's settings.
      await app.page.context().grantPermissions(['geolocation']);
      await app.press('Одоогийн байршлыг ашиглах');
      await expect(app.field(/^Хаягаа хайх/)).toHaveValue(/^Сүхбаатарын талбай/);
    });
  });
});

test('the list recovers from a failed read and a refused cancellation', async ({
  app,
  backend,
}) => {
  const materials = [{ materialId: 'unlisted', estimatedQty: 2 }];
  backend.patch(`pickupOrders/${seededOrderId('sellOpen')}`, { materials });
  const mendRead = backend.failRead('pickupOrders');
  await app.signIn('household', '/user/sell-requests');
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await app.retryAfter(mendRead);

  const { card, button } = requestCard(app, 'unlisted 2кг');
  await expect(card).not.toContainText('Тооцоолсон дүн');
  backend.failCall('cancelPickupOrder', 'Цуцлах боломжгүй болсон.');
  await button('Цуцлах').click();
  await app.answer('Цуцлах', QUESTION);
  await app.sees('Цуцлах боломжгүй болсон.');
  await expect(button('Цуцлах')).toBeEnabled();

  backend.clear('pickupOrders', { orderKind: 'sell' });
  await app.sees('Зарах хүсэлт алга байна.');
});

test('a request whose answer was lost is looked for in the list before another is sent', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/sell');
  await offer(app, 'Зэс', '2');
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('createSellRequest');
  await app.press(SEND);

  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.isAt('/user/sell-requests');
  await expect(requestCard(app, 'Зэс 2кг').card).toContainText('Нээлттэй');
  await app.press('Буцах');
  await app.isAt('/user');
});

test('after a silent line, the list that is to be checked says that it may be old', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await app.signIn('household', '/user/sell');
  await offer(app, 'Зэс', '2');
  backend.holdRequest('/');
  await app.press(SEND);
  await app.page.clock.runFor(30_000);
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.isAt('/user/sell-requests');
  await app.sees(OFFLINE);
});

test('a request that cannot be sent offline keeps its form', async ({ app, backend }) => {
  await app.signIn('household', '/user/rates');
  await app.sees(/Хуванцар/);
  app.expectError(/Failed to load resource|AJAXError/);
  const reconnect = await app.loseConnection();
  await app.sees(OFFLINE);
  await app.press('Буцах');
  await app.press('Дахивар тушаах');
  await offer(app, 'Зэс', '2');
  await app.press(SEND);
  await app.sees(/^Сүлжээнд холбогдож чадсангүй/);
  await expect(app.field(/^Хэмжээ/)).toHaveValue('2');

  expect(backend.callsTo('createSellRequest')).toEqual([]);

  // Back on the line, it is sent, although the app may not know yet that it is.
  backend.loseAnswer('createSellRequest');
  reconnect();
  await app.press(SEND);
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.isAt('/user/sell-requests');
});
