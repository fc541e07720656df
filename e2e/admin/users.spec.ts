import { users } from '../../dev-backend/engine/users';
import { userFunctions } from '../../dev-backend/functions/staff/users';
import { walletOf } from '../../dev-backend/ledger';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, openDialog, rowButton, rowWith } from '../support/console';
import { confirmCode, NEW_PASSWORD } from '../support/credentials';
import { expect, test } from '../support/test';

const { household, household2, org, orgLapsed, suspended } = ACCOUNTS;
const SEARCH = 'Name, email, phone, UID…';
const REASON = 'Reason (required)';

const grouped = (amount: number) => amount.toLocaleString('en');

async function choose(app: App, select: string, option: string) {
  await app.press(new RegExp(`^${select}`));
  await app.role('dialog', select).getByText(option, { exact: true }).click();
}

async function openSheet(app: App, name: string) {
  await app.field(SEARCH).fill(name);
  return openDialog(app, name);
}

test('an account found by district and text is locked out at once, and let back in', async ({
  app,
  otherApp: member,
  backend,
}) => {
  await member.signIn('household', '/user/wallet');
  await openConsole(app, '/admin/users');
  const total = users.all().length;
  await app.sees(`${total} users`);

  await choose(app, 'Province, city', 'Улаанбаатар');
  await choose(app, 'District, soum', 'Баянзүрх');
  await app.sees(new RegExp(`^\\d / ${total} users$`));
  await app.field(SEARCH).fill(' nobody ');
  await app.sees('“nobody” — no matching users.');
  await app.field(SEARCH).fill('ХУВЬ ХҮН');
  await expect(app.role('listitem')).toContainText([/Сарнай.*БЗД · 4-р хороо/]);

  await app.press('Suspend');
  await app.sees(`${household.displayName}'s access will be temporarily restricted.`);
  await app.field('Reason (optional)…').fill(' Хуурамч жин ');
  await app.answer('Suspend');
  expect(await backend.received('adminSuspendUser')).toEqual({
    uid: household.uid,
    reason: 'Хуурамч жин',
  });
  await member.sees('Шалтгаан: Хуурамч жин');

  await app.press('Restore');
  await app.answer('Restore');
  await member.isAt('/user');

  await app.press('Pupil');
  await expect(app.button('District, soum: Баянзүрх')).toBeVisible();
  await app.field(SEARCH).fill('');
  await app.sees('No users registered at this address.');
  await choose(app, 'Province, city', 'All provinces and cities');
  await app.sees('2 users');

  await app.restart('/admin/logs');
  await expect(app.role('listitem').nth(0)).toContainText('User restored');
  await expect(app.role('listitem').nth(1)).toContainText('User suspended');
});

test('money and points reach the wallet once each, despite a double press', async ({
  app,
  otherApp: member,
  backend,
}) => {
  const { uid } = household;
  const { balanceMnt, pointsBalance } = walletOf(uid);
  await member.signIn('household', '/user/wallet');
  await openConsole(app, '/admin/users');
  const sheet = await openSheet(app, household.displayName);

  const dialog = await openDialog(app, 'Adjust wallet');
  await app.fill({ 'e.g. 5000 or -5000': '-99999999' });
  await app.press('Adjust');
  await expect(dialog.getByText('Please enter a reason.')).toBeVisible();
  await app.fill({ [REASON]: ' Нөхөн олговор ' });
  await app.press('Adjust');
  await expect(dialog).toContainText('Үлдэгдэл хүрэлцэхгүй байна.');

  const answer = backend.holdCall('adminAdjustWallet');
  await app.fill({ 'e.g. 5000 or -5000': '4999.5' });
  await app.button('Adjust').dblclick();
  await app.page.keyboard.press('Escape');
  await expect(app.button('Adjusting…')).toBeVisible();
  answer();
  await member.sees(`₮ ${grouped(balanceMnt + 5000)}`);
  expect(backend.callsTo('adminAdjustWallet').slice(1)).toEqual([
    { uid, amountMnt: 5000, reason: 'Нөхөн олговор' },
  ]);

  await openDialog(app, 'Adjust points');
  await app.fill({ 'e.g. 100 or -100': '120', [REASON]: 'Урамшуулал' });
  await app.button('Adjust').dblclick();
  await expect(sheet).toContainText(`${grouped(pointsBalance + 120)} points`);
  await member.restart('/user');
  await member.sees(`${grouped(pointsBalance + 120)} оноо`);
  expect(backend.callsTo('adminAdjustPoints')).toEqual([
    { userUid: uid, points: 120, reason: 'Урамшуулал' },
  ]);
});

test('the second tap of a double tap answers no dialog', async ({ app, backend }) => {
  await app.page.clock.install();
  await openConsole(app, '/admin/users');
  await expect(app.button('Suspend').first()).toBeEnabled();
  await app.page.clock.pauseAt(Date.now() + 60_000);
  await app.button('Suspend').first().click();

  const confirm = app.role('dialog', 'Suspend user').getByRole('button', { name: 'Suspend' });
  await confirm.click({ force: true });
  await app.page.clock.runFor(400);
  await confirm.click({ force: true });
  await app.page.clock.resume();
  await confirm.click();
  await app.sees('User suspended');
  expect(backend.callsTo('adminSuspendUser')).toHaveLength(1);
});

