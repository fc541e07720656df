import { control } from '../../dev-backend/control';
import { payoutFunctions } from '../../dev-backend/functions/staff/payouts';
import { bankAccountsOf } from '../../dev-backend/functions/wallet';
import { unbalancedWallets, walletOf } from '../../dev-backend/ledger';
import type { App } from '../support/app';
import { OFFLINE, openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';

const PAYOUTS = '/admin/payouts';
const SEARCH = 'Search by name, week, bank, account…';
const HEADER =
  'weekOf,userName,userType,amountMnt,bylFeeMnt,netAmountMnt,bankName,accountNumber,accountHolderName,iban,status,bankTransactionRef';

/** Has the household ask for its balance, and returns the report that this opens. */
async function withdraw(member: App) {
  await member.signIn('household', '/user/wallet');
  await member.press('Татах');
  await member.sees('Хүсэлт илгээгдсэн');
  return control.get(`payoutReports/${walletOf('household').pendingPayoutReportId}`);
}

test('a withdrawal is exported, hostile name and all, and marked as paid', async ({
  app,
  otherApp: member,
  backend,
}) => {
  backend.patch('users/household', { displayName: '=1+1\r@SUM(A1)\t-2' });
  bankAccountsOf('household').update('bank-1', { accountHolderName: 'Сарнай, "Б"' });
  await openConsole(app, PAYOUTS);
  const report = await withdraw(member);
  await member.restart(`/profile/payout/${report?.id}`);

  await app.field(SEARCH).fill('5012345678');
  await app.sees('1 report');
  await app.press('Copy as CSV');
  await app.sees('CSV copied');
  const amounts = [report?.amountMnt, report?.bylFeeMnt, report?.netAmountMnt].join(',');
  expect(await app.clipboard()).toBe(
    `\uFEFF${HEADER}\n${report?.weekOf},"'=1+1\r'@SUM(A1)\t'-2",regular,${amounts},Хаан банк,5012345678,"Сарнай, ""Б""",MN120005005012345678,pending,`,
  );

  await app.press('Transferred');
  await app.field('Bank reference (optional)').fill(' TX-77 ');
  const answer = backend.holdCall('adminMarkPayoutComplete');
  await app.button('Confirm').dblclick();
  await expect(app.button('Saving…')).toBeDisabled();
  await app.page.keyboard.press('Escape');
  await app.sees('Mark payout as transferred');
  answer();

  await app.sees('Payment transferred', 'No reports match your search.');
  await member.sees('Шилжүүлсэн', 'TX-77');
  expect(backend.callsTo('adminMarkPayoutComplete')).toEqual([
    { reportId: report?.id, bankTransactionRef: 'TX-77' },
  ]);
  expect(walletOf('household').balanceMnt).toBe(0);
  expect(unbalancedWallets()).toEqual([]);

  await app.press('Paid');
  await expect(app.field(SEARCH)).toHaveValue('');
  await expect(app.role('listitem').first()).toContainText('TX-77');
});

test('a failed payout needs a reason, and comes back to the wallet', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const { balanceMnt } = walletOf('household');
  const report = await withdraw(member);
  await openConsole(app, PAYOUTS);
  const dialogError = app.role('dialog').getByRole('alert').first();

  await rowButton(app, 'Батын Сарнай', 'Cancel').click();
  await app.field('Reason (required)…').fill('  ');
  await app.answer('Mark as failed');
  await expect(dialogError).toHaveText('Please enter a reason.');

  await app.field('Reason (required)…').fill(' Account closed ');
  const relent = backend.failCall('adminMarkPayoutFailed', 'Try later.');
  await app.answer('Mark as failed');
  await expect(dialogError).toHaveText('Try later.');
  relent();
  await app.answer('Mark as failed');

  await app.sees('Payment cancelled');
  expect(await backend.received('adminMarkPayoutFailed', 2)).toEqual({
    reportId: report?.id,
    reason: 'Account closed',
  });
  await expect(member.button('Татах')).toBeEnabled();
  await member.sees(/Account closed/);
  expect(walletOf('household').balanceMnt).toBe(balanceMnt);
  expect(unbalancedWallets()).toEqual([]);
});

