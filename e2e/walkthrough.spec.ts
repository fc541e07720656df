// The README's two walks, step for step. Change them together.
import { control } from '../dev-backend/control';
import { config } from '../dev-backend/engine/config';
import { unbalancedWallets } from '../dev-backend/ledger';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { rowButton, rowWith } from './support/console';
import { tokenOf } from './support/settlements';
import { expect, test } from './support/test';

const COPPER = 'Зэс';

/** A first start, up to the page that offers to sign up or log in. */
async function firstStart(app: App) {
  await app.open('/', { firstRun: true });
  await app.press('EN');
  await app.press('Skip');
  await app.isAt('/signup');
}

/**
 * Stops once the password is sent. What follows depends on the account: logIn goes on to enter a
 * code, while the staff account in the second walk needs no further step.
 */
async function sendPassword(app: App, email: string) {
  await firstStart(app);
  await app.press(/^Log in/);
  await app.fill({ 'E-mail or username': email, Password: config.password });
  await app.press('Log in');
}

/**
 * Waits for the field before reading the mail: the code is looked up once, when fill is called, so
 * reading it any earlier could find no mail or an older code. The last mail is the one that
 * counts.
 */
async function enterCode(app: App, email: string) {
  await app.field('Verification code').waitFor();
  await app.field('Verification code').fill(control.mailTo(email).at(-1)?.code ?? '');
  await app.press('Confirm');
}

async function logIn(app: App, { email }: { email: string }) {
  await sendPassword(app, email);
  await enterCode(app, email);
  await app.press('Skip');
}

/** Fills in the open order form, and returns the id of the new order. */
async function orderCopper(org: App) {
  const copper = org.role('group', COPPER);
  await copper.getByRole('checkbox').click();
  await copper.getByRole('textbox').fill('10');
  await org.press('Create order');
  await org.press('View order');
  await org.isAt(/^\/org\/orders\/\w+/);
  // Takes the last part of the path, so /org/orders/abc123 gives abc123. The isAt before it
  // matters: until the page has changed, the URL still belongs to the form.
  return new URL(org.page.url()).pathname.split('/').at(-1) ?? '';
}

/**
 * Leaves the buying point on /ctr/active, where weigh expects to find the order's card. The name
 * goes into a pattern unescaped, so it should hold no characters that mean something in a regular
 * expression.
 */
async function claim(center: App, orderId: string, orgName = '') {
  await center.press('Claim order');
  await center.field('Search by name, address or material').fill(COPPER);
  await center.press(new RegExp(orgName));
  // Proves that the search result pressed was this order and not another one for copper.
  await center.isAt(`/ctr/discover/claim/${orderId}`);
  await center.button('Claim order').first().click();
  await center.isAt('/ctr/active');
}

/** Returns the code under the QR. */
async function weigh(center: App, orderId: string) {
  // The card shows only the first five characters of the id, so order abcdefgh is found by #abcde.
  const card = center.role('group', new RegExp(`#${orderId.slice(0, 5)}`));
  await card.getByRole('button', { name: 'Collect' }).click();
  await center.pickPhoto(center.button(`Photo: ${COPPER}`));
  await center.press('Generate QR');
  await center.sees('Waiting to be scanned');
  // The order names its verification, and the code is read from there. Read before the page waits
  // for a scan, the order might not name one yet.
  const code = tokenOf(`verifications/${control.get(`pickupOrders/${orderId}`)?.verificationId}`);
  await center.sees(code);
  return code;
}

async function scan(org: App, code: string) {
  await org.text('Scan QR').click();
  await org.press('Enter the code manually');
  await org.field('Paste the code').fill(code);
  await org.press('Continue');
}

/**
 * Looks for the item inside its group, so that a like-named button elsewhere in the menu is not
 * pressed, and returns only when the menu has closed and can no longer cover the page.
 */
async function openFromMenu(staff: App, group: string, item: string) {
  await staff.press('Menu');
  const menu = staff.role('dialog', 'Menu');
  await menu.getByRole('group', { name: group }).getByRole('button', { name: item }).click();
  await expect(menu).toHaveCount(0);
}

test('the first walk takes an order from request to wallet', async ({
  app: org,
  otherApp: center,
}) => {
  test.slow();
  await logIn(org, ACCOUNTS.org);
  await logIn(center, ACCOUNTS.center);

  await org.press('Hand in recyclables');
  const orderId = await orderCopper(org);
  await claim(center, orderId, ACCOUNTS.org.profile.orgName);
  // The organisation has stayed on its order page since creating it, so the claim has to show up
  // there by itself.
  await org.sees('Ногоон эргэлт');
  // The argument is awaited first: the buying point weighs and shows the code before the
  // organisation starts to scan.
  await scan(org, await weigh(center, orderId));
  await org.press('Confirm');
  await center.checkout(center.button('Pay'));

  // 10 units bring ₮ 171,000, which is ₮ 17,100 each. The second walk rests on the same price.
  await org.sees('₮ 171,000 has been deposited to your account.');
  await org.press('Done');
  await org.press('Wallet');
  await org.sees('+ ₮ 171,000');
});

