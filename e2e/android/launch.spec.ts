import { control } from '../../dev-backend/control';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { seededOrderId } from '../../dev-backend/seed/orders/ids';
import { CODE_STEP, confirmCode, logIn } from '../support/credentials';
import { breakAmount } from '../support/render-fault';
import { layoutFaults } from './inspect';
import { PUSH_TOKEN } from './phone/fetch-module';
import type { Phone } from './phone/phone';
import { expect, test } from './test';

const orderId = seededOrderId('orgClaimed');
const CLAIMED = { type: 'order_claimed', orderId };

/** Presses the back key until it closes the app, and returns the page from which it did. */
async function lastPageBehind(phone: Phone) {
  for (let presses = 0; presses < 4 && !phone.app.device.exited; presses += 1) {
    await phone.pressBackKey();
  }
  expect(phone.app.device.exited, 'the back key closes the app').toBe(true);
  return phone.path;
}

test('a first launch leads through sign-in to the home, and a restart keeps it', async ({
  phone,
}) => {
  const { email } = ACCOUNTS.household;
  const isSound = () => expect.poll(() => layoutFaults(phone.views)).toEqual([]);

  await phone.launch();
  await phone.isAt('/intro');
  await phone.press('Алгасах');
  await phone.press(/^Нэвтрэх/);
  await logIn(phone, email);

  await phone.sees('Тийм, асаая');
  await isSound();
  await phone.press('Тийм, асаая');
  await phone.sees(CODE_STEP);
  await isSound();
  await confirmCode(phone, control.mailTo(email).at(-1)?.code ?? '');

  await phone.isAt('/user');
  await expect
    .poll(() => control.callsTo('registerPushToken'))
    .toMatchObject([{ token: PUSH_TOKEN }]);
  expect([...phone.app.device.disk.secureStore.values()].join()).toContain(email);

  await phone.launch();
  await phone.isAt('/user');
});

test('a line that is connected but silent holds the splash for 15 s at most', async ({ phone }) => {
  phone.prepare('household');
  phone.expireToken();
  control.holdRequest('/');
  phone.start();
  expect(await phone.outlastSplash()).toBeLessThan(15_000);
  await phone.isAt('/user');
  // The database SDK may have noticed by now.
  phone.takeErrors();
});

const LINKS = [
  ['household', '/news/schools', '/user'],
  ['household', '/user/wallet', '/user'],
  ['household', '/user/center/center', '/user'],
  ['center', '/ctr/route', '/ctr'],
  ['admin', '/admin/videos', '/admin'],
] as const;

for (const [who, path, home] of LINKS) {
  test(`a link to ${path} starts the app there, and the back key leads home`, async ({ phone }) => {
    phone.prepare(who);
    await phone.launch({ link: `velmora://${path}` });

    await phone.isAt(path);
    expect(await lastPageBehind(phone)).toBe(home);
  });
}

test('the back key climbs the device price guide before it leaves', async ({ phone }) => {
  phone.prepare('household');
  await phone.launch({ link: 'velmora:///devices' });
  await phone.press(/^Гар утас/);
  await phone.press(/^Ухаалаг утас/);
  await phone.tapPush({});
  await phone.isAt('/profile/notifications');
  await phone.pressBackKey();
  await phone.sees('Асдаггүй');

  await phone.pressBackKey();
  await phone.sees('Товчлуурт утас');
  await phone.pressBackKey();
  await phone.sees('Юу тушаах вэ?');
  expect(await lastPageBehind(phone)).toBe('/user');
});

test('the back key closes the choice of a buying point before it leaves the form', async ({
  phone,
}) => {
  phone.prepare('org2');
  await phone.launch({ link: 'velmora:///org/create' });
  await phone.press(/^Аль ч цэг болно/);
  await phone.sees(/^Ногоон тэмдэг бүр/);

  await phone.pressBackKey();
  await phone.sees('Дарж тодорхой цэг сонгож болно');
  expect(await lastPageBehind(phone)).toBe('/org');
});

test('the back key stays on a page that waits for a once-only password', async ({ phone }) => {
  phone.prepare('admin');
  await phone.launch({ link: 'velmora:///admin/children' });
  await phone.press('Сурагчид');
  await phone.fill({ Нэр: 'Ганаа', Нас: '12' });
  const release = control.holdCall('staffCreateChild');
  await phone.press('Бүртгэх');
  await phone.pressBackKey();
  release();

  await phone.sees('Сурагч бүртгэгдлээ');
  expect(await lastPageBehind(phone)).toBe('/admin');
});

test('the back key, a link and a tapped push wait for the answer to a write', async ({ phone }) => {
  for (const [leave, path] of [
    [() => phone.openLink('velmora:///admin/logs'), '/admin/logs'],
    [() => phone.tapPush({ type: 'haul_refund_requested' }), '/admin/haul'],
  ] as const) {
    phone.prepare('admin');
    await phone.launch({ link: 'velmora:///admin/notifications' });
    await phone.fill({ Гарчиг: 'Сайн байна уу' });
    const release = control.holdCall('adminBroadcastNotification');
    await phone.press('Мэдэгдэл илгээх');
    await expect.poll(() => control.callsTo('adminBroadcastNotification')).toHaveLength(1);
    await phone.pressBackKey();
    await leave();
    await phone.isAt('/admin/notifications');
    release();
    await phone.isAt(path);
    control.reset();
  }
});

test('a tapped push opens its page, whether or not the app runs', async ({ phone }) => {
  phone.prepare('org');
  await phone.launch({ push: CLAIMED });
  await phone.isAt(`/org/orders/${orderId}`);
  expect(await lastPageBehind(phone)).toBe('/org');

  await phone.launch();
  await phone.isAt('/org');
  await phone.tapPush(CLAIMED);
  await phone.isAt(`/org/orders/${orderId}`);
  expect(await lastPageBehind(phone)).toBe('/org');
});

test("the router's own list of routes is an unknown path", async ({ phone }) => {
  phone.prepare('household');
  await phone.launch({ link: 'velmora:///_sitemap' });
  await phone.sees('Хуудас олдсонгүй.');
});

test('a row that cannot be rendered leaves the app running, and the back key in use', async ({
  phone,
}) => {
  control.patch('users/center/vehicles/bongo', { capacityKg: 7_777 });
  phone.prepare('center');
  await phone.launch();
  phone.app.runtime.run(breakAmount, 7_777);

  await phone.press('Машин');
  await phone.sees('Алдаа гарлаа');
  expect(phone.takeErrors()).toEqual([expect.stringContaining('No row for 7777')]);

  await phone.pressBackKey();
  await phone.isAt('/ctr');
});
