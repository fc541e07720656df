import { choose, openConsole } from '../support/console';
import { signedIn } from '../support/credentials';
import { expect, test } from '../support/test';

test('staff move through the menu, never more than one page deep, and sign out', async ({
  app,
}) => {
  await app.signIn('admin', '/', { language: 'en', firstRun: true });
  await expect(app.button('Menu')).toBeVisible();
  await expect(app.button('Back')).toHaveCount(0);

  await choose(app, 'Videos');
  await app.field(/Search by title/).fill('QR');
  await choose(app, 'Videos');
  await expect(app.field(/Search by title/)).toHaveValue('QR');

  await choose(app, 'Logs');
  await app.isAt('/admin/logs');
  await app.press('Profile');
  await app.isAt('/admin/profile');
  await app.press('Profile');
  await app.press('Back');
  await app.isAt('/admin');

  await choose(app, 'OTP log');
  await choose(app, 'Dashboard');
  await app.isAt('/admin');

  await choose(app, 'Videos');
  await choose(app, 'Log out');
  await app.isAt('/intro');
  expect(await signedIn(app)).toBe(false);
});

test('a console entered by a link still finds its dashboard', async ({ app }) => {
  await openConsole(app, '/admin/videos');
  await choose(app, 'Logs');
  await choose(app, 'Videos');
  await app.isAt('/admin/videos');
  await app.press('Back');
  await app.isAt('/admin');

  await app.restart('/admin/videos');
  await choose(app, 'Logs');
  await choose(app, 'Dashboard');
  await app.isAt('/admin');
  await app.sees('Pending applications');
});

test('no other account enters by a link', async ({ app }) => {
  const homes = [
    ['household', '/user'],
    ['org', '/org'],
    ['center', '/ctr'],
    ['pupil', '/child'],
    ['collector', '/collector'],
    ['member', '/access-restricted'],
    ['suspended', '/suspended'],
  ] as const;
  for (const [who, home] of homes) {
    await app.signIn(who, '/admin/videos');
    await app.isAt(home);
  }
  await app.open('/admin/profile', { firstRun: true });
  await app.isAt('/intro');
});

test('an account that stops being staff is put out', async ({ app, backend }) => {
  await openConsole(app, '/admin/videos');
  await expect(app.role('listitem')).not.toHaveCount(0);

  backend.patch('users/admin', { type: 'regular' });
  await app.isAt('/user');
  await expect.poll(() => backend.openListens('videos')).toBe(0);
});
