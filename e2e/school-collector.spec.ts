import { now } from '../dev-backend/engine/clock';
import { schoolFunctions } from '../dev-backend/functions/school/programme';
import { requestFunctions } from '../dev-backend/functions/school/requests';
import {
  childHandins,
  handinRequests,
  schools,
  sessions,
} from '../dev-backend/functions/school/store';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { seesFigures, startSession } from './support/school';
import { expect, test } from './support/test';

const { pupil, pupil2 } = ACCOUNTS;

async function find(app: App, childCode: string) {
  await app.field('Код эсвэл нэр').fill(childCode);
  await app.press('Хайх');
}

test('a collector starts at a new school, records a pupil and closes', async ({ app, backend }) => {
  await app.signIn('collector', '/collector');
  await app.field('Сургуулийн нэрийг бичих').fill(' 23-р сургууль ');
  await app.press('Ажлаа эхлүүлэх');
  await app.sees('Аймаг/нийслэл ба дүүрэг/сумаа сонгоно уу.');
  await app.press('Дүүрэг: Дүүрэг сонгох');
  await app.text('Чингэлтэй').click();
  await app.field('Хороо (заавал биш)').fill('7');
  await app.press('Ажлаа эхлүүлэх');
  await app.sees('23-р сургууль', 'Улаанбаатар, Чингэлтэй, 7-р хороо', 'Хараахан бүртгэл алга.');

  await app.button('Сурагч бүртгэх').first().click();
  await app.text('Нэр эсвэл кодоор хайх').click();
  await app.field('Код эсвэл нэр').fill(pupil.childCode);
  await app.press('Хайх');
  await app.press('Бүртгэх');
  await app.sees('Дор хаяж нэг зүйл оруулна уу.');
  await app.field('Хуванцар сав, кг').fill('2.5');
  await app.field('Хуучин ном, ш').fill('3');
  await app.field('Хуучин ном, ₮').fill('900');
  await app.sees('₮1,500', '₮2,400');
  await app.press('Бүртгэх');

  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮2,400', 'Оноо: +24');
  expect(await backend.received('recordChildHandin')).toEqual({
    sessionId: sessions.find({ status: 'open' })?.id,
    childUid: pupil.uid,
    lines: [
      { itemId: 'mat_plastic', qty: 2.5 },
      { itemId: 'books', qty: 3, amountMnt: 900 },
    ],
    clientRef: expect.any(String),
  });

  await app.press('Ажлын дэлгэц рүү');
  await seesFigures(app, 'Сурагчид: 1', 'Тушаалт: 1', 'Төлсөн мөнгө: ₮2,400');
  await app.sees('Хуванцар сав · 2.5 кг, Хуучин ном · 3 ширхэг');

  const mend = backend.failCall('closeCollectionSession', 'Түр саатал.');
  await app.press('Ажлаа дуусгах');
  await app.press('Тийм, дуусгах');
  await app.sees('Түр саатал.');
  mend();
  await app.press('Тийм, дуусгах');
  await expect(app.field('Сургуулийн нэрийг бичих')).toHaveValue('');

  await app.restart('/collector/schools');
  await app.sees('23-р сургууль', '1 удаа · 1 тушаалт', '₮2,400');
});

test('a pupil is paid nothing before every item on the request has its price', async ({
  app,
  backend,
}) => {
  startSession();
  const phone = { itemId: 'phone', qty: 1, name: 'Утас', priceMinMnt: 3000, priceMaxMnt: 3000 };
  const lines = encodeURIComponent(JSON.stringify([phone, { itemId: 'mat_paper', qty: 4 }]));
  const deliver = backend.holdRead('childItems');
  await app.signIn('collector', `/collector/record?childUid=${pupil.uid}&lines=${lines}`);
  await app.sees('Бэлнээр өгөх дүн', '…');
  await expect(app.button('Бүртгэх')).toBeDisabled();
  deliver();
  await app.sees('₮3,800');
  await expect(app.button('Бүртгэх')).toBeEnabled();
});