test('an adjustment without an answer closes its dialog, and is told as such', async ({
  app,
  backend,
}) => {
  const { uid } = household;
  const { balanceMnt } = walletOf(uid);
  await openConsole(app, '/admin/users');
  const sheet = await openSheet(app, household.displayName);

  backend.loseAnswer('adminAdjustWallet');
  const wallet = await openDialog(app, 'Adjust wallet');
  await app.fill({ 'e.g. 5000 or -5000': '5000', [REASON]: 'Нөхөн олговор' });
  await app.press('Adjust');
  await expect(wallet).toHaveCount(0);
  await expect(sheet).toContainText('No answer came');
  expect(walletOf(uid).balanceMnt).toBe(balanceMnt + 5000);
});

test('an edited account is deleted, its archive read, and its address signs up again', async ({
  app,
  otherApp: visitor,
  backend,
}) => {
  const { uid } = household2;
  const email = 'temuulen@example.mn';
  backend.patch(`users/${uid}`, { phone: '+97688114455' });
  await openConsole(app, '/admin/users');
  const sheet = await openSheet(app, household2.displayName);

  const dialog = await openDialog(app, 'Edit', 'Edit user');
  await expect(app.field('Phone')).toHaveValue('88114455');
  await app.fill({ Phone: '8811', Email: ` ${email} ` });
  await app.press('Save');
  await expect(dialog).toContainText('Phone number must be 8 digits.');
  await app.fill({ Phone: '8811 4455' });
  // A colleague's change meanwhile is not written back.
  backend.call('admin', userFunctions.adminUpdateUser, { uid, phone: '88000000' });
  await app.press('Save');
  expect(await backend.received('adminUpdateUser')).toEqual({ uid, email });
  await expect(sheet).toContainText(`${email}Phone88000000`);

  await app.press('Delete');
  await app.answer('Delete', 'Delete user');
  await expect(app.role('dialog')).toHaveCount(0);
  await app.sees(/no matching users\.$/);

  await app.press('Deleted');
  await app.press(household2.displayName);
  await expect(sheet).toContainText(
    /Recorded admin actions2Recent transactions.*₮.*Admin actionsuser\.update/,
  );
  await expect(sheet.getByRole('button')).toHaveText(['Close']);

  await visitor.open('/signup');
  await visitor.press(/^Хувь хүн\. /);
  await visitor.fill({ 'И-мэйл': email, 'Дор хаяж 8 тэмдэгт': NEW_PASSWORD });
  await visitor.press('Бүртгүүлэх');
  await confirmCode(visitor, await backend.codeSentTo(email));
  await visitor.isAt('/welcome');
});

test('the sheet closes when its account leaves the list, but not during a call', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/users');
  await app.press('Suspended');
  await app.press(suspended.displayName);
  await app.answer('Restore', suspended.displayName);
  const answer = backend.holdCall('adminRestoreUser');
  await app.answer('Restore', 'Restore user');
  backend.call('admin', userFunctions.adminRestoreUser, { uid: suspended.uid });
  await app.sees('1 users', 'Restoring…');
  answer();
  await expect(app.page.getByText('Last active')).toHaveCount(0);

  await openDialog(app, orgLapsed.displayName);
  await openDialog(app, 'Grant a plan');
  await app.fill({ 'Reason *': 'Нөхөж олгов' });
  await app.answer('Grant a plan', 'Grant a plan');
  await app.sees('1 month plan granted and the account restored.', 'User not found.');
  await expect(app.page.getByText('Last active')).toHaveCount(0);
});

test('the sheet steps aside for the page it links to, and nothing unread passes for "none"', async ({
  app,
  backend,
}) => {
  backend.failRead('subscriptions');
  backend.holdRead('wallets');
  backend.failRead('deletedUsers');
  await openConsole(app, '/admin/users');
  await app.press('Deleted');
  await app.sees(/^Failed to load: /, '… users');

  await app.press('All');
  const sheet = await openSheet(app, org.displayName);
  await expect(sheet).toContainText(/Points…UIDorgPlanCouldn't load/);
  await app.doesNotSee('Never had a plan.', 'Grant a plan');

  await app.press('Documents');
  await app.isAt(`/admin/kyc/${org.uid}`);
  await app.press('Back');
  await app.answer('Close', org.displayName);

  await rowButton(app, org.email, 'Suspend').click();
  const reconnect = await app.loseConnection();
  await app.answer('Suspend', 'Suspend user');
  await expect(app.role('dialog', 'Suspend user').getByRole('alert').first()).toBeVisible();
  reconnect();
  await expect(async () => {
    await app.answer('Suspend', 'Suspend user');
    await expect(app.role('dialog')).toHaveCount(0, { timeout: 1000 });
  }).toPass();
  await expect(rowWith(app, org.email)).toContainText('Suspended');
  expect(backend.callsTo('adminSuspendUser')).toEqual([{ uid: org.uid }]);
});
