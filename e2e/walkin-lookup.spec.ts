/*
 * Follows a phone lookup through its outcomes: an unknown number gets a sign-up link to share, a
 * failed call shows its message, and a known number leads to the intake and is still filled in on
 * return.
 */
import { updateUser } from '../dev-backend/engine/users';
import { expect, test } from './support/test';

const PHONE = '99XX XXXX';
const CONTINUE = 'Үргэлжлүүлэх';
const SHARE = 'Бүртгэлийн холбоос хуваалцах';

test('an unknown phone offers the sign-up link, and a known one reaches the intake', async ({
  app,
  backend,
}) => {
  const shared: unknown[] = [];
  await app.page.exposeFunction('noteShared', (content: unknown) => shared.push(content));
  // Init scripts run only on later page loads, so this has to come before signIn. It sends shared
  // content to the list above.
  await app.page.addInitScript('navigator.share = (content) => noteShared(content)');
  updateUser('household', { displayName: 'Сарнай & Бат' });
  await app.signIn('center', '/ctr/walkin/lookup');

  // Leaves seven digits, 7000000: one short of the eight that enable the button.
  await app.field(PHONE).pressSequentially('+7000-000');
  await expect(app.field(PHONE)).toHaveValue('7000000');
  await expect(app.button(CONTINUE)).toBeDisabled();
  await app.field(PHONE).press('0');
  await app.press(CONTINUE);
  await app.press(SHARE);
  const link = expect.stringMatching(/^http.*\/signup\/regular$/);
  await expect.poll(() => shared).toEqual([{ title: 'Velmora', text: link, url: link }]);
  await expect(app.role('alert')).toHaveCount(0);

  await app.field(PHONE).fill('9911 2233');
  await app.doesNotSee(SHARE);
  const mend = backend.failCall('initiateDropoff', 'Түр хүлээнэ үү.');
  await app.press(CONTINUE);
  await app.sees('Түр хүлээнэ үү.');
  // A failed call must not pass for an unknown number, which would offer the sign-up link.
  await app.doesNotSee(SHARE);

  mend();
  await app.press(CONTINUE);
  await app.isAt('/ctr/walkin/intake');
  await app.sees(/Сарнай & Бат/);
  expect(backend.callsTo('initiateDropoff').at(-1)).toEqual({ userPhone: '99112233' });

  await app.press('Буцах');
  await expect(app.field(PHONE)).toHaveValue('99112233');
  await expect(app.button(CONTINUE)).toBeEnabled();
});
