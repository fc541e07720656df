import type { Locator } from '@playwright/test';

import { ACCOUNTS, type AccountHandle } from '../dev-backend/seed/accounts';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { cardOf } from './support/order-cards';
import { startSession } from './support/school';
import { BAGS, openProduct } from './support/shop';
import { expect, test } from './support/test';

const PHONE = '99XX XXXX';

interface Write {
  who: AccountHandle;
  path: string;
  call: string;
  start: (app: App) => Promise<unknown>;
  /** What must not be touched before the answer. */
  other: (app: App) => Locator;
}

const goBack = (app: App) => app.button('Буцах').first();

const WRITES: Record<string, Write> = {
  'a hand-in': {
    who: 'collector',
    path: `/collector/record?childUid=${ACCOUNTS.pupil.uid}`,
    call: 'recordChildHandin',
    async start(app) {
      startSession();
      await app.field('Цаас, кг').fill('1');
      await app.press('Бүртгэх');
    },
    other: goBack,
  },
  'a pupil search': {
    who: 'collector',
    path: '/collector/record',
    call: 'findChildForHandin',
    async start(app) {
      startSession();
      await app.field('Код эсвэл нэр').fill(ACCOUNTS.pupil.childCode);
      await app.press('Хайх');
    },
    other: (app) => app.field('Код эсвэл нэр'),
  },
  'a walk-in lookup': {
    who: 'center',
    path: '/ctr/walkin/lookup',
    call: 'initiateDropoff',
    async start(app) {
      await app.field(PHONE).fill('99112233');
      await app.press('Үргэлжлүүлэх');
    },
    other: (app) => app.field(PHONE),
  },
  'a stop put on a route': {
    who: 'center',
    path: '/ctr/route',
    call: 'assignOrderToVehicle',
    start: (app) =>
      cardOf(app, 'orgClaimed').getByRole('button', { name: 'Энэ машинд оруулах' }).click(),
    other: (app) => app.button(/^Өдөр сонгох/),
  },
  "a review's deletion": {
    who: 'household',
    path: '/user/shop',
    call: 'deleteProductReview',
    async start(app) {
      await openProduct(app, BAGS);
      await app.press('Устгах');
    },
    other: (app) => app.button('Үнэлгээгээ засах'),
  },
  'a claim': {
    who: 'center',
    path: `/ctr/discover/claim/${seededOrderId('orgOpen')}`,
    call: 'claimOrder',
    start: (app) => app.button('Захиалга авах').first().click(),
    other: goBack,
  },
  'an intake': {
    who: 'center',
    path: `/ctr/pickup/${seededOrderId('sellClaimed')}/intake`,
    call: 'generateVerificationQr',
    async start(app) {
      await app.pickPhoto(app.button('Зураг: Цаас'));
      await app.press('QR үүсгэх');
    },
    other: (app) => app.role('checkbox', 'Цаас'),
  },
  "a settlement's confirmation": {
    who: 'org2',
    path: `/org/orders/verify?verifId=${seededSettlementId('org2InReview')}`,
    call: 'finalizeVerification',
    start: (app) => app.press('Баталгаажуулах'),
    other: (app) => app.button('Маргалдах'),
  },
  'a cancellation': {
    who: 'org',
    path: `/org/orders/${seededOrderId('orgOpen')}`,
    call: 'cancelPickupOrder',
    async start(app) {
      await app.press('Захиалга цуцлах');
      await app.answer('Тийм, цуцлах');
    },
    other: (app) => app.role('dialog').getByRole('button', { name: 'Болих' }),
  },
  "a charge's cancellation": {
    who: 'center',
    path: `/ctr/pickup/${seededOrderId('orgAwaitingPayment')}/qr?verifId=${seededSettlementId('orgAwaitingPayment')}`,
    call: 'centerCancelCharge',
    async start(app) {
      await app.press('Цуцлах');
      await app.field('Шалтгаан…').fill('Буруу жин');
      await app.answer('Тийм, цуцлах');
    },
    other: (app) => app.role('dialog').getByRole('button', { name: 'Болих' }),
  },
};

for (const [name, { who, path, call, start, other }] of Object.entries(WRITES)) {
  test(`nothing else is touched before the answer to ${name}`, async ({ app, backend }) => {
    await app.signIn(who, path);
    backend.holdCall(call);
    await start(app);
    await backend.received(call);
    await expect(other(app)).toBeDisabled();
  });
}

test('as an answer arrives, a press reaches nothing that came with it, and a swipe scrolls', async ({
  app,
  backend,
}) => {
  const { clock } = app.page;
  await clock.install();
  await app.signIn('pupil', '/child/prepare');
  await app.press('Нэмэх — Цаас');
  const release = backend.holdCall('createChildHandinRequest');
  const create = app.button('QR үүсгэх');
  await create.click();
  await backend.received('createChildHandinRequest');
  await clock.pauseAt(await app.page.evaluate(() => Date.now() + 1000));

  release();
  const cancel = app.button('QR-ээ цуцлах');
  await expect(async () => {
    await clock.runFor(10);
    expect(await cancel.count()).toBe(1);
  }).toPass({ intervals: [50] });
  await cancel.click({ force: true });
  await app.page.setViewportSize({ width: 360, height: 400 });
  const height = async () => (await cancel.boundingBox())?.y ?? 0;
  const before = await height();
  await app.page.mouse.move(180, 200);
  await app.page.mouse.wheel(0, 100);
  await expect.poll(height).toBeLessThan(before);
  await clock.resume();
  await app.role('img', 'Бүртгэгчид үзүүлэх QR').click({ trial: true });
  expect(backend.callsTo('cancelMyHandinRequest')).toEqual([]);
});
