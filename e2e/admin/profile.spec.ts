import { config } from '../../dev-backend/engine/config';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole } from '../support/console';
import { NEW_PASSWORD } from '../support/credentials';
import { expect, test } from '../support/test';

const PAGE = '/admin/profile';
const NEW_EMAIL = 'hulan@example.mn';
const { admin, household } = ACCOUNTS;

test.use({ seed: 'accounts' });

async function changePassword(app: App, current: string, next: string) {
  await app.role('form', 'Change password').getByPlaceholder('Current password').fill(current);
  await app.fill({ 'New password': next, 'Repeat new password': next });
  await app.press('Update');
}

async function askForLink(app: App, address: string, password: string) {
  await app.fill({ 'New email address': address });
  await app.role('form', 'Change email').getByPlaceholder('Current password').fill(password);
  await app.press('Send verification link');
}

test('staff change their name, phone, photo and language', async ({ app, backend }) => {
  await openConsole(app, PAGE);
  await app.sees('Admin', 'Active', '+976 99000001');

  await app.press('Edit');
  await app.fill({ Name: ' ', 'Phone number': '99' });
  await app.press('Save');
  await app.sees('Please enter a name.', 'Invalid phone number.');
  await app.fill({ Name: 'Хулан', 'Phone number': '9900 0001' });
  await app.press('Save');
  await app.sees('Saved', 'Хулан', 'Edit');
  expect(await backend.received('updateUserProfile')).toEqual({
    updates: { displayName: 'Хулан' },
  });

  for (const [index, phone] of ['80554433', ''].entries()) {
    await app.press('Edit');
    await app.fill({ 'Phone number': phone });
    await app.press('Save');
    await app.answer(/code$/);
    await backend.received('requestEmailOtp', index + 1);
    await app.field('Verification code').waitFor();
    await app.fill({ 'Verification code': await backend.codeSentTo(admin.email) });
    await app.answer(/save$/);
    await app.sees('Edit', phone ? `+976 ${phone}` : '—');
    expect(backend.get('users/admin')).toMatchObject({ phone });
    backend.advanceClock({ minutes: 2 });
  }

  const avatar = app.button(/photo$/);
  for (const count of [1, 2]) {
    const before = backend.get('users/admin')?.photoURL;
    await app.pickPhoto(avatar);
    await backend.received('updateAvatar', count);
    await expect.poll(() => backend.get('users/admin')?.photoURL).not.toBe(before);
    await app.sees('Photo updated');
  }

  await app.press('EN');
  await expect
    .poll(() => backend.get('users/admin'))
    .toMatchObject({ profile: { language: 'en' } });
  await app.press('МН');
  await app.sees('Хувийн мэдээлэл');
});

test('staff change their password, then their e-mail, with which they log in again', async ({
  app,
  otherApp,
  backend,
}) => {
  await openConsole(app, PAGE);
  await changePassword(app, 'not-the-one', NEW_PASSWORD);
  await app.sees('Current password is incorrect.');
  await changePassword(app, config.password, NEW_PASSWORD);
  await app.sees('Password updated');
  await expect(app.field('New password')).toHaveValue('');

  await app.press('Change email');
  await askForLink(app, household.email, NEW_PASSWORD);
  await app.sees('This email is already in use.');
  await askForLink(app, NEW_EMAIL, NEW_PASSWORD);
  await app.sees('Verification link sent to the new email', admin.email);

  await otherApp.page.goto(backend.mailTo(NEW_EMAIL)[0]?.link ?? '');
  expect(backend.get('users/admin')).toMatchObject({ email: admin.email });
  await app.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

  await app.isAt('/login');
  await app.sees(/^Your session has ended/);
  await app.fill({ 'E-mail or username': NEW_EMAIL, Password: NEW_PASSWORD });
  await app.press('Log in');
  await app.isAt('/admin');
});

test('a name is saved, and a failed read says so', async ({ app, backend }) => {
  await openConsole(app, PAGE);
  await app.press('Edit');
  await app.fill({ Name: 'Хулан' });
  await app.press('Save');
  await app.sees('Saved', 'Хулан');

  backend.failRead('users/admin');
  await app.sees(/^Failed to load: /);
});
