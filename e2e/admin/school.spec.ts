import { schoolFunctions } from '../../dev-backend/functions/school/programme';
import { childHandins, childItems, sessions } from '../../dev-backend/functions/school/store';
import { wallets } from '../../dev-backend/ledger';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, rowButton } from '../support/console';
import { seesFigures, startSession } from '../support/school';
import { expect, test } from '../support/test';

const { pupil, admin } = ACCOUNTS;
const LOAD_FAILED = /^Failed to load: /;

const buttonOf = (app: App, card: string | RegExp, name: string) =>
  app.role('group', card).getByRole('button', { name, exact: true });

async function findPupil(app: App) {
  await app.field('Code or name').fill(pupil.childCode);
  await app.press('Find');
  await app.sees(pupil.displayName);
}

async function cannotLeave(app: App) {
  for (const name of ['Collectors', 'Back', 'Menu', 'Profile']) {
    await expect(app.button(name)).toBeDisabled();
  }
}

async function signInByForm(app: App, login: string, password: string) {
  await app.open('/login');
  await app.fill({ 'И-мэйл эсвэл нэвтрэх нэр': login, 'Нууц үг': password });
  await app.press('Нэвтрэх');
}

test('staff record a hand-in once, report it, void it and close', async ({
  app,
  otherApp,
  backend,
}) => {
  wallets.update(pupil.uid, { pointsBalance: 1000 });
  await otherApp.signIn('pupil', '/child');
  await otherApp.press('Бүгд');
  await otherApp.isAt('/child/history');
  await openConsole(app, '/admin/children');
  await app.press('Start the session');
  await app.sees('Choose a school or type its name.');
  await app.field('Type the school name').fill(' School 23 ');
  await app.press('Start the session');
  await app.sees('0 pupils · 0 hand-ins · ₮0');
  expect(await backend.received('startCollectionSession')).toEqual({
    school: { name: 'School 23', aimagKey: 'UB', district: '' },
  });

  const recordButton = app.button('Record').last();
  await findPupil(app);
  await app.fill({ 'Хуванцар сав, kg': '2.5', 'Хуучин ном, pcs': '3', 'Хуучин ном, ₮': '900' });
  await app.press('Replace');
  await findPupil(app);
  await app.sees('₮1,500', '₮2,400');

  app.expectError(/Failed to load resource/);
  const mend = backend.loseAnswer('recordChildHandin');
  await recordButton.click();
  await otherApp.sees('₮2,400');
  await app.sees('The hand-in that got no answer has been recorded: ₮2,400');
  mend();

  // What the pupil brings next is a hand-in of its own.
  await app.field('Цаас, kg').fill('1');
  const release = backend.holdCall('recordChildHandin');
  await recordButton.click();
  await expect(app.button('Replace')).toBeDisabled();
  await cannotLeave(app);
  release();
  await app.sees('Recorded · ₮200', '1 pupil · 2 hand-ins · ₮2,600');
  await expect(app.field('Code or name')).toHaveValue('');
  const sessionId = sessions.find({ collectorUid: admin.uid, status: 'open' })?.id;
  expect(childHandins.where({ sessionId })).toHaveLength(2);
  await otherApp.press('Буцах');
  await seesFigures(otherApp, 'Миний оноо: 1,026');

  await app.restart('/admin/child-report');
  await app.press('School: All schools');
  await app.role('dialog').getByText('School 23').click();
  await expect(app.role('group', 'Cash paid')).toContainText('₮2,600');
  await expect(app.role('group', 'Points awarded')).toContainText('26');
  await app.sees('2.5 kg', '1 school');

  await app.restart('/admin/children');
  await app.press('Correct a hand-in');
  await findPupil(app);
  await app.press('By session');
  await app.press('Session: Choose a session');
  await app.text('School 23 · open').click();
  await expect(app.button('Void')).toHaveCount(2);
  await app.button('Void').last().click();
  await app.sees(`${pupil.displayName} · ₮2,400 · 24 points`);
  await app.field('Reason *').fill(' no ');
  await app.answer('Void');
  await expect(app.role('dialog').getByRole('alert').first()).toHaveText('Please give a reason.');
  await app.field('Reason *').fill(' Wrong pupil ');
  await app.answer('Void');
  await app.sees('Voided: Wrong pupil');
  await seesFigures(otherApp, 'Миний оноо: 1,002');
  await app.press('By pupil');
  await app.sees('Voided: Жинг буруу бичсэн');

  await app.press('Record');
  await app.sees('1 pupil · 1 hand-in · ₮200');
  await app.press('Done');
  await expect(app.button('Start the session')).toBeVisible();
});

