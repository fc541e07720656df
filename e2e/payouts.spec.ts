import { bookMoney } from '../dev-backend/ledger';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import { expect, test } from './support/test';

const { uid } = ACCOUNTS.org;
const REPORT = {
  userUid: uid,
  weekOf: '2025-03-10',
  amountMnt: 50_000,
  bylFeeMnt: 500,
  netAmountMnt: 49_500,
  status: 'pending',
  bankTransactionRef: 'TX-EARLY',
};

test('the history lists the latest week first, with a reference only once paid', async ({
  app,
  backend,
}) => {
  backend.clear('payoutReports', { userUid: uid });
  backend.put('payoutReports/a', REPORT);
  backend.put('payoutReports/b', { ...REPORT, weekOf: '2025-03-17', status: 'on_hold' });
  backend.put('payoutReports/c', {
    ...REPORT,
    weekOf: '2025-03-03',
    status: 'paid',
    bankTransactionRef: 'TX-7',
  });
  const restore = backend.failRead('payoutReports');
  await app.signIn('org', '/profile/payouts');
  await app.sees('Алдаа гарлаа');
  await app.retryAfter(restore);

  await expect(app.page.getByTestId('ledger-row')).toHaveText([
    /^2025-03-17-ны долоо хоног/,
    /^2025-03-10.*Цэвэр ₮ 49,500₮ 50,000Боловсруулж буй$/,
    /^2025-03-03.*Цэвэр ₮ 49,500 · TX-7₮ 50,000Шилжүүлсэн$/,
  ]);

  await app.press(/2025-03-17/);
  await app.sees('Тайлан олдсонгүй.');
  await app.press('Буцах');
  await app.press(/2025-03-10/);
  await app.sees('₮ 50,000', '−₮ 500', '₮ 49,500', 'Гүйлгээний мэдээлэл алга.');
  await app.doesNotSee('TX-EARLY');
});

test('a report shows the transactions it can read, each with its own sign', async ({
  app,
  backend,
}) => {
  const orderId = seededOrderId('orgOpen');
  const credit = bookMoney(uid, { type: 'order_credit', amountMnt: 53_000, orderId });
  const hidden = bookMoney(uid, { type: 'dropoff_credit', amountMnt: 1 });
  const correction = bookMoney(uid, { type: 'adjustment', amountMnt: -2_000 });
  const commission = bookMoney(uid, { type: 'commission', amountMnt: 1_000 });
  const lost = bookMoney(uid, { type: 'dropoff_credit', amountMnt: 2 });
  const transactionIds = [correction, 'gone', credit, hidden, lost, 'a/b', commission];
  backend.put('payoutReports/a', { ...REPORT, transactionIds });
  backend.failRead(`wallets/${uid}/transactions/${hidden}`);
  backend.failRead(`wallets/${uid}/transactions/${lost}`, 'internal');
  await app.signIn('org', '/profile/payout/a');

  await expect(app.page.getByTestId('ledger-row')).toHaveText([
    /^Гүйлгээ.*− ₮ 2,000$/,
    /^Захиалгын төлбөр.*\+ ₮ 53,000$/,
    /^Гүйлгээ.*− ₮ 1,000$/,
  ]);
  await app.press(/Захиалгын төлбөр/);
  await app.isAt(`/org/orders/${orderId}`);
});

test('a link to no report, or to some other path, finds nothing', async ({ app, backend }) => {
  backend.put('payoutReports/a/notes/b', REPORT);
  await app.signIn('org', '/profile/payout/nothing');
  await app.sees('Тайлан олдсонгүй.');

  await app.restart('/profile/payout/a%2Fnotes%2Fb');
  await app.sees('Тайлан олдсонгүй.');
});
