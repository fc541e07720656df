import { handinRequests } from '../dev-backend/functions/school/store';
import { wallets } from '../dev-backend/ledger';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seesFigures, startSession } from './support/school';
import { expect, test } from './support/test';

const REQUEST_QR = 'Бүртгэгчид үзүүлэх QR';

const activeRequest = () => handinRequests.get(ACCOUNTS.pupil.uid);

test('a prepared request is scanned and recorded, and pays cash and points', async ({
  app,
  otherApp,
  backend,
  camera,
}) => {
  startSession();
  wallets.update(ACCOUNTS.pupil.uid, { pointsBalance: 1000 });
  await app.signIn('pupil', '/child');
  await seesFigures(app, 'Миний оноо: 1,000', 'Тушаасан удаа: 3', 'Авсан мөнгө: ₮9,200');
  await app.press('Авчирсан зүйлээ бичих');
  await expect(app.button('QR үүсгэх')).toBeDisabled();
  await app.press(/Гар утас/);
  await app.press(/Ухаалаг утас/);
  await app.press('Нэмэх — Асдаг');
  await app.press('Нэмэх — Цаас');
  await app.field('Цаас, кг').fill('3,5');
  await app.press('QR үүсгэх');

  await camera.show(app.role('img', REQUEST_QR));
  const requestId = activeRequest()?.requestId;
  await otherApp.signIn('collector', '/collector/scan');
  await otherApp.sees('Болдын Анужин', /Сурагчийн бэлдсэн жагсаалт/);
  await expect(otherApp.field('Цаас, кг')).toHaveValue('3.5');
  await otherApp.field('Гар утас › Ухаалаг утас › Асдаг, ₮').fill('30000');
  await otherApp.press('Бүртгэх');
  await otherApp.sees('Оноо: +307');
  expect(await backend.received('recordChildHandin')).toMatchObject({ requestId });

  await app.press('Буцах');
  await seesFigures(app, 'Миний оноо: 1,307', 'Тушаасан удаа: 4', 'Авсан мөнгө: ₮39,900');
  await app.press('Бүгд');
  await app.field('Сургууль эсвэл зүйлээр хайх').fill('ЦААС');
  await app.sees('2 тушаалт');
  await app.press(/5-р сургууль.*₮30,700/);
  await app.sees('Даваагийн Мөнхзул', 'Улаанбаатар, Чингэлтэй', '₮700', 'Цуглуулсан оноо');
});

test('a request is edited, expires, is renewed and is cancelled', async ({ app, backend }) => {
  // The server's clock decides, not the phone's, which may be set wrong.
  await app.page.clock.install({ time: Date.now() + 3_600_000 });
  await app.signIn('pupil', '/child/prepare');
  await app.press('Нэмэх — Хуучин ном');
  await app.press('QR үүсгэх');
  await app.sees('1 ш', /^Хүчинтэй: ~3\d минут$/);
  const replacesRequestId = activeRequest()?.requestId;

  await app.restart();
  await app.press('Тоог засах');
  await app.sees(/өмнөх QR хүчингүй болно/);
  await app.button('Нэмэх — Хуучин ном').last().click();
  await app.press('QR үүсгэх');
  await app.sees('2 ш');
  const lines = [{ itemId: 'books', qty: 2 }];
  expect(await backend.received('createChildHandinRequest', 2)).toEqual({
    lines,
    replacesRequestId,
  });

  backend.advanceClock({ minutes: 32 });
  await app.page.clock.fastForward('32:00');
  await app.sees('Энэ QR-ийн хугацаа дууссан');
  await expect(app.role('img', REQUEST_QR)).toHaveCount(0);
  await app.press('Шинэ QR үүсгэх');
  await expect(app.role('img', REQUEST_QR)).toBeVisible();
  expect(await backend.received('createChildHandinRequest', 3)).toEqual({ lines });

  await app.press('QR-ээ цуцлах');
  await app.sees('Дээрээс ＋ дарж сонгоно уу.');
  expect(activeRequest()).toBeUndefined();
});

test('a request whose answer was lost is shown all the same', async ({ app, backend }) => {
  await app.signIn('pupil', '/child/prepare');
  await app.press('Нэмэх — Шил');
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('createChildHandinRequest');
  await app.press('QR үүсгэх');
  await expect(app.role('img', REQUEST_QR)).toBeVisible();
});

test('the personal code leads the collector to the pupil, and outlasts the connection', async ({
  app,
  otherApp,
  backend,
  camera,
}) => {
  startSession();
  await app.signIn('pupil', '/child');
  await app.sees('Хувийн код: 2468 1357');
  const reconnect = backend.cutConnection();
  await app.restart();
  await app.page.getByTestId('child-qr-card').click();
  await app.sees('2468 1357');
  await camera.show(app.role('img', 'Миний QR'));
  reconnect();
  await otherApp.signIn('collector', '/collector/scan');
  await otherApp.sees('Болдын Анужин', '24681357');
});

test('a pupil without a code is told whom to ask', async ({ app, backend }) => {
  backend.patch(`users/${ACCOUNTS.pupil.uid}`, { childCode: undefined });
  await app.signIn('pupil', '/child');
  await app.text('Сургууль дээр энэ кодоо үзүүлнэ.').click();
  await app.sees('Код хараахан үүсээгүй');
  await expect(app.role('img', 'Миний QR')).toHaveCount(0);
});

test('the history is narrowed by status and month, and its totals are not', async ({ app }) => {
  await app.signIn('pupil', '/child/history');
  await app.sees('4 тушаалт');
  await app.press('Төлөв: Бүх тушаалт');
  await app.role('dialog').getByText('Хүчингүй').click();
  await app.sees('1 тушаалт');

  await app.press('Хугацаа: Бүх хугацаа');
  await app.text(/ сар \(1\)$/).click();
  await app.sees('0 тушаалт', 'Хайлтад тохирох тушаалт алга.');
  await seesFigures(app, 'Тушаасан удаа: 3');
});

test('the list of items leaves out what is withdrawn and leads to the price guide', async ({
  app,
}) => {
  await app.signIn('pupil', '/child/items');
  await app.sees('Чихэвч', '₮600 / кг', '₮100–500 / ширхэг');
  await app.doesNotSee('Савны таг');
  await app.press(/^Компьютер/);
  await app.isAt(/^\/devices\?.*node=computer/);
});