test('a registered school is sent by its id alone, and a new place unchooses it', async ({
  app,
  backend,
}) => {
  const chooseSchool = async () => {
    await app.press('Бүртгэлтэй сургууль: Жагсаалтаас сонгох');
    await app.text('84-р сургууль').click();
  };
  await app.signIn('collector', '/collector');
  await chooseSchool();
  await expect(app.field('Сургуулийн нэрийг бичих')).toHaveCount(0);
  await app.press('Дүүрэг: Дүүрэг сонгох');
  await app.text('Баянзүрх').click();
  await chooseSchool();
  await app.press('Ажлаа эхлүүлэх');

  const schoolId = schools.find({ name: '84-р сургууль' })?.id;
  expect(await backend.received('startCollectionSession')).toEqual({ schoolId });
  await app.sees('Ажиллаж байна');
});

test('a retry after a lost answer records once; the next pupil starts afresh', async ({
  app,
  backend,
}) => {
  const sessionId = startSession();
  backend.failRead('childHandins');
  const lines = encodeURIComponent('[null,{"itemId":"mat_paper","qty":4}]');
  await app.signIn(
    'collector',
    `/collector/record?childUid=${pupil.uid}&requestId=r1&lines=${lines}`,
  );
  await expect(app.field('Цаас, кг')).toHaveValue('4');
  await app.field('Тэмдэглэл (заавал биш)').fill('Нойтон');

  app.expectError(/Failed to load resource/);
  const mend = backend.loseAnswer('recordChildHandin');
  await app.press('Бүртгэх');
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  // It may have been recorded, so only the very same can be sent again.
  await expect(app.field('Цаас, кг')).toBeDisabled();
  mend();
  await app.press('Бүртгэх');
  await app.sees('Оноо: +8');
  expect(childHandins.where({ sessionId })).toMatchObject([
    { totalAmountMnt: 800, note: 'Нойтон' },
  ]);

  await app.press('Дараагийн сурагч');
  await app.field('Код эсвэл нэр').fill('н ');
  await app.field('Код эсвэл нэр').press('Enter');
  await app.press(/Тэнгис/);
  await app.doesNotSee(/Сурагчийн бэлдсэн жагсаалт/);
  await app.field('Шил, кг').fill('0.5');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮50');
  await app.doesNotSee(/^Оноо/);
  expect(await backend.received('recordChildHandin', 3)).toEqual({
    sessionId,
    childUid: pupil2.uid,
    lines: [{ itemId: 'mat_glass', qty: 0.5 }],
    clientRef: expect.any(String),
  });
  expect(childHandins.where({ sessionId })).toHaveLength(2);
});

test('a hand-in whose answer was lost is paid once, as it was sent, also from a new form', async ({
  app,
  backend,
}) => {
  const sessionId = startSession();
  backend.failRead('childHandins');
  const paper = app.field('Цаас, кг');
  const record = async (childCode: string, qty: string) => {
    await find(app, childCode);
    await paper.fill(qty);
    await app.press('Бүртгэх');
  };
  await app.signIn('collector', '/collector/record');
  app.expectError(/Failed to load resource/);
  const mend = backend.loseAnswer('recordChildHandin');
  await record(pupil.childCode, '25');
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  mend();
  await app.press('Өөр сурагч сонгох');
  await record(pupil2.childCode, '4');
  await app.press('Ажлын дэлгэц рүү');

  const withdraw = (active: boolean) => backend.patch('childItems/mat_paper', { active });
  withdraw(false);
  await app.button('Сурагч бүртгэх').first().click();
  await app.text('Нэр эсвэл кодоор хайх').click();
  await find(app, pupil.childCode);
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await expect(paper).toHaveValue('25');
  await expect(paper).toBeDisabled();
  await app.press('Бүртгэх');
  await app.sees('₮5,000');
  withdraw(true);
  expect(childHandins.where({ sessionId })).toHaveLength(2);

  // Whatever else the pupil brings is a hand-in of its own, and so is the same again.
  for (const qty of ['1', '25']) {
    await app.press('Дараагийн сурагч');
    await record(pupil.childCode, qty);
    await app.sees('Сурагчид бэлнээр өгөх дүн');
  }
  expect(childHandins.where({ sessionId })).toHaveLength(4);
});

