import { updateProfile } from '../dev-backend/engine/users';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { addToCart, BAGS } from './support/shop';
import { expect, test } from './support/test';

const ADDRESSES = '/profile/address';
const AREA_MISSING = 'Хадгалахын тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.';
const NAME_UNRESOLVED = 'Хаягийн нэр автоматаар тодорхойлогдсонгүй — гараар засаж болно.';

const searchBox = (app: App) => app.field('Хаягаа хайх (гудамж, байр, дугаар)…');

async function choose(app: App, field: string, option: string) {
  await app.press(new RegExp(`^${field} сонгох`));
  await app.press(option);
  await expect(app.button(`${field} сонгох: ${option}`)).toBeVisible();
}

test('a household searches, picks and saves its address, and the directory follows', async ({
  app,
  backend,
}) => {
  const { lat, lng } = PLACES.zaisan;
  const formatted = `${PLACES.zaisan.formatted}, Монгол улс`;
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');
  await app.doesNotSee('Ажлын хаяг');
  await app.press('Цэвэрлэх');

  await searchBox(app).pressSequentially('Зайсан');
  await app.press(/^Зайсан толгой/);
  expect(backend.requestsTo('/search').map((url) => url.searchParams.get('q'))).toEqual(['Зайсан']);
  await app.sees('Хан-Уул дүүрэг', 'Хороогоо сонгоно уу.');
  await expect(app.button('Хадгалах')).toBeDisabled();
  await expect(mapOf(app).markers).toHaveCount(1);

  await choose(app, 'Хороо', '11-р хороо');
  await app.field('Дэлгэрэнгүй хаяг').fill(' 12-р байр ');
  await app.press('Хадгалах');

  const area = { aimag: 'Улаанбаатар', district: 'HUD', khoroo: 11, detail: '12-р байр' };
  expect(await backend.received('setPersonalAddress')).toEqual({ formatted, lat, lng, ...area });
  await expect(app.button('Засах')).toBeVisible();
  await app.sees(formatted);

  await app.restart('/user/center');
  await expect(app.button(/ 0 м .*Хан-Уул дүүрэг/)).toBeVisible();
});

test('a parcel for another place does not carry the flat number of the old one', async ({
  app,
  backend,
}) => {
  const { formatted, lat, lng } = PLACES.zaisan;
  const personalAddress = { ...PLACES.sansar, detail: '12-р байр, 34 тоот' };
  updateProfile(ACCOUNTS.household.uid, { personalAddress });
  backend.setTestMode(true);
  await app.signIn('household', '/user/shop');
  await addToCart(app, BAGS);
  await app.press(/^Сагс — /);
  await app.role('radio', 'Хүргэлт').click();
  await app.sees(/34 тоот$/);

  await app.press('Хаяг сонгох');
  await searchBox(app).fill('Зайсан');
  await app.press(/^Зайсан толгой/);
  await app.press('Хадгалах');
  await app.press(/^Төлөх/);
  expect(await backend.received('createProductOrder')).toMatchObject({
    deliveryAddress: { formatted: `${formatted}, Монгол улс`, lat, lng },
  });
});

test('another text over a saved address is a search, until the same point is tapped for it', async ({
  app,
  backend,
}) => {
  const { lat, lng } = PLACES.zaisan;
  const personalAddress = { formatted: 'Хуучин нэр', lat, lng, district: 'HUD', khoroo: 11 };
  updateProfile(ACCOUNTS.household.uid, { personalAddress });
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');

  const { markers } = mapOf(app);
  await markers.evaluate((marker) => marker.setAttribute('title', 'The same page'));
  await searchBox(app).fill('Манай гэр');
  await app.sees('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.');
  await app.doesNotSee(AREA_MISSING);
  await expect(app.button('Хадгалах')).toBeDisabled();

  await markers.click();
  await expect(markers).toHaveAttribute('title', 'The same page');
  await app.press('Хадгалах');
  const saved = await backend.received('setPersonalAddress');
  expect(saved).toMatchObject({ formatted: 'Манай гэр', lat, lng });
});

