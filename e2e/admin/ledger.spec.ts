import { control } from '../../dev-backend/control';
import { mondayOf, now } from '../../dev-backend/engine/clock';
import { transact } from '../../dev-backend/engine/store';
import { bookMoney } from '../../dev-backend/ledger';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';

const LEDGER = '/admin/transactions';
const SEARCH = 'Type, amount, account, name, link…';

test.use({ seed: 'accounts' });

const putEntry = (walletUid: string, txId: string, fields: object) =>
  control.put(`wallets/${walletUid}/transactions/${txId}`, { walletUid, ...fields });

test('the ledger follows every wallet, and exports the rows that match', async ({
  app,
  backend,
}) => {
  backend.publish({ platformFeeRate: 0.045 });
  const report = { weekOf: mondayOf(now()), userType: 'regular', netAmountMnt: 15_400 };
  for (const status of ['paid', 'pending', 'failed']) {
    backend.put(`payoutReports/${status}`, { ...report, status });
  }
  backend.put('payoutReports/org', { ...report, status: 'paid', userType: 'org' });
  bookMoney('org', {
    type: 'order_credit',
    amountMnt: 9,
    platformFeeMnt: 2_345_678,
    bylFeeMnt: 950,
  });
  await openConsole(app, LEDGER);
  await app.sees('₮ 2.3сая', 'Platform 4.5%', '₮ 950', '₮ 15мянга', 'Showing');

  const createdAt = new Date('2025-03-07T09:05:00+08:00');
  putEntry('household', 'a', { type: 'adjustment', amountMnt: -500, reason: 'Twice', createdAt });
  await expect(app.role('listitem')).toHaveText([
    /^Order.*Нарлаг өргөө СӨХRecyclables buying point\+₮ 9Commission ₮ 2,346,628$/,
    'Adjustment3 сар 7, 09:05Батын СарнайAdmin adjustment−₮ 500',
  ]);

  await app.field(SEARCH).fill('Сарнай');
  await app.sees('No transactions match the filter.');
  await app.field(SEARCH).fill('twice');
  await expect(app.role('group', 'Total entries')).toHaveText('Total entries1Matching filter');
  await app.press('Copy as CSV');
  await app.sees('CSV copied');
  expect(await app.clipboard()).toBe(
    '\uFEFFDate,Type,Source,Recipient,Amount,Commission,Link,WalletUID\n' +
      `"3 сар 7, 09:05",Adjustment,Admin adjustment,Батын Сарнай,'-500,,—,household`,
  );
});

test('a range holds its newest thousand rows, of which few are rendered', async ({ app }) => {
  const midnight = await app.page.evaluate(() => new Date().setHours(24, 0, 0, 0));
  const credit = (amountMnt: number, at: number) => ({ amountMnt, createdAt: new Date(at) });
  transact(() => {
    putEntry('org', 'tomorrow', credit(7777, midnight));
    for (let n = 1; n <= 1001; n += 1) putEntry('org', `row-${n}.`, credit(n, midnight - n));
  });
  await openConsole(app, LEDGER);
  const count = app.role('group', 'Total entries');
  await expect(count).toHaveText('Total entries100Showing');

  await app.press('Today');
  await expect(count).toHaveText('Total entries1000Matching filter');
  await expect(app.role('listitem').first()).toHaveText(/\+₮ 1$/);
  expect(await app.role('listitem').count()).toBeLessThan(100);
  // The matches beyond the first screenful follow once the typing pauses.
  await app.field(SEARCH).pressSequentially('row-10');
  await expect(app.role('listitem').nth(11)).toHaveText(/\+₮ 1,000$/);
  await app.field(SEARCH).pressSequentially('00.');
  await expect(app.role('listitem')).toHaveText([/\+₮ 1,000$/]);

  await app.field(SEARCH).fill('');
  await app.press('Clear ×');
  await app.sees('Last 100 wallet-account entries', '+₮ 7,777');
});

test('unanswered and failed reads show no figure and export nothing', async ({ app, backend }) => {
  putEntry('household', 'a', { type: 'payout', amountMnt: 5, createdAt: now() });
  for (const path of ['commissions', 'payoutReports', 'users/household']) backend.failRead(path);
  await openConsole(app, LEDGER);
  await app.sees('househ', '−₮ 5');
  await app.doesNotSee('₮ 0');

  const release = backend.holdRead('transactions');
  await app.press('Last 7 days');
  await expect(app.role('group', 'Total entries')).toContainText('…');
  await app.press('Copy as CSV');
  await app.sees('Failed to copy.');

  release();
  await app.sees('−₮ 5');
  const restore = backend.failRead('transactions');
  await app.press('Clear ×');
  await app.sees(/^Failed to load: /);
  await app.doesNotSee('No transactions yet.', '−₮ 5');

  await app.press('Last 7 days');
  await app.sees('Transactions for selected period', /^Failed to load: /);
  restore();
  await app.press('Last 7 days');
  await app.sees('−₮ 5');
});
