/*
 * Drives the wallet and points pages of several kinds of account against a test backend. A test
 * usually shapes the stored wallet first, signs in, and then compares what the page shows with
 * what was booked. Changes made to the backend after signing in have to reach the open page
 * without a reload. Failed, held and lost answers are staged through the backend, whose helpers
 * return a function that ends the failure or lets the answer through.
 */
import { MINUTE_MS } from '@/core/format/calendar';

import { config } from '../dev-backend/engine/config';
import { addToTotals, bookMoney, bookPoints } from '../dev-backend/ledger';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { expect, test } from './support/test';

const { household, household2, org, center } = ACCOUNTS;
const BELOW_THRESHOLD = '₮ 10,000-аас дээш үлдэгдэлтэй үед татах боломжтой.';

test('a household adds a bank account, withdraws at the threshold and sees it paid', async ({
  app,
  backend,
}) => {
  const wallet = `wallets/${household2.uid}`;
  // One tugrik below the threshold of 10,000, so the button must stay disabled. The later patch to
  // exactly 10,000 shows that the threshold itself is enough.
  backend.patch(wallet, { balanceMnt: 9_999 });
  await app.signIn('household2', '/user/wallet');

  await app.role('link', 'банкны данс').click();
  await app.press('Банкны данс нэмэх');
  await app.field('Дансны дугаар').fill('5000111222');
  await app.field('Данс эзэмшигчийн нэр').fill('Б. Сараа');
  await app.press('Нэмэх');
  await app.sees('Данс нэмэгдлээ', 'Үндсэн');
  await app.press('Буцах');

  await app.sees(BELOW_THRESHOLD);
  await expect(app.button('Татах')).toBeDisabled();
  backend.patch(wallet, { balanceMnt: 10_000 });
  await app.press('Татах');

  // The request carries neither an amount nor an account, so the page cannot ask for more than the
  // balance: both are left to the backend.
  expect(await backend.received('requestPayout')).toEqual({});
  await app.sees('Хүсэлт илгээгдсэн', '₮ 10,000 төлбөр хүлээгдэж байна', '− ₮ 10,000');
  await app.doesNotSee('Татах');

  await app.press('Нүүр');
  await app.press('Профайл');
  await app.press(/^Төлбөрийн түүх/);
  await app.press(/Боловсруулж буй/);
  await app.sees('Цэвэр дүн', 'Боловсруулж буй', 'Дахивар тушаалт');
  // The wallet names its pending report only once the payout has been requested, so the path
  // cannot be built earlier.
  const report = `payoutReports/${String(backend.get(wallet)?.pendingPayoutReportId)}`;
  // Were the transactions read again, they would now go missing.
  backend.clear(`${wallet}/transactions`);
  backend.patch(report, { status: 'paid', bankTransactionRef: 'TX-2041' });
  await app.sees('Шилжүүлсэн', 'TX-2041', 'Дахивар тушаалт');
});

test('an organisation is refused, tries again with any balance, and opens an order', async ({
  app,
  backend,
}) => {
  const orderId = seededOrderId('orgOpen');
  bookMoney(org.uid, { type: 'order_credit', amountMnt: 777, orderId });
  // Set after the booking, so that the balance is 1 whatever the booking added. An organisation
  // may withdraw even that, where a household needs 10,000.
  backend.patch(`wallets/${org.uid}`, { balanceMnt: 1 });
  const accept = backend.failCall('requestPayout', 'Банк түр ажиллахгүй байна.');
  await app.signIn('org', '/org/wallet');

  await app.press('Татах');
  await app.sees('Банк түр ажиллахгүй байна.');

  accept();
  // Holding the answer keeps the request under way long enough to see the disabled button, and to
  // see that the earlier error goes when the new attempt starts, not when it succeeds.
  const answer = backend.holdCall('requestPayout');
  await app.press('Татах');
  await expect(app.button('Илгээж байна…')).toBeDisabled();
  await app.doesNotSee('Банк түр ажиллахгүй байна.');
  answer();
  await app.sees('Хүсэлт илгээгдсэн', '₮ 1 төлбөр хүлээгдэж байна');

  await app.press(/\+ ₮ 777/);
  await app.isAt(`/org/orders/${orderId}`);
});