// Three pages stay open throughout, and each step starts where the earlier ones left them, so the
// steps cannot be reordered or run alone.
test('the second walk takes a new organisation from sign-up to its payout', async ({
  app: org,
  otherApp: center,
  thirdApp: staff,
}) => {
  test.setTimeout(180_000);
  const name = 'Acme';
  const email = 'acme@velmora.test';
  await logIn(center, ACCOUNTS.center);
  await sendPassword(staff, ACCOUNTS.admin.email);
  await firstStart(org);

  await test.step('1. The organisation signs up', async () => {
    await org.press(/^Organization\. /);
    await org.fill({
      'Organization name': name,
      Email: email,
      'At least 8 characters': 'Copper-2030',
    });
    await org.press('Sign up');
    await enterCode(org, email);
  });

  await test.step('2. It gives its address and its certificate', async () => {
    await org.field(/^Search address/).fill('Сансар');
    await org.press(/^Сансар/);
    await org.press(/^Choose a khoroo/);
    await org.press('4-р хороо');
    await org.press('Continue');
    const certificate = org.button(/^State registration certificate/);
    await org.pickPhoto(certificate);
    // Waits for the upload to finish, so that the form is not submitted without the certificate.
    await expect(certificate).toContainText('uploaded');
    await org.field('Phone number').fill('99001122');
    await org.press('Submit');
    await org.sees('Reviewing your registration');
  });

  await test.step('3. Staff approve it', async () => {
    await openFromMenu(staff, 'Users', 'Registration');
    await rowButton(staff, email, 'Approve').click();
    // Nothing is pressed on the organisation's page: the approval alone has to move it on from the
    // review notice.
    await org.isAt('/org');
    await org.press('Skip');
  });

  // The first attempt to sell leads to the plans. Once the plan is paid for and the agreement
  // accepted, the order form is open, which is where orderCopper starts in the next step.
  await test.step('4. It buys a plan and signs the agreement', async () => {
    await org.press('Hand in recyclables');
    await org.press('Get a plan');
    await org.checkout(org.button(/^Pay with byl/));
    await org.press('Continue');
    await org.isAt('/profile/subscription');
    await org.press('Back');
    await org.role('checkbox', /^I have read and accept/).click();
    await org.press('Accept and confirm');
  });

  await test.step('5. It sells, and disputes the weight', async () => {
    const orderId = await orderCopper(org);
    await claim(center, orderId, name);
    await scan(org, await weigh(center, orderId));
    await org.press('Dispute');
    await org.role('radio', 'Quantity mismatch').click();
    await org.press('Submit complaint');
  });

  await test.step('6. Staff decide the dispute', async () => {
    await openFromMenu(staff, 'Access', 'Dispute');
    await rowWith(staff, name).getByRole('button').click();
    // Staff settle on 12 where the organisation had ordered 10, so the payment below differs from
    // the first walk's.
    await staff.fill({ [COPPER]: '12', 'Resolution note (required)…': 'Weighed again' });
    await staff.press('Split');
    await staff.answer('Confirm');
    await staff.sees('Dispute resolved');
  });

  await test.step('7. The buying point pays', async () => {
    await center.checkout(center.button('Pay'));
    // 12 units at ₮ 17,100 make ₮ 205,200: the amount follows the staff's decision, not the order.
    await org.sees('₮ 205,200 has been deposited to your account.');
    await org.press('Done');
  });

  await test.step('8. The organisation withdraws', async () => {
    await org.press('Wallet');
    await org.role('link', 'a bank account').click();
    await org.press('Add bank account');
    await org.fill({ 'Account number': '5000123456', 'Account holder name': name });
    await org.press('Add');
    await org.sees('Account added');
    await org.press('Back');
    await org.press('Withdraw');
    await org.sees('Request sent');
  });

  await test.step('9. Staff pay out', async () => {
    await openFromMenu(staff, 'Billing', 'Payout');
    // ₮ 205,200 less 1 percent, ₮ 2,052, leaves ₮ 203,148 to transfer.
    await expect(rowWith(staff, name)).toContainText('₮ 203,148');
    await rowButton(staff, name, 'Transferred').click();
    await staff.answer('Confirm');
    await org.doesNotSee('Request sent');
    await org.sees('₮ 0');
  });

  // The list has to match in length too, so a second payout report under this name would fail the
  // test.
  expect(control.list('payoutReports', { userName: name })).toMatchObject([
    { status: 'paid', amountMnt: 205_200, netAmountMnt: 203_148 },
  ]);
  expect(unbalancedWallets()).toEqual([]);
});