test('with geocoding down, a tapped point is kept and can be named by hand', async ({
  app,
  backend,
}) => {
  const map = mapOf(app);
  backend.failRequest('/geocoder');
  await app.signIn('pupil', ADDRESSES);
  await app.press('Хаяг нэмэх');
  await choose(app, 'Аймаг / хот', 'Төв');
  await choose(app, 'Сум', 'Зуунмод');

  await map.tap(40, 40);
  await app.sees(NAME_UNRESOLVED);
  await expect(searchBox(app)).toHaveValue(
    /^Газрын зураг дээрх байршил \(47\.9[23]\d{3}, 106\.89\d{3}\)$/,
  );

  // The area was chosen by hand, so the district in this name does not replace it.
  await searchBox(app).fill('Баянгол зуслан');
  await app.press('Хадгалах');

  const tapped = backend.requestsTo('/reverse')[0]?.searchParams;
  expect(await backend.received('setPersonalAddress')).toEqual({
    formatted: 'Баянгол зуслан',
    lat: Number(tapped?.get('lat')),
    lng: Number(tapped?.get('lon')),
    aimag: 'Төв',
    soum: 'Зуунмод',
  });

  await app.press('Засах');
  await expect(app.button('Сум сонгох: Зуунмод')).toBeVisible();
  await app.doesNotSee(AREA_MISSING);
});

test('a name that comes late does not overwrite what was typed since', async ({ app, backend }) => {
  const record = `centers/${ACCOUNTS.center.uid}`;
  const ratingCount = backend.get(record)?.ratingCount;
  await app.signIn('center', ADDRESSES);
  await app.press('Засах');
  await app.press('Координатаа гараар оруулах');
  const answer = backend.holdRequest('/reverse');
  await app.field('Өргөрөг').fill('47.95');
  await app.field('Өргөрөг').press('Enter');
  await expect.poll(() => backend.requestsTo('/reverse')).toHaveLength(1);

  await searchBox(app).fill('Шинэ хашаа');
  const late = app.page.waitForResponse(/\/reverse/);
  answer();
  await (await late).finished();
  // The area still follows the point.
  await choose(app, 'Хороо', '4-р хороо');
  await expect(searchBox(app)).toHaveValue('Шинэ хашаа');
  await app.press('Хадгалах');

  await backend.received('setMainAddress');
  expect(backend.get(record)).toMatchObject({
    address: { formatted: 'Шинэ хашаа', lat: 47.95, lng: PLACES.hundredHomes.lng },
    ratingCount,
  });
});

test('a typed point is saved under its own name, also while its field is in focus', async ({
  app,
  backend,
}) => {
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');
  await app.press('Координатаа гараар оруулах');
  await app.field('Өргөрөг').fill('47,92');
  await expect(app.button('Хадгалах')).toBeDisabled();
  await expect(app.button('Хадгалах')).toBeEnabled();

  // As on a phone, where a tap on a button leaves the field in focus.
  await app.button('Хадгалах').dispatchEvent('click');
  const formatted = `${PLACES.sansar.formatted}, Монгол улс`;
  expect(await backend.received('setPersonalAddress')).toMatchObject({ formatted, lat: 47.92 });
});

test('without the map library the rest of the picker still works', async ({ app }) => {
  app.expectError(/Failed to load resource/);
  await app.page.route(/script\.generated/, (route) => route.abort());
  await app.signIn('pupil', ADDRESSES);
  await app.press('Хаяг нэмэх');
  await app.sees('Газрын зураг гарсангүй', 'Аппыг хааж дахин нээнэ үү.');

  await searchBox(app).fill('Сансар, Баянзүрх');
  await app.press(/^Сансар/);
  await app.sees('Баянзүрх дүүрэг');
});

