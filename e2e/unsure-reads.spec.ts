/*
 * Checks that screens do not pass off a late, failed or remembered read as the truth, be it a sum,
 * an empty list, a missing plan or a saved change. The tests steer the backend with cutConnection,
 * holdRead and failRead; the functions that the first two return let the connection or the data
 * through again. Before a test asserts that a text is absent, it waits for something that proves
 * the screen is up, since a blank page would pass as well. openListens tells when a screen has
 * started or stopped listening, which decides whether a later write can reach it.
 */
import { bankAccountsOf } from '../dev-backend/functions/wallet';
import { ACCOUNTS, type AccountHandle } from '../dev-backend/seed/accounts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import type { Story } from './support/order-cards';
import { expect, test } from './support/test';

const ERROR_STATE = 'Алдаа гарлаа';
const READ_FAILED = 'Уншихад алдаа гарлаа. Дахин оролдоно уу.';

/** Opens a route inside the running app, as a link would. */
const followLink = (app: App, path: string) =>
  app.page.evaluate((to) => {
    // pushState alone fires no event, so the popstate has to be dispatched by hand for the router
    // to notice. Nothing reloads, so what the app holds in memory stays.
    history.pushState(null, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

// The home screen shows three of the account's fifteen rows. With the connection gone, a history
// built from them would read "3 бичлэг"; it has to admit the failed read, and count 15 only after
// reconnecting.
test('rows that the home screen brought in are never summed up as the history', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr');
  await expect(app.page.getByTestId('home-activity').getByRole('button')).toHaveCount(3);

  const reconnect = await app.loseConnection();
  await app.press('Түүх');
  await app.sees(READ_FAILED);
  await app.doesNotSee(/^\d+ бичлэг$/);
  reconnect();
  await app.sees('15 бичлэг');
  const listensWithHistory = backend.openListens('dropoffs');

  // The rows that this query had loaded still show, without those that the home screen loaded
  // since.
  await app.press('Буцах');
  // Once the history has stopped listening, the row written below can reach the phone through the
  // home screen but not through the history's own query.
  await expect.poll(() => backend.openListens('dropoffs')).toBeLessThan(listensWithHistory);
  const [walkIn] = backend.list('dropoffs', { centerId: ACCOUNTS.center.uid });
  backend.put('dropoffs/since', {
    ...walkIn,
    verifId: 'since',
    totalMnt: 777,
    createdAt: new Date(),
  });
  await expect(app.page.getByTestId('home-activity')).toContainText('777');
  backend.cutConnection();
  await app.press('Түүх');
  // Still 15 and not 16: the new row is known to the phone, but was not part of the history's last
  // answer.
  await app.sees('15 бичлэг');
});

test('an order that one account read is not shown to the next', async ({ app, backend }) => {
  const path = `/org/orders/${seededOrderId('orgScheduled')}`;
  await app.signIn('org', path);
  app.expectError(/AJAXError/);
  await app.sees('Материал');
  await app.press('Буцах');
  await app.switchTo('org2');
  // Listening to its own profile shows that org2 is signed in. Cutting the connection earlier
  // could leave the test with the first account.
  await expect.poll(() => backend.openListens(`users/${ACCOUNTS.org2.uid}`)).toBeGreaterThan(0);

  backend.cutConnection();
  await followLink(app, path);
  await app.sees(ERROR_STATE);
  await app.doesNotSee('Материал');
});

test('an agreement is signed as staff have it now, not as the phone remembers it', async ({
  app,
  backend,
}) => {
  const template = 'contractTemplates/newest';
  const accept = app.button('Зөвшөөрч баталгаажуулах');
  const consent = app.role('checkbox', /^Гэрээний нөхцөлтэй танилцаж/);
  backend.put(template, { audience: 'org', version: 9, active: true, title: 'Хуучин', body: '1' });
  await app.signIn('orgUnsigned', '/org/create');
  await app.sees('Хуучин');
  await app.press('Буцах');
  // A listener still open could carry the new title to the phone at once, and there would be no
  // outdated copy left to test.
  await expect.poll(() => backend.openListens('contractTemplates')).toBe(0);

  const catchUp = backend.holdRead('contractTemplates');
  backend.patch(template, { title: 'Шинэ' });
  await followLink(app, '/org/create');
  await app.sees('Хуучин');
  await consent.click();
  await expect(accept).toBeDisabled();
  catchUp();
  await app.sees('Шинэ');
  // The tick was given to the old text, so it does not carry over to the new one.
  await expect(consent).not.toBeChecked();
  await consent.click();
  await expect(accept).toBeEnabled();
});

test.describe('started offline', () => {
  // A map cannot fetch its style.
  test.beforeEach(({ app }) => app.expectError(/AJAXError/));

  for (const [who, path] of [
    ['org', '/org/create'],
    ['household', '/user/sell'],
  ] as const) {
    test(`${who} is asked for no plan and no signature`, async ({ app, backend }) => {
      // Cut before the sign-in, so that neither plan nor agreement has been read when the form
      // opens.
      backend.cutConnection();
      await app.signIn(who, path);
      // The form stands, and says that its materials are out of reach.
      await app.sees(ERROR_STATE, 'Дахивар тушаах');
      await app.doesNotSee('Багц авах', 'Сарын багц', 'Зөвшөөрч баталгаажуулах');
    });
  }

  test('a paid-up organisation stays home while its plan is still out of reach', async ({
    app,
    backend,
  }) => {
    // With this setting an organisation that has no plan is sent to /plan, so a plan merely unread
    // could be mistaken for a missing one.
    backend.publish({ bizPlanRequiredUpfront: true });
    // Two things are missing and come back one at a time: the connection first, then the profile.
    // The address is checked after each.
    const deliver = backend.holdRead(`users/${ACCOUNTS.org.uid}`);
    const reconnect = backend.cutConnection();
    await app.signIn('org', '/org');
    await app.sees('Үйл ажиллагааг уншиж чадсангүй.');
    reconnect();
    await app.sees('Ханш');
    await app.isAt('/org');
    deliver();
    await app.sees('Идэвхтэй захиалга');
    await app.isAt('/org');
  });

  test('a buying point whose token has expired gets its own home', async ({ app, backend }) => {
    await app.signIn('center', '/ctr');
    await app.sees('Маршрут');
    backend.cutConnection();
    await app.expireToken();
    await app.restart('/');
    await app.isAt('/ctr');
    await app.sees('Хүлээгдэж буй ачилт (…)', READ_FAILED);
    await app.doesNotSee('Тохируулаагүй', '0 оноо');
  });
});

test.describe('a paid-up organisation is not sent to the plan page', () => {
  const profile = `users/${ACCOUNTS.org.uid}`;
  const paidPlan = { status: 'active', expiresAt: new Date('2100-01-01') };

  test.beforeEach(({ backend }) => {
    backend.publish({ bizPlanRequiredUpfront: true });
    backend.put('subscriptions/new', {
      userUid: ACCOUNTS.org.uid,
      plan: '3m',
      status: 'pending_payment',
      createdAt: new Date(),
    });
  });

  test('by the profile that it had at its last sign-in', async ({ app, backend }) => {
    backend.patch(profile, { currentSubscriptionId: null });
    await app.signIn('org');
    await app.isAt('/plan');
    await app.press('Буцах');
    await app.isAt('/signup');
    // The profile has to be out of the app's sight while it changes, so that the phone keeps the
    // copy whose currentSubscriptionId is null, the one that led to /plan above.
    await expect.poll(() => backend.openListens(profile)).toBe(0);

    backend.patch('subscriptions/new', paidPlan);
    backend.patch(profile, { currentSubscriptionId: 'new' });
    const deliver = backend.holdRead(profile);
    await app.switchTo('org');
    // The answer is released only after the app has asked for it. Until then the app has nothing
    // newer than the old copy, and must not act on it.
    await expect.poll(() => backend.openListens(profile)).toBeGreaterThan(0);
    deliver();
    await app.sees('Идэвхтэй захиалга');
    await app.isAt('/org');
  });

  test('by a renewal that it last saw unpaid', async ({ app, backend }) => {
    await app.signIn('org', '/profile/subscription');
    await app.sees('Төлбөрийн түүх');
    const listensWithHistory = backend.openListens('subscriptions');
    await app.press('Буцах');
    await app.sees('Идэвхтэй захиалга');
    // The payment history leaves the renewal on the phone as 'pending_payment'. Its listener has
    // to close before the payment is made, or it could deliver the paid state by itself.
    await expect.poll(() => backend.openListens('subscriptions')).toBeLessThan(listensWithHistory);

    const deliver = backend.holdRead('subscriptions/new');
    backend.patch('subscriptions/new', paidPlan);
    backend.patch(profile, { currentSubscriptionId: 'new' });
    await expect.poll(() => backend.openListens('subscriptions/new')).toBeGreaterThan(0);
    deliver();
    await app.sees('Идэвхтэй захиалга');
    await app.isAt('/org');
  });
});

for (const [who, page] of [
  ['kycSubmitted', '/pending'],
  ['pendingWithAddress', '/kyc'],
] as const) {
  test(`an applicant whose profile is late goes on to ${page}`, async ({ app, backend }) => {
    const deliver = backend.holdRead(`users/${ACCOUNTS[who].uid}`);
    await app.signIn(who);
    await app.isAt('/address');
    deliver();
    await app.isAt(page);
  });
}

test('a failed read of the vehicles does not stop a claim', async ({ app, backend }) => {
  backend.failRead(`users/${ACCOUNTS.center.uid}/vehicles`);
  const orderId = seededOrderId('orgOpen');
  await app.signIn('center', `/ctr/discover/claim/${orderId}`);
  await app.sees('Захиалагч, байршил');
  // More than one button may bear this name, and Playwright refuses to click an ambiguous match.
  await app.button('Захиалга авах').first().click();
  expect(await backend.received('claimOrder')).toEqual({ orderId });
});

test('a change of bank account that is only queued does not look saved', async ({
  app,
  backend,
}) => {
  // A locator is looked up anew at each use, so this one follows the 'Үндсэн' mark from row to
  // row.
  const primaryRow = app.page.getByTestId('bank-account').filter({ hasText: 'Үндсэн' });
  await app.signIn('household', '/profile');
  await app.press(/^Банкны данс/);
  await expect(primaryRow).toContainText('5678');

  const reconnect = backend.cutConnection();
  await app.press('Үндсэн данс болгох: Голомт банк 3456');
  await app.sees('Хадгалж байна…');
  await expect(primaryRow).toContainText('5678');

  // Leaving and returning shows that the pending state belongs to the queued write and not to the
  // screen that started it.
  await app.press('Буцах');
  await app.press(/^Банкны данс/);
  await app.sees('Хадгалж байна…');
  await expect(primaryRow).toContainText('5678');

  reconnect();
  await expect(primaryRow).toContainText('3456');
  await app.doesNotSee('Хадгалж байна…');
  // toMatchObject compares the length of arrays as well, so exactly one account may be primary:
  // the old one has lost its mark.
  expect(bankAccountsOf('household').where({ isPrimary: true })).toMatchObject([
    { accountNumber: '1105123456' },
  ]);
});

test('no plan is priced or paid for before the prices have arrived', async ({ app, backend }) => {
  backend.publish({ planPrices: { '12m': 123_000 } });
  const deliver = backend.holdRead('public/landingStats');
  await app.signIn('org', '/plan');
  await expect(app.button(/^byl-ээр төлөх/)).toBeDisabled();
  await app.doesNotSee(/₮/);
  deliver();
  await app.sees('₮ 123,000');
  await expect(app.button(/^byl-ээр төлөх · ₮/)).toBeEnabled();
});

/** While the read is late, the screen shows `meanwhile` and no half-truth; after that, the truth. */
type HalfRead = [
  who: AccountHandle,
  path: string,
  late: string,
  meanwhile: string,
  halfTruth: string | RegExp,
  truth: string | RegExp,
];

/**
 * Runs while the tests are being collected, before any backend fixture is set up, so the id has to
 * follow from the story alone.
 */
const claimOf = (story: Story) => `/ctr/discover/claim/${seededOrderId(story)}`;
const intakeOf = (story: Story) => `/ctr/pickup/${seededOrderId(story)}/intake`;

// prettier-ignore
const HALF_READS: HalfRead[] = [
  ['center', '/ctr', 'materials', 'Тооцоолсон ачаа', '300 кг', '640 кг'],
  ['center', '/ctr/route', 'materials', 'Ачаалал', /^300 кг/, /^640 кг/],
  ['center', '/ctr/active', 'verifications', '…', 'Захиалагчийн баталгаажуулалт хүлээж байна', 'Таны төлбөр хүлээгдэж байна'],
  ['center', '/ctr/active', 'dropoffs', 'Төлбөр …', 'Төлбөр 1', 'Төлбөр 2'],
  ['center', claimOf('org2Open'), 'materials', 'Захиалагч, байршил', /~12 кг$/, /~12 ширхэг$/],
  ['center', claimOf('org2Open'), 'users/center', 'Захиалагч, байршил', /^Платформын ханш|платформын үнээр/, /^Таны ханш/],
  ['center', intakeOf('orgClaimed'), 'materials', 'Нийт төлбөр', '₮ 0', /^₮ [1-9]/],
  ['center', intakeOf('orgClaimed'), 'pickupOrders', 'Нийт төлбөр', '₮ 0', /^₮ [1-9]/],
  ['household', '/user/center', 'users/household', 'Ногоон эргэлт', /\d км/, /^1.5 км/],
  ['household', '/user/center/center', 'users/household', 'Ажиллах цаг', /\d км/, '· 1.5 км'],
  ['household', '/user/center/center', 'materials', 'Ажиллах цаг', '—', /₮\/кг$/],
  ['org', `/org/orders/${seededOrderId('orgAwaitingPayment')}`, 'materials', 'Авах цаг', '~4 кг', '~4 ширхэг'],
  ['org', '/org/create', 'users/org', 'Хаяг', 'Одоогийн байршил', 'Үндсэн хаяг'],
];

// The title leaves out the account, and Playwright rejects duplicate titles in a file, so each
// pair of path and late read may stand in the table only once. In the first row materials is held:
// /ctr must show 'Тооцоолсон ачаа' but not '300 кг', and then '640 кг' after delivery.
for (const [who, path, late, meanwhile, halfTruth, truth] of HALF_READS) {
  test(`${path} states nothing that rests on ${late} before it has arrived`, async ({
    app,
    backend,
  }) => {
    const deliver = backend.holdRead(late);
    await app.signIn(who, path);
    await app.sees(meanwhile);
    await app.doesNotSee(halfTruth);
    deliver();
    await app.sees(truth);
  });
}

for (const [who, path, form, offer] of [
  ['org', '/org', 'Сүүлийн үйл ажиллагаа', 'Багц сонгох'],
  ['center', claimOf('orgOpen'), 'Захиалагч, байршил', 'Багц авах'],
] as const) {
  test(`${who} with a paid plan that cannot be read is not sold one on ${path}`, async ({
    app,
    backend,
  }) => {
    // Only the organisation's case demands the plan up front; the center is tested on the page
    // where it claims an order.
    backend.publish({ bizPlanRequiredUpfront: who === 'org' });
    backend.failRead('subscriptions', 'resource-exhausted');
    await app.signIn(who, path);
    await app.sees(form);
    await app.doesNotSee(offer);
    await app.isAt(path);
  });
}

/**
 * The failing part is the path of the read that is refused, the falsehood is what the screen would
 * say if it took the refusal for an answer, and failure replaces ERROR_STATE where the screen
 * words it differently.
 */
type Case = [path: string, failing: string, falsehood: string | RegExp, failure?: string];

/**
 * The id 'any' need not exist: a screen whose read fails cannot know that, so "not found" would be
 * as unfounded there as for a real record.
 */
const FALSE_NONES: Partial<Record<AccountHandle, Case[]>> = {
  household: [
    ['/courses', 'courses', 'Сургалт алга'],
    ['/courses/upcycling', 'courses', 'Сургалт олдсонгүй'],
    ['/courses/upcycling', 'bookings', 'Үнэ'],
    ['/courses/upcycling', 'courses/upcycling/comments', 'Сэтгэгдэл алга'],
    ['/bookings', 'bookings', 'Бүртгэл алга'],
    ['/news/schools', 'news', 'Мэдээ олдсонгүй'],
    ['/news/schools', 'news/schools/comments', /^Хараахан сэтгэгдэл алга/, READ_FAILED],
    ['/devices', 'deviceCategories', 'Мэдээлэл алга'],
    ['/user/shop', 'products', 'Одоогоор бараа алга байна.'],
    ['/user/rates', 'materials', 'Үнийн мэдээлэл алга.', READ_FAILED],
    ['/user/center/center', 'centers', 'Цэг олдсонгүй.'],
    ['/user/wallet', 'public/landingStats', /-аас дээш үлдэгдэлтэй/, READ_FAILED],
    ['/user/wallet', 'users/household/bankAccounts', /холбоно уу\.$/, READ_FAILED],
    [
      '/profile/banks',
      'users/household/bankAccounts',
      'Банкны данс алга',
      'Данс ачааллахад алдаа гарлаа.',
    ],
    ['/profile/qr', 'users/household', 'Утасны дугаар бүртгэгдээгүй'],
    ['/profile/address', 'users/household', 'Бүртгээгүй байна', READ_FAILED],
    ['/about', 'siteEntries', 'Багийн мэдээлэл удахгүй нэмэгдэнэ.', READ_FAILED],
  ],
  org: [
    ['/courses/upcycling', 'public/landingStats', 'Төлөх дүн'],
    ['/profile/kyc', 'kycDocs', 'Одоогоор ачаалсан баримт алга.'],
    ['/profile/kyc', 'users/org', 'Баталгаажуулалтын төлөв'],
    ['/profile/contract', 'users/org', 'Гэрээ байгуулаагүй байна'],
    ['/org/orders/any', 'pickupOrders', 'Захиалга олдсонгүй.'],
  ],
  center: [
    [
      '/profile/vehicles',
      'users/center/vehicles',
      'Тээврийн хэрэгсэл алга',
      'Тээврийн хэрэгсэл ачааллахад алдаа гарлаа.',
    ],
    ['/ctr/discover/claim/any', 'pickupOrders', 'Захиалга олдсонгүй.'],
    ['/ctr/walkin/intake?userUid=household', 'users/center', 'Цаас'],
    ['/ctr/walkin/qr/any', 'dropoffs', /^Энэ баталгаажуулалт олдсонгүй/],
  ],
  pupil: [
    ['/child', 'childHandins', /^Тушаалт хараахан алга/, READ_FAILED],
    ['/child/history', 'childHandins', 'Тушаалт хараахан алга.'],
    ['/child/items', 'childItems', 'Жагсаалт хараахан бэлэн болоогүй байна.'],
    ['/child/qr', 'users/pupil', 'Код хараахан үүсээгүй'],
  ],
  collector: [
    ['/collector', 'collectionSessions', 'Хаана ажиллах вэ'],
    ['/collector/record', 'collectionSessions', 'Ажил эхлээгүй байна'],
    ['/collector/records', 'collectionSessions', 'Хараахан ажил бүртгэгдээгүй байна.'],
    ['/collector/session/any', 'collectionSessions', 'Хуудас олдсонгүй.'],
    ['/collector/schools', 'schools', 'Сургууль хараахан бүртгэгдээгүй байна.'],
  ],
};

for (const [who, cases] of Object.entries(FALSE_NONES)) {
  for (const [path, failing, falsehood, failure = ERROR_STATE] of cases) {
    test(`${path} shows a failed read of ${failing} as one`, async ({ app, backend }) => {
      backend.failRead(failing, 'resource-exhausted');
      // Object.entries types its keys as plain strings, so the account is given as an object; this
      // relies on each handle being the account's uid too.
      await app.signIn({ uid: who }, path);
      await app.sees(failure);
      await app.doesNotSee(falsehood);
    });
  }
}