test('once the records show a hand-in whose answer was lost, the form is free for new goods', async ({
  app,
  backend,
}) => {
  const sessionId = startSession();
  const paper = app.field('Цаас, кг');
  await app.signIn('collector', `/collector/record?childUid=${pupil.uid}`);
  app.expectError(/Failed to load resource/);
  const mend = backend.loseAnswer('recordChildHandin');
  await paper.fill('25');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮5,000', 'Оноо: +50');
  mend();

  await app.press('Дараагийн сурагч');
  await find(app, pupil.childCode);
  await app.sees('Хариу ирээгүй тушаалт бүртгэгдсэн байна: ₮5,000');
  await expect(paper).toHaveValue('');

  // It stays over once two hundred later ones have pushed it out of the list.
  const recorded = childHandins.require(childHandins.find({ sessionId })?.id ?? '');
  const later = { ...recorded, childUid: pupil2.uid, createdAt: now() };
  for (let count = 0; count < 200; count += 1) childHandins.add(later);
  await app.doesNotSee(/^Хариу ирээгүй тушаалт/);
  await paper.fill('3');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮600');
  expect(childHandins.where({ childUid: pupil.uid, sessionId })).toHaveLength(2);
});

test('a list that is scanned again after a lost answer shows what was recorded of it', async ({
  app,
  backend,
  camera,
}) => {
  const sessionId = startSession();
  const { qrValue } = backend.call('pupil', requestFunctions.createChildHandinRequest, {
    lines: [{ itemId: 'mat_paper', qty: 25 }],
  });
  const request = handinRequests.require(pupil.uid);
  const reveal = backend.holdRead('childHandins');
  await camera.show(qrValue);
  await app.signIn('collector', '/collector/scan');
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('recordChildHandin');
  await app.press('Бүртгэх');
  await app.sees(/^Серверээс хариу ирсэнгүй/);

  // A server may keep the list until it expires.
  handinRequests.set(pupil.uid, request);
  await app.press('Буцах');
  await app.button('Сурагч бүртгэх').first().click();
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.press('Өөр сурагч сонгох');
  reveal();
  await find(app, pupil.childCode);
  await app.sees('Хариу ирээгүй тушаалт бүртгэгдсэн байна: ₮5,000');
  await app.press('Буцах');
  await app.button('Сурагч бүртгэх').first().click();
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮5,000');
  expect(childHandins.where({ sessionId })).toHaveLength(1);

  // The cash has been handed over, so the same code now stands for new goods.
  await app.press('Ажлын дэлгэц рүү');
  await app.button('Сурагч бүртгэх').first().click();
  await app.sees('Хариу ирээгүй тушаалт бүртгэгдсэн байна: ₮5,000');
  await app.field('Цаас, кг').fill('3');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮600');
});

test('a hand-in without an answer ends when it is voided, and at a log-out', async ({
  app,
  backend,
}) => {
  const sessionId = startSession();
  const paper = app.field('Цаас, кг');
  const reveal = backend.holdRead('childHandins');
  await app.signIn('collector', `/collector/record?childUid=${pupil.uid}`);
  app.expectError(/Failed to load resource/);
  const mend = backend.loseAnswer('recordChildHandin');
  await paper.fill('25');
  await app.press('Бүртгэх');
  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await expect(paper).toBeDisabled();
  await expect(app.button('Бүртгэх')).toBeDisabled();

  const handinId = childHandins.find({ sessionId })?.id ?? '';
  backend.call('collector', schoolFunctions.voidChildHandin, { handinId, reason: 'Буруу' });
  reveal();
  await expect(paper).toHaveValue('');
  await app.page.route(/recordChildHandin$/, (call) => call.abort(), { times: 1 });
  await paper.fill('3');
  await app.press('Бүртгэх');
  await expect(paper).toBeDisabled();
  mend();

  await app.press('Буцах');
  await app.press('Профайл');
  await app.press('Гарах');
  await app.answer('Гарах');
  await app.isAt('/signup');
  await app.switchTo('collector');
  await app.button('Сурагч бүртгэх').first().click();
  await app.text('Нэр эсвэл кодоор хайх').click();
  await find(app, pupil.childCode);
  await expect(paper).toHaveValue('');
  await paper.fill('4');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮800');
  expect(childHandins.where({ sessionId, status: 'recorded' })).toHaveLength(1);
});

