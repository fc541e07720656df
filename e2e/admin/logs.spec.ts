import { ago, fromNow } from '../../dev-backend/engine/clock';
import { kycReviewFunctions } from '../../dev-backend/functions/staff/kyc';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';

test.use({ seed: 'accounts' });

const DISPUTE = 'Маргаан · Сарнай';
const PAYOUT = 'Төлбөр · Оюунаа';

test.beforeEach(({ backend }) => {
  const at = (minutes: number) => ago({ minutes, seconds: 1 });
  backend.put('disputes/d1', { openerName: 'Сарнай', status: 'open', createdAt: at(10) });
  backend.put('wallets/org/transactions/t1', {
    type: 'payout',
    amountMnt: 3000,
    createdAt: at(20),
  });
  backend.put('adminAuditLogs/a1', { action: 'rate.set', createdAt: at(30) });
  backend.put('payoutReports/p1', { userName: 'Оюунаа', amountMnt: 3000, generatedAt: at(40) });
  backend.put('settlementBatches/b1', { weekOf: '2026-03-02', createdAt: at(50) });
});

test('the log merges its sources, follows the audit entries and reloads the rest', async ({
  app,
  backend,
}) => {
  const rows = app.role('listitem');
  await openConsole(app, '/admin/logs');
  await expect(rows).toContainText([
    DISPUTE,
    'Payout disbursement',
    'Rate updated',
    PAYOUT,
    'Тооцооны багц · 2026-03-02',
  ]);
  await app.sees('−₮ 3,000', '20 мин өмнө', 'Гүйцэтгэсэн: Систем', '5 records shown');

  backend.put('disputes/d2', { openerName: 'Номин', createdAt: fromNow({ seconds: 5 }) });
  backend.call('admin', kycReviewFunctions.adminApproveKyc, { userUid: ACCOUNTS.kycSubmitted.uid });
  await expect(rows.first()).toContainText('Registration approved');

  const answer = backend.holdRead('payoutReports');
  await app.press('Refresh');
  await expect(app.button('Refresh')).toBeDisabled();
  await app.sees('6 records shown');
  answer();
  await expect(rows.first()).toContainText('Маргаан · Номин');

  await app.field('Search by action, name, or type…').fill('МАРГААН');
  await expect(rows).toHaveCount(2);
  await app.press('Admin actions');
  await app.sees('No records');
});

test('a refused source is named, and the rest is listed', async ({ app, backend }) => {
  const note = 'Transactions: failed to load';
  const allow = backend.failRead('transactions');
  await openConsole(app, '/admin/logs');
  await app.sees(note, DISPUTE, 'Rate updated', '4 records shown');

  await app.press('Payout');
  await app.sees(PAYOUT);
  await app.doesNotSee(note);

  await app.press('Transactions');
  await app.sees(note);
  await app.doesNotSee('No records');

  allow();
  await app.press('Refresh');
  await app.sees('Payout disbursement');
  await app.doesNotSee(note);

  backend.failRead('adminAuditLogs');
  await app.press('Admin actions');
  await app.sees('Admin: failed to load', 'Rate updated');
});

test('a source that stays silent fails alone, and joins the list when it answers', async ({
  app,
  backend,
}) => {
  const note = 'Dispute: failed to load';
  const answer = backend.holdRead('disputes');
  await app.page.clock.install();
  await openConsole(app, '/admin/logs');
  await app.sees('1 records shown');

  await app.page.clock.fastForward(15_000);
  await app.sees(note, PAYOUT, '4 records shown');
  await expect(app.text(/failed to load$/)).toHaveCount(1);

  answer();
  await app.sees(DISPUTE);
  await app.doesNotSee(note);
});