test("changes to the item list reach a pupil's screen", async ({ app, otherApp, backend }) => {
  await otherApp.signIn('pupil', '/child/items');
  await otherApp.sees('Цаас');
  await openConsole(app, '/admin/child-items');
  await rowButton(app, 'Цаас', 'Remove').click();
  await rowButton(app, 'Зэс', 'Add').click();
  await otherApp.sees('Зэс');
  await otherApp.doesNotSee('Цаас');

  await app.press('Add a special item');
  await app.fill({ Name: ' Chargers ', '2000': '1,500', '50000': '200' });
  await app.press('Save');
  await app.sees('The price range is wrong.');
  await app.field('50000').fill('');
  await app.press('Save');
  await otherApp.sees('Chargers');
  expect(await backend.received('adminUpsertChildItem')).toEqual({
    name: 'Chargers',
    unit: 'pcs',
    priceMinMnt: 1500,
    priceMaxMnt: 1500,
    order: 0,
  });

  await buttonOf(app, 'Chargers', 'Edit').click();
  await app.press('Kilogram');
  await app.press('Save');
  await app.sees('₮1,500 / kg');

  await buttonOf(app, 'Chargers', 'Deactivate').click();
  await app.answer('Deactivate');
  await otherApp.doesNotSee('Chargers');
  await expect(app.role('group', 'Chargers')).toContainText('Inactive');

  await expect(app.button('Add the starter list')).toHaveCount(0);
  childItems.all().forEach(({ id }) => backend.remove(`childItems/${id}`));
  await app.press('Add the starter list');
  await app.sees('3 items added');
});

test('without an answer the form empties, so that nothing is made twice', async ({
  app,
  backend,
}) => {
  app.expectError(/Failed to load resource/);
  ['adminUpsertChildItem', 'staffCreateChild'].forEach(backend.loseAnswer);
  await openConsole(app, '/admin/child-items');
  await app.press('Add a special item');
  await app.fill({ Name: 'Chargers', '2000': '1500' });
  await app.press('Save');
  await app.sees(/^No answer came/, 'Chargers');
  await expect(app.button('Save')).toHaveCount(0);

  await app.restart('/admin/children');
  await app.press('Pupils');
  await app.fill({ Name: 'Ganaa', Age: '9' });
  await buttonOf(app, 'Record a pupil', 'Record').click();
  await app.sees(/^No answer came/);
  await expect(app.field('Name')).toHaveValue('');
});

test("an item's save keeps the price that a colleague has set meanwhile", async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/child-items');
  await buttonOf(app, 'Хуучин ном', 'Edit').click();
  await app.fill({ Name: 'Ном' });
  backend.patch('childItems/books', { priceMinMnt: 700, priceMaxMnt: 700 });
  await app.press('Save');
  expect(await backend.received('adminUpsertChildItem')).toMatchObject({
    itemId: 'books',
    name: 'Ном',
    priceMinMnt: 700,
    priceMaxMnt: 700,
  });
});

test('a new collector signs in with the password as typed', async ({ app, otherApp, backend }) => {
  await openConsole(app, '/admin/children');
  await app.press('Collectors');
  await app.fill({
    Name: ' Bold ',
    Email: ' Bold@Velmora.test ',
    'Temporary password': 'start12x',
  });
  await expect(app.field('At least 8 characters')).toHaveAttribute('type', 'password');
  await app.press('Show');
  await expect(app.field('At least 8 characters')).not.toHaveAttribute('type', 'password');
  await app.press('Create collector');
  await app.sees('bold@velmora.test');
  expect(await backend.received('adminCreateCollector')).toEqual({
    email: 'bold@velmora.test',
    password: 'start12x',
    displayName: 'Bold',
  });
  // A password that was given up is not offered for the next account.
  await buttonOf(app, 'Bold', 'Password').click();
  await app.field('At least 8 characters').last().fill('other42x');
  await app.press('Cancel');
  await buttonOf(app, 'Bold', 'Password').click();
  await expect(app.field('At least 8 characters').last()).toHaveValue('');

  await signInByForm(otherApp, 'bold@velmora.test', 'start12x');
  await otherApp.isAt('/collector');
});