test('a hand-in that fails on the server is mended and sent again under its reference', async ({
  app,
  backend,
}) => {
  const sessionId = startSession();
  const refs: unknown[] = [];
  app.page.on('request', (request) => {
    if (request.method() !== 'POST' || !request.url().endsWith('/recordChildHandin')) return;
    refs.push(request.postDataJSON().data.clientRef);
  });
  await app.signIn('collector', `/collector/record?childUid=${pupil.uid}`);
  await app.fill({ 'Хуучин ном, ш': '3', 'Хуучин ном, ₮': '90000' });
  app.expectError(/Failed to load resource/);
  await app.page.route(/recordChildHandin$/, (call) => call.abort(), { times: 1 });
  await app.press('Бүртгэх');
  await app.sees(/^Серверээс хариу ирсэнгүй/);

  await app.press('Өөр сурагч сонгох');
  await app.field('Код эсвэл нэр').fill(pupil.childCode);
  await app.press('Хайх');
  const mend = backend.failCall('recordChildHandin', 'INTERNAL', 'internal');
  await app.press('Бүртгэх');
  await app.sees('Бүртгэхэд алдаа гарлаа.');
  await app.field('Хуучин ном, ш').fill('2');
  mend();
  await app.press('Бүртгэх');
  await app.sees(/хязгаарт багтахгүй/);
  await app.field('Хуучин ном, ₮').fill('900');
  await app.press('Бүртгэх');
  await app.sees('Сурагчид бэлнээр өгөх дүн', '₮900');

  expect(childHandins.where({ sessionId })).toMatchObject([{ totalAmountMnt: 900 }]);
  expect(refs).toEqual(Array(4).fill(refs[0]));
});

test('a pupil registered on the spot signs in with the credentials shown', async ({
  app,
  otherApp,
  backend,
}) => {
  const sessionId = startSession();
  await app.signIn('collector', '/collector/record');
  await app.field('Код эсвэл нэр').fill('Ганаа');
  await app.press('Хайх');
  await app.press('Шинээр бүртгэх');
  await app.field('Сурагчийн нэр').fill('Сүхийн Ганаа');
  await app.field('Нас').fill('20');
  await app.press('Бүртгэх');
  await app.sees('Насыг 5-19 хооронд бичнэ үү.');
  await app.field('Нас').fill('11');

  const release = backend.holdCall('staffCreateChild');
  await app.press('Бүртгэх');
  expect(await backend.received('staffCreateChild')).toEqual({
    displayName: 'Сүхийн Ганаа',
    age: 11,
    sessionId,
  });
  await expect(app.button('Болих')).toBeDisabled();
  await app.page.getByTestId('backdrop').dispatchEvent('click');
  await app.page.keyboard.press('Escape');
  release();

  const shown = (label: string) => app.role('group', label).getByText(/^\w+$/).innerText();
  const [username, password] = [await shown('Нэвтрэх нэр'), await shown('Нууц үг')];
  await app.press('Тушаалт бүртгэх');
  await app.sees('Сүхийн Ганаа', 'Бэлнээр өгөх дүн');

  await otherApp.open('/login');
  await otherApp.field('И-мэйл эсвэл нэвтрэх нэр').fill(username);
  await otherApp.field('Нууц үг').fill(password);
  await otherApp.press('Нэвтрэх');
  await seesFigures(otherApp, 'Миний оноо: 0', 'Тушаасан удаа: 0', 'Авсан мөнгө: ₮0');
});

test('a pupil whose registration got no answer is searched for before another is made', async ({
  app,
  backend,
}) => {
  startSession();
  await app.signIn('collector', '/collector/record');
  await app.field('Код эсвэл нэр').fill('Ганаа');
  await app.press('Хайх');
  await app.press('Шинээр бүртгэх');
  await app.fill({ 'Сурагчийн нэр': 'Сүхийн Ганаа', Нас: '11' });
  app.expectError(/Failed to load resource/);
  backend.loseAnswer('staffCreateChild');
  await app.press('Бүртгэх');

  await app.sees(/^Серверээс хариу ирсэнгүй/);
  await app.doesNotSee('Шинээр бүртгэх');
  await app.field('Код эсвэл нэр').fill('Ганаа');
  await app.press('Хайх');
  await app.sees('Сүхийн Ганаа', 'Бэлнээр өгөх дүн');
});