// The request takes effect but its answer never arrives, so the page learns of the payout from the
// wallet alone. When the wallet is free again, the button must return without a late error.
test('a payout whose answer was lost leaves no error behind', async ({ app, backend }) => {
  const path = `wallets/${org.uid}`;
  // Read before the request, so it holds no trace of the payout. Writing it back with a zero
  // balance stands for a payout that is over.
  const before = backend.get(path) ?? {};
  backend.loseAnswer('requestPayout');
  await app.signIn('org', '/org/wallet');

  await app.press('Татах');
  await app.sees('Хүсэлт илгээгдсэн');
  backend.put(path, { ...before, balanceMnt: 0 });

  await app.sees('Татах');
  await app.doesNotSee('Хүсэлт илгээхэд алдаа гарлаа.');
});

test('a buying point withdraws without a full profile, and sees its totals', async ({
  app,
  backend,
}) => {
  const totals = { balanceMnt: 0, lifetimeEarnedMnt: 84_000, lifetimePaidMnt: 1_250_000 };
  backend.patch(`wallets/${center.uid}`, totals);
  // Leaves the profile without vehicles, which must not stand in the way of a withdrawal.
  backend.clear(`users/${center.uid}/vehicles`);
  await app.signIn('center', '/ctr/wallet');
  await app.sees('Татах үлдэгдэл алга.', '₮ 84,000', '₮ 1,250,000');

  // Adds to the zero set above, so the open page goes from nothing to withdraw to ₮ 2,500.
  addToTotals(center.uid, { balanceMnt: 2_500 });
  await app.press('Татах');
  await expect(app.text('₮ 2,500 төлбөр хүлээгдэж байна')).toHaveCount(1);
  await app.doesNotSee('Татах', 'Дараагийн төлбөр');

  await app.press('Гүйцэтгэл харах');
  await app.isAt('/ctr/performance');
});

// The last column is a label that appears only once the wallet has been read. It must be missing
// during the failure and present after the retry.
for (const [who, path, shown] of [
  ['household', '/user/wallet', 'Боломжтой үлдэгдэл'],
  ['org', '/org/wallet', 'Боломжтой үлдэгдэл'],
  ['center', '/ctr/wallet', 'Нийт төлсөн дүн'],
  ['pupil', '/child/points', 'Цуглуулсан'],
] as const) {
  test(`${path} shows a failed read as one, never as zero`, async ({ app, backend }) => {
    // Fails the read before signing in, so that no earlier value can be on the page.
    const restore = backend.failRead(`wallets/${ACCOUNTS[who].uid}`);
    await app.signIn(who, path);
    await app.sees('Алдаа гарлаа');
    await app.doesNotSee(shown, '₮ 0', 'Татах', 'Оноо алга байна.');

    await app.retryAfter(restore);
    await app.sees(shown);
    await app.doesNotSee('Алдаа гарлаа');
  });
}

test('unreadable transactions leave the balance in place', async ({ app, backend }) => {
  // Only the transactions fail here, not the wallet above them: the button stays, and the list
  // reports an error instead of claiming to be empty.
  backend.failRead(`wallets/${household.uid}/transactions`);
  await app.signIn('household', '/user/wallet');
  await app.sees('Татах', 'Алдаа гарлаа');
  await app.doesNotSee('Гүйлгээ алга байна.');
});

