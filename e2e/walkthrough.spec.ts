import { config } from '../dev-backend/engine/config';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { tokenOf } from './support/settlements';
import { test } from './support/test';

const COPPER = 'Зэс';

test("the README's walk takes an order from request to wallet", async ({
  app: org,
  otherApp: point,
  backend,
}) => {
  test.slow();
  async function logIn(app: App, { email }: { email: string }) {
    await app.open('/signup');
    await app.press('Switch to English');
    await app.press(/^Log in/);
    await app.field('E-mail or username').fill(email);
    await app.field('Password').fill(config.password);
    await app.press('Log in');
    await app.field('Verification code').fill(await backend.codeSentTo(email));
    await app.press('Confirm');
  }

  await logIn(org, ACCOUNTS.org);
  await org.press('Hand in recyclables');
  const copper = org.role('group', COPPER);
  await copper.getByRole('checkbox').click();
  await copper.getByRole('textbox').fill('10');
  await org.press('Create order');
  await org.press('View order');
  await org.isAt(/^\/org\/orders\/\w+/);
  const orderId = new URL(org.page.url()).pathname.split('/').at(-1) ?? '';

  await logIn(point, ACCOUNTS.center);
  await point.press('Claim order');
  await point.field('Search by name, address or material').fill(COPPER);
  await point.press(new RegExp(`${ACCOUNTS.org.profile.orgName}`));
  await point.isAt(`/ctr/discover/claim/${orderId}`);
  await point.button('Claim order').first().click();
  await point.isAt('/ctr/active');
  await org.sees('Ногоон эргэлт');

  const card = point.role('group', new RegExp(`#${orderId.slice(0, 5)}`));
  await card.getByRole('button', { name: 'Collect' }).click();
  await point.pickPhoto(point.button(`Photo: ${COPPER}`));
  await point.press('Generate QR');
  await point.sees('Waiting to be scanned');
  const code = tokenOf(`verifications/${backend.get(`pickupOrders/${orderId}`)?.verificationId}`);
  await point.sees(code);

  await org.text('Scan QR').click();
  await org.press('Enter the code manually');
  await org.field('Paste the code').fill(code);
  await org.press('Continue');
  await org.press('Confirm');
  await point.checkout(point.button('Pay'), 'pay');

  await org.sees('₮ 171,000 has been deposited to your account.');
  await org.press('Done');
  await org.press('Wallet');
  await org.sees('+ ₮ 171,000');
});