test('a pupil signs in with the credentials that staff made, and with a reset password', async ({
  app,
  otherApp,
  backend,
}) => {
  const sessionId = startSession();
  const register = buttonOf(app, 'Record a pupil', 'Record');
  await openConsole(app, '/admin/children');
  await app.press('Pupils');
  await app.press('Choose an open session: Leave the school blank');
  await app.text(/^5-р сургууль · /).click();
  await app.fill({ Name: 'Ganaa', Age: '1a23' });
  const release = backend.holdCall('staffCreateChild');
  await register.click();
  await cannotLeave(app);
  release();

  await app.press('Copy');
  await app.sees('Copied');
  const [, username = '', password = ''] =
    /^Username: (\w+)\nPassword: (\w+)$/.exec(await app.clipboard()) ?? [];
  await signInByForm(otherApp, username, password);
  await otherApp.isAt('/child');

  await app.press('Close');
  backend.call('collector', schoolFunctions.closeCollectionSession, { sessionId });
  await app.sees(/^There is no open session/);
  await app.fill({ Name: 'Saraa', Age: '9' });
  await register.click();
  await app.sees('Pupil registered');
  expect(backend.callsTo('staffCreateChild')).toEqual([
    { displayName: 'Ganaa', age: 12, sessionId },
    { displayName: 'Saraa', age: 9 },
  ]);

  await app.field('Search').fill(pupil.username);
  await app.press('Search');
  await expect(buttonOf(app, pupil.displayName, 'Password')).toBeInViewport();
  await buttonOf(app, pupil.displayName, 'Password').click();
  await app.field('At least 8 characters').fill('renewed42');
  await app.press('Save');
  await app.doesNotSee(`New password: ${pupil.displayName}`);
  await signInByForm(otherApp, pupil.username, 'renewed42');
  await otherApp.isAt('/child');
});

test('a failed read passes for nothing, and rows already shown stay', async ({ app, backend }) => {
  await openConsole(app, '/admin/children');
  await app.press('Correct a hand-in');
  await findPupil(app);
  await app.sees('Voided: Жинг буруу бичсэн');
  for (const path of ['childHandins', 'collectionSessions', 'childItems']) backend.failRead(path);
  await app.sees(LOAD_FAILED, 'Voided: Жинг буруу бичсэн');

  await app.restart();
  await app.sees(LOAD_FAILED);
  await expect(app.button('Start the session')).toHaveCount(0);
  await app.press('Pupils');
  await app.sees('Record a pupil', LOAD_FAILED);
  await app.doesNotSee(/^There is no open session/);
  await app.press('Correct a hand-in');
  await findPupil(app);
  await app.sees(LOAD_FAILED);
  await app.doesNotSee('No hand-ins.');

  await app.restart('/admin/child-items');
  await app.sees(LOAD_FAILED);
  await app.doesNotSee('Add the starter list', 'Add');

  await app.restart('/admin/child-report');
  await app.sees(LOAD_FAILED, '…');
  await app.doesNotSee('₮0');
});

test("a picker's failed read is told, and a chosen school stays chosen", async ({
  app,
  backend,
}) => {
  startSession();
  await openConsole(app, '/admin/children');
  await app.press('Registered school: Pick from the list');
  await app.role('dialog').getByText('5-р сургууль', { exact: true }).click();
  backend.failRead('schools');
  await app.sees(LOAD_FAILED);
  await expect(app.button('Registered school: 5-р сургууль')).toBeVisible();

  backend.failRead('childItems');
  await app.restart('/admin/child-report');
  await app.sees('By school', LOAD_FAILED);
});