test('when one of two staff decides a payout, the other’s dialog closes', async ({
  app,
  otherApp: colleague,
  backend,
}) => {
  const payee = 'Хөх тэнгэр трейд ХХК';
  await Promise.all([openConsole(app, PAYOUTS), openConsole(colleague, PAYOUTS)]);
  await rowButton(colleague, payee, 'Cancel').click();
  await colleague.sees('Mark payout as failed');

  await rowButton(app, payee, 'Transferred').click();
  await app.answer('Confirm');

  await colleague.doesNotSee('Mark payout as failed', payee);
  expect(backend.callsTo('adminMarkPayoutComplete')).toEqual([{ reportId: expect.any(String) }]);
});

test('rows that the server has not confirmed are neither exported nor decided', async ({
  app,
  backend,
}) => {
  async function failsToCopy() {
    await app.press('Copy as CSV');
    await app.sees('Failed to copy.');
    expect(await app.clipboard()).toBe('earlier');
    await app.doesNotSee('Failed to copy.');
  }
  const release = backend.holdRead('payoutReports');
  await openConsole(app, PAYOUTS);
  await app.page.evaluate(() => navigator.clipboard.writeText('earlier'));
  await expect(app.role('group', 'Pending payouts')).toHaveText(/…… reports$/);
  await failsToCopy();

  release();
  const transferred = app.button('Transferred').first();
  await expect(transferred).toBeEnabled();
  const reconnect = await app.loseConnection();
  await expect(transferred).toBeDisabled();
  await app.sees(OFFLINE);
  await app.sees(/^The following … user.*: …$/);
  await failsToCopy();

  reconnect();
  await expect(transferred).toBeEnabled();
  backend.failRead('payoutReports');
  await app.sees(/^Failed to load: /);
  await failsToCopy();
});

test('an export never takes the rows of a list that has fallen behind', async ({
  app,
  backend,
}) => {
  const payee = 'Хөх тэнгэр трейд ХХК';
  const reportId =
    backend.list('payoutReports', { userName: payee, status: 'pending' })[0]?.id ?? '';
  await app.page.clock.install();
  await openConsole(app, PAYOUTS);
  await app.sees(payee);
  await app.page.evaluate(() => navigator.clipboard.writeText('earlier'));

  const release = backend.holdRead('payoutReports');
  backend.call('admin', payoutFunctions.adminMarkPayoutComplete, { reportId });
  await app.press('Copy as CSV');
  await expect(async () => {
    await app.page.clock.fastForward(2000);
    await expect(app.text(/^Couldn't connect/)).toBeVisible({ timeout: 500 });
  }).toPass();
  expect(await app.clipboard()).toBe('earlier');

  release();
  await app.press('Copy as CSV');
  await app.sees('CSV copied');
  expect(await app.clipboard()).not.toContain(payee);
});

test('warnings explain an empty round, and are not counted as none when unreadable', async ({
  app,
  backend,
}) => {
  const missing = app.role('group', 'Missing bank account');
  backend.clear('payoutReports', { status: 'pending' });
  await openConsole(app, PAYOUTS);
  await app.sees(
    /^This is the only place to record manual bank transfers/,
    /^The following 1 user.*: Доржийн Тэмүүлэн \(₮ [\d,]+\)$/,
    /this is not an error\.$/,
  );
  await expect(missing).toHaveText(/account1Cannot/);
  await expect(app.role('group', 'Average this round')).toContainText('₮ 0');

  backend.failRead('payoutWarnings');
  await expect(missing).toHaveText(/account…Cannot/);
  await app.sees(/^Failed to load: /);
});
