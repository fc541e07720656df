import { fromNow } from '../../dev-backend/engine/clock';
import { users } from '../../dev-backend/engine/users';
import { subscriptions } from '../../dev-backend/functions/membership-rules';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, openDialog, rowButton, rowWith, seesFigures } from '../support/console';
import { expect, test } from '../support/test';

const { uid: userUid, email } = ACCOUNTS.org2;
const GRANT = 'Grant a plan';
const EXPIRING = '7 days until expiry';

const currentPlan = () => subscriptions.require(users.require(userUid).currentSubscriptionId);
const grants = () => subscriptions.where({ userUid, source: 'admin_grant' });

async function confirm(app: App, action: string, reason: string) {
  await app.role('dialog', action).getByRole('textbox', { name: 'Reason *' }).fill(reason);
  await app.answer(action, action);
}

test.beforeEach(({ backend }) => {
  backend.patch(`subscriptions/${currentPlan().id}`, { expiresAt: fromNow({ days: 3 }) });
});

test('an expiring plan is moved, closed and granted anew, and the page follows', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const live = subscriptions.where({ status: 'active' }).length;
  await member.signIn('org2', '/profile/subscription');
  await openConsole(app, '/admin/subscriptions');
  await seesFigures(app, { 'Active plan': live, [EXPIRING]: 1, 'In the grace period': 1 });
  await expect(app.role('listitem')).toContainText([/3 хоног үлдсэн/]);

  const dialog = await openDialog(app, 'Expiry date');
  const day = await app.field('New expiry date').inputValue();
  await app.fill({ 'New expiry date': '2026-02-30' });
  await confirm(app, 'Expiry date', ' ');
  await expect(dialog).toContainText('Please enter a reason.');
  await confirm(app, 'Expiry date', ' Хүсэлтээр ');
  await expect(dialog).toContainText('Invalid date.');
  await app.fill({ 'New expiry date': day });
  await app.press('+30 days');
  await app.answer('Expiry date');
  await app.sees('The expiry date has been updated.', 'No plan found', '0 plan');
  await seesFigures(app, { 'Active plan': live, [EXPIRING]: 0 });
  await member.sees(/^3[34] өдөр$/);

  await app.press('Active');
  await app.field('Search by name, e-mail or plan…').fill('org2@');
  await app.press('Close plan');
  await confirm(app, 'Close plan', 'Гэрээ цуцлав');
  await member.sees('Цуцлагдсан');
  await seesFigures(app, { 'Active plan': live - 1 });

  await app.press('Closed');
  await expect(app.button('Close plan')).toBeDisabled();
  await app.press(GRANT);
  await app.press('3 months');
  await confirm(app, GRANT, 'Нөхөж олгов');
  await app.sees('3 months plan granted.', /^This is a past period/);
  await member.sees('Идэвхтэй', '3 сар багц');
  await seesFigures(app, { 'Active plan': live });
  await app.press('Granted by an administrator');
  await expect(rowWith(app, email)).toContainText('₮ 0ReasonНөхөж олгов');

  expect(backend.callsTo('adminSetSubscription')).toEqual([
    { userUid, action: 'setExpiry', expiresAtMs: expect.any(Number), reason: 'Хүсэлтээр' },
    { userUid, action: 'cancel', reason: 'Гэрээ цуцлав' },
    { userUid, action: 'grant', plan: '3m', reason: 'Нөхөж олгов' },
  ]);
});

test('a grant without an answer closes its dialog, and the page keeps saying whose it was', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/subscriptions');
  await app.press('Active');
  backend.loseAnswer('adminSetSubscription');
  await rowButton(app, email, GRANT).click();
  await confirm(app, GRANT, 'Нэг');
  await expect(app.role('dialog', GRANT)).toHaveCount(0);
  await app.press('Close');
  await app.sees(/^Хөх тэнгэр трейд ХХК: No answer came/);
  expect(grants()).toHaveLength(1);
});

test('a plan that is paid for while its dialog is open is not cut short', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/subscriptions');
  const dialog = await openDialog(app, 'Expiry date');
  await dialog.getByRole('textbox', { name: 'Reason *' }).fill('Хүсэлтээр');

  const catchUp = backend.holdRead('subscriptions');
  backend.patch(`subscriptions/${currentPlan().id}`, { expiresAt: fromNow({ days: 180 }) });
  await app.answer('Expiry date');
  catchUp();
  await expect(dialog).toHaveCount(0);
  expect(backend.callsTo('adminSetSubscription')).toEqual([]);
});

test('a failed read counts nothing', async ({ app, backend }) => {
  await openConsole(app, '/admin/subscriptions');
  await seesFigures(app, { [EXPIRING]: 1 });
  backend.failRead('subscriptions');
  await app.sees(/^Failed to load\s/);
  await seesFigures(app, { 'Active plan': '…', [EXPIRING]: '…', Expired: '…' });
});