test('45 transactions page in', async ({ app, backend }) => {
  // Seeded transactions would upset the row counts.
  backend.clear(`wallets/${household.uid}/transactions`);
  // The amount equals the age in minutes, so each row tells its place: ₮ 1 is the newest and ₮ 45
  // the oldest. Finding ₮ 45 in the last row proves that the order holds across pages of 20, 20
  // and 5.
  for (let age = 1; age <= 45; age += 1) {
    const createdAt = new Date(Date.now() - age * MINUTE_MS);
    bookMoney(household.uid, {
      type: 'order_credit',
      amountMnt: age,
      orderId: 'abcdefgh',
      createdAt,
    });
  }
  await app.signIn('household', '/user/wallet');
  const rows = app.page.getByTestId('ledger-row');

  await expect(rows).toHaveCount(20);
  await app.press('Цааш үзэх');
  await expect(rows).toHaveCount(40);
  await app.press('Цааш үзэх');
  await expect(rows).toHaveCount(45);

  await expect(rows.last()).toContainText('+ ₮ 45');
  await app.doesNotSee('Цааш үзэх');
  // The bookings name order abcdefgh, but a household's rows must not offer a button that opens
  // it.
  await expect(app.button(/Захиалга #abcdef/)).toHaveCount(0);
});

test('points reach the tile, the header and the ledger', async ({ app, backend }) => {
  const wallet = `wallets/${household.uid}`;
  backend.clear(`${wallet}/pointsLedger`);
  // With the ledger empty and the totals at zero, the figures below come from the two bookings
  // alone: 1,550 earned less 300 spent leaves 1,250.
  backend.patch(wallet, { pointsBalance: 0, lifetimePointsEarned: 0, lifetimePointsSpent: 0 });
  await app.signIn('household', '/user');
  await app.sees('0 оноо');

  // Months count from 0, so this is 15 March, the date the ledger row shows. Noon keeps it well
  // away from a change of day.
  const createdAt = new Date(2025, 2, 15, 12);
  bookPoints(household.uid, { type: 'earn_sale', points: 1_550, reason: 'Лааз', createdAt });
  bookPoints(household.uid, { type: 'spend_course', points: -300 });
  await app.sees('1,250 оноо', '1,250');

  await app.press('Миний оноо, 1,250 оноо');
  await app.isAt('/user/points');
  await app.sees('1,250', 'Дахивар зарсан', 'Лааз · гуравдугаар сарын 15');
  // Each stands once in the totals and once in the ledger.
  await expect(app.text('+1,550')).toHaveCount(2);
  await expect(app.text('−300')).toHaveCount(2);
});

// The second value is the part of the path, which differs from the account's name for a pupil. The
// shop lies under it, while the courses share one address.
for (const [who, group] of [
  ['org', 'org'],
  ['pupil', 'child'],
] as const) {
  test(`/${group}/points leads to its own shop and to the courses`, async ({ app }) => {
    await app.signIn(who, `/${group}/points`);
    await app.press(/Сургалт, эвэнтэд бүртгүүлэх/);
    await app.isAt('/courses');
    await app.press('Буцах');
    await app.press(/Бараа, мерч худалдан авах/);
    await app.isAt(`/${group}/shop`);
  });
}

test("the next account to sign in sees nothing of the last one's", async ({ app, backend }) => {
  // Unusual figures, so that any of them seen later can only come from the first account.
  backend.patch(`wallets/${household.uid}`, { balanceMnt: 424_242, pointsBalance: 9_191 });
  bookMoney(household.uid, { type: 'adjustment', amountMnt: 0, reason: 'Эхний бүртгэл' });
  backend.patch(`wallets/${household2.uid}`, { balanceMnt: 1_500 });
  await app.signIn('household', '/user');
  await app.sees('9,191 оноо');
  await app.press('Хэтэвч');
  await app.sees('₮ 424,242', /^Эхний бүртгэл/);

  // While the new account's wallet is on its way, anything left over would show.
  const deliver = backend.holdRead(`wallets/${household2.uid}`);
  // Turns the login code off, so that the password alone completes the second sign-in.
  backend.publish({ userLoginOtpEnabled: false });
  await app.press('Нүүр');
  await app.press('Профайл');
  await app.press('Гарах');
  await app.answer('Гарах');
  await app.press(/^Нэвтрэх/);
  // Signing out has to end the live reads of the old wallet. One left open could still deliver the
  // first account's data.
  expect(backend.openListens(`wallets/${household.uid}`)).toBe(0);
  await app.field('И-мэйл эсвэл нэвтрэх нэр').fill(household2.email);
  await app.field('Нууц үг').fill(config.password);
  await app.press('Нэвтрэх');

  await app.sees('…');
  await app.press('Хэтэвч');
  // Waits until the wallet page is drawn. Without this, the check for leftovers could pass on a
  // page that shows nothing yet.
  await app.sees('Гүйлгээ');
  await app.doesNotSee('₮ 424,242', /^Эхний бүртгэл/);

  deliver();
  await app.sees('₮ 1,500');
});
