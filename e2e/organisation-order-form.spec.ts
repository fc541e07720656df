import { updateProfile } from '../dev-backend/engine/users';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { dayAfterTomorrow } from './support/requests';
import { expect, test } from './support/test';

const SUBMIT = 'Захиалга үүсгэх';

function material(app: App, name: string) {
  const row = app.role('group', name);
  const quantity = row.getByRole('textbox');
  const toggle = () => row.getByRole('checkbox').click();
  return {
    row,
    quantity,
    toggle,
    button: (label: string) => row.getByRole('button', { name: label, exact: true }),
    async order(amount: string) {
      await toggle();
      await quantity.fill(amount);
    },
  };
}

const toggleTime = (app: App, label: string) =>
  app.role('checkbox', new RegExp(`^${label}`)).click();

const coordinates = ({ lat, lng }: typeof PLACES.square) => ({ latitude: lat, longitude: lng });

test('an order of two materials reaches its page, the list and the home', async ({
  app,
  backend,
}) => {
  await app.signIn('org', '/org');
  await app.press('Дахивар тушаах');
  await app.sees('Үндсэн хаяг', PLACES.seoulStreet.formatted);

  const tyres = material(app, 'Дугуй');
  await tyres.order('3');
  await tyres.button('Нэмэх').click();
  await tyres.button('Жийп').click();
  await expect(tyres.row).toContainText('2,500₮/ширхэг');
  await material(app, 'Хуванцар сав').order('12.5');
  await app.press(/^Авах өдрөө сонгоно уу: Маргааш/);
  const day = dayAfterTomorrow();
  await app.press(new RegExp(`^${day} · `));
  for (const label of ['Өглөө', 'Өдөр', 'Орой', 'Өглөө']) await toggleTime(app, label);

  const answer = backend.holdCall('createPickupOrder');
  await app.button(SUBMIT).dblclick();
  await expect(app.button('Үүсгэж байна…')).toBeDisabled();
  answer();

  await app.sees(
    'Таны захиалга амжилттай бүртгэгдлээ',
    '2 төрөл',
    day,
    'Орой, Өглөө',
    'Аль ч цэг болно',
  );
  const date = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
  expect(await backend.received('createPickupOrder')).toEqual({
    addressId: 'primary',
    location: coordinates(PLACES.seoulStreet),
    materials: [
      { materialId: 'plastic', estimatedQty: 12.5 },
      { materialId: 'tyre', estimatedQty: 4, variantLabel: 'Жийп' },
    ],
    preferredWindows: [
      { date, timeOfDay: 'evening' },
      { date, timeOfDay: 'morning' },
    ],
    preferredCenterId: null,
  });

  const number = await app.text(/^#\w{6}$/).innerText();
  await app.press('Захиалгаа харах');
  await app.sees(
    `Захиалга ${number}`,
    'Нээлттэй',
    `${day} · Орой · ${day} · Өглөө`,
    '~12.5 кг',
    '~4 ширхэг',
  );

  const card = app.button(/Нээлттэй.*Хуванцар сав • Дугуй.*~₮17,500/);
  await app.press('Буцах');
  await app.isAt('/org/orders');
  await expect(card).toBeVisible();
  await app.press('Буцах');
  await app.isAt('/org');
  await expect(card).toBeVisible();
});

test('an incomplete form names what is missing, and a refusal keeps every entry', async ({
  app,
  backend,
}) => {
  await app.signIn('org', '/org/create');
  await toggleTime(app, 'Өглөө');
  await toggleTime(app, 'Өдөр');
  await app.press(SUBMIT);
  await app.sees(
    'Дутуу зүйл байна: материал, цагийн зурвас.',
    'Энд хоосон байна — дор хаяж нэг материал сонгоно уу',
    'Энд хоосон байна — дор хаяж нэгийг сонгоно уу',
  );

  const glass = material(app, 'Шил');
  await material(app, 'Цаас').order('20');
  await glass.order('0');
  await toggleTime(app, 'Орой');
  await app.press(SUBMIT);
  await app.sees('Дутуу зүйл байна: хэмжээ.');
  await expect(app.text(/^Энд хоосон байна/)).toHaveCount(1);
  await expect(glass.row).toContainText('Энд хоосон байна');
  expect(backend.callsTo('createPickupOrder')).toEqual([]);

  const relent = backend.failCall('createPickupOrder', 'Өнөөдрийн хязгаарт хүрсэн байна.');
  await glass.quantity.fill('7');
  await app.press(SUBMIT);
  await app.sees('Өнөөдрийн хязгаарт хүрсэн байна.');
  relent();
  await app.press(SUBMIT);
  await app.sees('Захиалга үүслээ');
  const [refused, accepted] = backend.callsTo('createPickupOrder');
  expect(accepted).toEqual(refused);
});

test('no order is sent from the wrong place while the address is unread', async ({
  app,
  backend,
}) => {
  backend.failRead(`users/${ACCOUNTS.org.uid}`, 'resource-exhausted');
  await app.signIn('org', '/org/create');
  await material(app, 'Цаас').order('20');
  await app.press(SUBMIT);
  await app.sees('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
  expect(backend.callsTo('createPickupOrder')).toEqual([]);
});

test.describe('without access to the position', () => {
  test.use({ permissions: [] });

  test('an order is sent from the main address alone', async ({ app, backend }) => {
    await app.signIn('org', '/org/create');
    await material(app, 'Цаас').order('20');
    await app.press('Одоогийн байршлыг ашиглах');
    await app.sees('Улаанбаатар (байршил тодорхойгүй)');
    await app.press(SUBMIT);
    await app.sees('Байршил тодорхойгүй');
    expect(backend.callsTo('createPickupOrder')).toEqual([]);

    await app.press('Үндсэн хаягийг ашиглах');
    await app.press(SUBMIT);
    await app.sees('Захиалга үүслээ');
  });
});

test('a chosen buying point warns of what it does not buy', async ({ app, backend }) => {
  await app.signIn('org', '/org/create');
  const tyres = material(app, 'Дугуй');
  await tyres.order('4');
  await tyres.button('Жийп').click();
  await material(app, 'Шил').order('30');
  await material(app, 'Цаас').order('20');
  await app.press('Одоогийн байршлыг ашиглах');
  await app.sees('Таны одоогийн байршил (GPS)');

  await app.press(/^Аль ч цэг болно/);
  await mapOf(app).marker('Ногоон эргэлт').dispatchEvent('click');
  await app.press(/^Ногоон эргэлт.*Сонгосон цэг/);
  await expect(app.role('radio', /^Ногоон эргэлт/)).toBeChecked();
  await app.role('radio', /^Эко дахивар.*Таны сонгосноос 2 зүйлийг авдаггүй/).click();
  await app.sees('Эко дахивар дараахыг авдаггүй', 'Шил, Дугуй');

  await app.press('Эдгээрийг захиалгаас хасах');
  await app.doesNotSee('Эко дахивар дараахыг авдаггүй');
  await tyres.toggle();
  await app.press(SUBMIT);

  await app.sees('Захиалга үүслээ', 'Эко дахивар');
  expect(await backend.received('createPickupOrder')).toEqual(
    expect.objectContaining({
      location: coordinates(PLACES.square),
      materials: [
        { materialId: 'paper', estimatedQty: 20 },
        { materialId: 'tyre', estimatedQty: 4 },
      ],
      preferredCenterId: ACCOUNTS.center2.uid,
    }),
  );
  await app.press('Бүх захиалга');
  await app.isAt('/org/orders');
});

test('an address that holds only a geo point still places the order', async ({ app, backend }) => {
  const location = coordinates(PLACES.gandan);
  backend.patch(`users/${ACCOUNTS.org.uid}`, {
    profile: { orgName: 'СӨХ', address: { formatted: 'Гандан', location } },
  });
  await app.signIn('org', '/org/create');
  await app.sees('Гандан');
  await material(app, 'Цаас').order('20');
  await app.press(SUBMIT);

  expect(await backend.received('createPickupOrder')).toMatchObject({ location });
});

test('a chosen buying point stands when the origin moves out of its reach', async ({
  app,
  backend,
  context,
}) => {
  const darkhan = { latitude: 49.4867, longitude: 105.9228 };
  await app.signIn('org', '/org/create');
  await material(app, 'Шил').order('30');
  await app.press(/^Аль ч цэг болно/);
  await app.role('radio', /^Эко дахивар/).click();
  await app.sees('Эко дахивар дараахыг авдаггүй');

  await context.setGeolocation(darkhan);
  await app.press('Одоогийн байршлыг ашиглах');
  await app.doesNotSee('Эко дахивар дараахыг авдаггүй');
  await app.press(SUBMIT);

  await app.sees('Захиалга үүслээ', 'Эко дахивар');
  expect(await backend.received('createPickupOrder')).toMatchObject({
    addressId: 'primary',
    location: darkhan,
    preferredCenterId: ACCOUNTS.center2.uid,
  });
});

test('a catalogue that cannot be read says so, and can be tried again', async ({
  app,
  backend,
}) => {
  const restore = backend.failRead('materials');
  await app.signIn('org', '/org/create');
  await app.sees('Алдаа гарлаа');

  await app.retryAfter(restore);
  await app.sees('Хуванцар сав');
});

test('a profile found incomplete on sending stops the order', async ({ app, backend }) => {
  updateProfile(ACCOUNTS.org.uid, { orgName: ' ' });
  // The gate shows the form while one of its reads is still pending.
  const deliver = backend.holdRead(`users/${ACCOUNTS.org.uid}/vehicles`);
  await app.signIn('org', '/org/create');
  await app.sees('Үндсэн хаяг');
  await material(app, 'Цаас').order('20');
  await app.press(SUBMIT);
  await app.isAt('/profile?complete=1');
  expect(backend.callsTo('createPickupOrder')).toEqual([]);

  deliver();
  await app.restart('/org/create');
  await app.sees('Профайл засах');
  await app.doesNotSee(SUBMIT);
});

test('an order whose answer was lost is looked for in the list', async ({ app, backend }) => {
  await app.signIn('org', '/org/create');
  await material(app, 'Цаас').order('20');
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('createPickupOrder');
  await app.press(SUBMIT);

  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.isAt('/org/orders');
});

for (const { who, strip, leadsTo, block } of [
  {
    who: 'orgLapsed',
    strip: /^Үйлчилгээний хугацаа дууссан/,
    leadsTo: '/profile/subscription',
    block: 'Багц сунгах',
  },
  {
    who: 'orgUnsigned',
    strip: /^Гэрээ баталгаажаагүй/,
    leadsTo: '/profile/contract',
    block: /^Үргэлжлүүлэхийн тулд гэрээний/,
  },
] as const) {
  test(`${who} is warned on the home and kept from the form`, async ({ app }) => {
    await app.signIn(who, '/org');
    await expect(app.button(strip)).toBeVisible();
    await app.press('Дахивар тушаах');
    await app.sees(block);
    await app.doesNotSee(SUBMIT);

    await app.press('Буцах');
    await app.press(strip);
    await app.isAt(leadsTo);
  });
}
