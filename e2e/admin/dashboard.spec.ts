import { fmtMnt, groupDigits, sumBy } from '@/core/format/numbers';

import { payCheckout } from '../../dev-backend/engine/checkouts';
import { dayFromToday } from '../../dev-backend/engine/clock';
import { config } from '../../dev-backend/engine/config';
import { users } from '../../dev-backend/engine/users';
import { disputes, requireSettlement } from '../../dev-backend/functions/settlement/store';
import { kycReviewFunctions } from '../../dev-backend/functions/staff/kyc';
import { payoutReports } from '../../dev-backend/functions/wallet';
import { commissions, transactionsOf, walletOf, wallets } from '../../dev-backend/ledger';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { seededSettlementId } from '../../dev-backend/seed/orders/ids';
import type { App } from '../support/app';
import { choose, openConsole, seesFigures } from '../support/console';
import { expect, test } from '../support/test';

const APPLICATIONS = 'Pending applications';
const TODAY = "Today's transactions";
const FAILED = "Couldn't load";

const midnight = () => new Date(`${dayFromToday(0)}T00:00:00+08:00`);

const transactionsToday = () =>
  wallets
    .all()
    .flatMap(({ id }) => transactionsOf(id).all())
    .filter(({ createdAt }) => createdAt && createdAt >= midnight()).length;

const applications = () => users.where({ kycStatus: 'submitted' }).length;

const rowsOf = (app: App, section: string) => app.role('region', section).getByRole('listitem');

test("staff sign in without a code, and the figures are the backend's", async ({
  app,
  backend,
}) => {
  const entry = { type: 'adjustment', amountMnt: 0 } as const;
  transactionsOf('org').add({ ...entry, walletUid: 'org', createdAt: midnight() });
  transactionsOf('org').add({
    ...entry,
    walletUid: 'org',
    createdAt: new Date(Number(midnight()) - 1),
  });

  await app.open('/login', { language: 'en' });
  await app.fill({ 'E-mail or username': ACCOUNTS.admin.email, Password: config.password });
  await app.press('Log in');
  await app.isAt('/admin');

  const totals = backend.get('public/landingStats');
  await seesFigures(app, {
    [APPLICATIONS]: applications(),
    'Open disputes': disputes.where({ status: 'open' }).length,
    [TODAY]: transactionsToday(),
    'Pending payouts': payoutReports.where({ status: 'pending' }).length,
    Waste: `${groupDigits(Number(totals?.totalKg))} кг`,
    'Paid to citizens': fmtMnt(sumBy(wallets.all(), (wallet) => wallet.lifetimeEarnedMnt)),
    Individual: users.where({ type: 'regular' }).length,
    Organization: users.where({ type: 'org' }).length,
    'Recyclables buying point': users.where({ type: 'center' }).length,
    Pupil: users.where({ type: 'child' }).length,
    Collector: users.where({ type: 'collector' }).length,
    Suspended: users.where({ status: 'suspended' }).length,
    'Rejected KYC': users.where({ kycStatus: 'rejected' }).length,
  });
  const inboundMnt = sumBy(commissions.all(), ({ platformFee }) => platformFee);
  const outboundMnt = sumBy(payoutReports.where({ status: 'paid' }), (paid) => paid.netAmountMnt);
  await app.sees(`Net commission: ${fmtMnt(inboundMnt - outboundMnt)}`);
  await expect(rowsOf(app, 'Recent transactions')).toHaveCount(6);
  await expect(rowsOf(app, 'Recent activity')).toHaveCount(6);
});

test('the lists follow the platform live, and the counts on a refresh', async ({
  app,
  backend,
}) => {
  const before = { [APPLICATIONS]: applications(), [TODAY]: transactionsToday() };
  await openConsole(app);
  await seesFigures(app, before);

  const verifId = seededSettlementId('orgAwaitingPayment');
  const { chargeId = '', producerId } = requireSettlement({ scope: 'verification', verifId });
  const balanceMnt = walletOf(producerId).balanceMnt;
  payCheckout(chargeId);
  backend.call('admin', kycReviewFunctions.adminApproveKyc, { userUid: ACCOUNTS.kycSubmitted.uid });

  const credit = `+${fmtMnt(walletOf(producerId).balanceMnt - balanceMnt)}`;
  await expect(rowsOf(app, 'Recent transactions').first()).toContainText(credit);
  await expect(rowsOf(app, 'Recent activity').first()).toContainText(
    `Бүртгэлийг баталлаа${ACCOUNTS.admin.displayName}саяхан`,
  );
  await seesFigures(app, before);

  const answer = backend.holdRead('disputes');
  await app.press('Refresh');
  await seesFigures(app, { [APPLICATIONS]: '…', [TODAY]: '…' });
  answer();
  await seesFigures(app, { [APPLICATIONS]: before[APPLICATIONS] - 1, [TODAY]: before[TODAY] + 1 });
});

test('the time at the top is that of the figures', async ({ app }) => {
  await app.page.clock.install();
  await openConsole(app);
  const time = app.text(/^\d+ month \d+ · \d\d:\d\d$/);
  const readAt = (await time.textContent()) ?? '';

  await choose(app, 'Logs');
  await app.page.clock.fastForward('10:00');
  await choose(app, 'Dashboard');
  await expect(time).toHaveText(readAt);
  await app.press('Refresh');
  await expect(time).not.toHaveText(readAt);
});

test('a refused count leaves the other cards standing, and offline none shows a figure', async ({
  app,
  backend,
}) => {
  const allow = backend.failRead('disputes');
  await openConsole(app);
  await seesFigures(app, { [APPLICATIONS]: '—', Pupil: users.where({ type: 'child' }).length });
  await app.sees(/^Net commission: ₮/, 'Paid to citizens');
  await app.doesNotSee(FAILED);

  allow();
  await app.press('Refresh');
  await seesFigures(app, { [APPLICATIONS]: applications() });

  await app.loseConnection();
  await app.press('Refresh');
  await seesFigures(app, { [APPLICATIONS]: '—' });
  for (const card of ['Cash flow', 'Total collected', 'Users']) {
    await expect(app.role('region', card)).toContainText(FAILED);
  }
});