test("a new pupil's password stays when the session is closed elsewhere", async ({ app }) => {
  const sessionId = startSession();
  await app.signIn('collector', '/collector/record');
  await app.field('Код эсвэл нэр').fill('Ганаа');
  await app.press('Хайх');
  await app.press('Шинээр бүртгэх');
  await app.fill({ 'Сурагчийн нэр': 'Сүхийн Ганаа', Нас: '11' });
  await app.press('Бүртгэх');
  await app.sees('Бүртгэл үүслээ');

  sessions.update(sessionId, { status: 'closed' });

  await expect(app.page.getByText('Ажил эхлээгүй байна')).toBeAttached();
  await expect(app.role('group', 'Нууц үг')).toBeVisible();
  await app.press('Тушаалт бүртгэх');
  await app.doesNotSee('Бүртгэл үүслээ');
});

test('a void lowers the totals, and the pupil reads the reason', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('pupil', '/child/history');
  await seesFigures(otherApp, 'Тушаасан удаа: 3', 'Авсан мөнгө: ₮9,200');
  await app.signIn('collector', '/collector/records');
  await app.sees('3 ажил');
  await app.field('Сургууль эсвэл байршлаар хайх').fill(' СҮХБААТАР');
  await app.sees('2 ажил');
  await app.press(/₮10,700/);

  await app.press(/Анужин.*₮5,000/);
  await app.field('Шалтгаан').fill(' аа ');
  await app.press('Хүчингүй болгох');
  await app.sees('Шалтгаанаа бичнэ үү.');
  await app.field('Шалтгаан').fill(' Өөр сурагчийнх ');
  await app.press('Хүчингүй болгох');

  await seesFigures(app, 'Сурагчид: 2', 'Тушаалт: 2', 'Төлсөн мөнгө: ₮5,700');
  await expect(app.button(/₮5,000/)).toHaveCount(0);
  expect(await backend.received('voidChildHandin')).toMatchObject({ reason: 'Өөр сурагчийнх' });
  expect(schools.find({ name: pupil.profile.school })).toMatchObject({
    handinCount: 4,
    totalAmountMnt: 9600,
  });

  await seesFigures(otherApp, 'Тушаасан удаа: 2', 'Авсан мөнгө: ₮4,200');
  await otherApp.press(/Хүчингүй.*₮5,000/);
  await otherApp.sees('Хүчингүй болсон шалтгаан', 'Өөр сурагчийнх');
});

test('the report follows its filters, and a failed read is not taken for zeros', async ({
  app,
  backend,
}) => {
  const mend = backend.failRead('collectionSessions');
  await app.signIn('collector', '/collector/report');
  await app.sees('Алдаа гарлаа');
  await app.doesNotSee('₮0');
  await app.retryAfter(mend);
  await seesFigures(app, 'Төлсөн мөнгө: ₮32,700', 'Сурагч: 4', 'Тушаалт: 5');

  await app.press('3 сар');
  await app.press('Сургууль: Бүх сургууль');
  await app.role('dialog').getByText('84-р сургууль').click();
  await seesFigures(app, 'Төлсөн мөнгө: ₮15,000');
  await app.press('Дүүрэг, сум: Бүх дүүрэг');
  await app.text('Сүхбаатар').click();
  await seesFigures(app, 'Төлсөн мөнгө: ₮14,600');

  await app.text('Түүх').click();
  await app.sees('3 ажил');
  await app.text('Тайлан').click();
  await seesFigures(app, 'Төлсөн мөнгө: ₮32,700');
});

test('a session that is not there says so, and recording waits for an open one', async ({
  app,
  backend,
}) => {
  await app.signIn('collector', '/collector/session/unknown');
  await app.sees('Хуудас олдсонгүй.');

  const sessionId = startSession();
  await app.restart(`/collector/record?childUid=${pupil.uid}`);
  await app.field('Цаас, кг').fill('3');
  backend.call('collector', schoolFunctions.closeCollectionSession, { sessionId });
  await app.sees('Ажил эхлээгүй байна');
  startSession();
  await expect(app.field('Цаас, кг')).toHaveValue('3');
});