test('the place is marked before its map is drawn, which waits for the connection', async ({
  app,
  backend,
}) => {
  const { drawn, markers } = mapOf(app);
  app.expectError(/Failed to load resource/);
  const mend = backend.failRequest('/styles/');
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');
  await expect(markers).toHaveCount(1);
  mend();
  await drawn();
});

test('a marker on a map that is not drawn yet does not take the name of another address', async ({
  app,
  backend,
}) => {
  app.expectError(/Failed to load resource/);
  backend.failRequest('/styles/');
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');
  await searchBox(app).fill('Яармаг, 14-р байр');
  await mapOf(app).markers.click({ force: true });
  await expect(searchBox(app)).toHaveValue(/^Сансар/);
});

test('the current position is where the phone is at the press', async ({
  app,
  backend,
  context,
}) => {
  const { lat, lng } = PLACES.zaisan;
  await app.signIn('household', ADDRESSES);
  await app.press('Засах');
  await context.setGeolocation({ latitude: lat, longitude: lng });
  await app.press('Одоогийн байршлыг ашиглах');
  await choose(app, 'Хороо', '4-р хороо');
  await app.press('Хадгалах');
  expect(await backend.received('setPersonalAddress')).toMatchObject({ lat, lng });
});

test("an organisation's second change in a week is refused, and the edit stays", async ({
  app,
}) => {
  const editWork = () => app.button('Засах').first().click();
  await app.signIn('org', ADDRESSES);
  await editWork();
  // Saved unchanged, it is no change.
  await app.press('Хадгалах');
  await editWork();
  await app.field('Дэлгэрэнгүй хаяг').fill('Шинэ байр');
  await app.press('Хадгалах');

  await editWork();
  await app.field('Дэлгэрэнгүй хаяг').fill('Өөр байр');
  await app.press('Хадгалах');
  await expect(app.role('alert')).toHaveText('Ажлын хаягийг 7 хоногт нэг удаа солих боломжтой.');
  await expect(app.field('Дэлгэрэнгүй хаяг')).toHaveValue('Өөр байр');

  await app.press('Цэвэрлэх');
  await expect(app.button('Хадгалах')).toBeDisabled();
  await app.press('Болих');
  await app.sees(PLACES.seoulStreet.formatted);
});

test('a new organisation is told what its address still needs, and moves on', async ({
  app,
  backend,
}) => {
  await app.signIn('pendingNoAddress');
  await app.isAt('/address');
  await app.sees('Алхам 1 / 2', 'Үргэлжлүүлэхийн тулд аймаг/хот, дүүрэг эсвэл сумаа сонгоно уу.');
  await choose(app, 'Аймаг / хот', 'Улаанбаатар');
  await choose(app, 'Дүүрэг', 'Сүхбаатар дүүрэг');
  await searchBox(app).fill('Манай байр');
  const khorooMissing = 'Хороогоо сонгоно уу.';
  await app.sees(khorooMissing);
  await choose(app, 'Хороо', '6-р хороо');
  await app.doesNotSee(khorooMissing);
  await app.sees('Газрын зураг дээр дарж байршлаа тэмдэглэнэ үү.');
  await expect(app.button('Үргэлжлүүлэх')).toBeDisabled();

  await app.press('Одоогийн байршлыг ашиглах');
  await app.sees(/^Сонгосон хаяг: Сүхбаатарын талбай/);
  await app.press('Үргэлжлүүлэх');
  expect(await backend.received('setMainAddress')).toMatchObject({ district: 'SBD', khoroo: 6 });
  await app.isAt('/kyc');

  await app.page.goBack();
  await expect(app.button('Үргэлжлүүлэх')).toBeEnabled();
});

test('the address step is left once the account is approved', async ({ app, backend }) => {
  await app.signIn('pendingWithAddress', '/address');
  await app.sees('Үндсэн хаяг');

  backend.patch(`users/${ACCOUNTS.pendingWithAddress.uid}`, { status: 'active' });
  await app.doesNotSee('Үндсэн хаяг');
  await app.isAt(/^\/(pending|ctr)$/);
});
