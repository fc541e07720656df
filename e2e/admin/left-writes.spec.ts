import { childHandins, childItems } from '../../dev-backend/functions/school/store';
import { walletOf } from '../../dev-backend/ledger';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { choose, openConsole, openDialog, reopen, rowButton } from '../support/console';
import { expect, test } from '../support/test';

const { org2, pupil } = ACCOUNTS;
const GRANT = 'Grant a plan';
const SAVE_ITEM = 'adminUpsertChildItem';

/** Leaves a page that a running call has locked, as only a link, a push or the browser can. */
async function escape(app: App) {
  await app.page.goBack();
  await app.isAt('/admin');
}

async function openAccount(app: App) {
  await choose(app, 'Users');
  await app.field('Name, email, phone, UID…').fill(org2.email);
  await openDialog(app, org2.displayName);
}

async function openProgramme(app: App) {
  await app.press('Menu');
  await app
    .role('dialog')
    .getByRole('button', { name: 'Registration', exact: true })
    .last()
    .click();
  await expect(app.role('dialog')).toHaveCount(0);
}

async function editContact(app: App, fields: Record<string, string>) {
  await reopen(app, 'Settings');
  await app.role('group', 'Contact').getByRole('button').first().click();
  await app.fill(fields);
}

const cardButton = (app: App, card: string, name: string) =>
  app.role('group', card).getByRole('button', { name, exact: true });

test.beforeEach(({ app }) => openConsole(app));

for (const [action, call, field, balance, success] of [
  ['Adjust wallet', 'adminAdjustWallet', /^Amount/, 'balanceMnt', 'Wallet adjusted'],
  ['Adjust points', 'adminAdjustPoints', /^Points/, 'pointsBalance', 'Points adjusted'],
] as const) {
  test(`"${action}" left running is not offered again, and is seen to be done`, async ({
    app,
    backend,
  }) => {
    const before = walletOf(org2.uid)[balance];
    backend.loseAnswer(call);
    const release = backend.holdCall(call);
    await openAccount(app);
    const dialog = await openDialog(app, action);
    await app.field(field).fill('500');
    await app.field('Reason (required)').fill('Нөхөн олговор');
    await app.press('Adjust');
    await backend.received(call);
    await escape(app);

    await openAccount(app);
    await app.press(action);
    await app.sees('Saving…');
    await expect(dialog).toHaveCount(0);
    release();
    await app.sees(success);
    expect(walletOf(org2.uid)[balance]).toBe(before + 500);
    await openDialog(app, action);
  });
}

test('a grant left running holds back the plan on the other page too', async ({ app, backend }) => {
  backend.loseAnswer('adminSetSubscription');
  const release = backend.holdCall('adminSetSubscription');
  await openAccount(app);
  await openDialog(app, GRANT);
  await app.fill({ 'Reason *': 'Нөхөж олгов' });
  await app.answer(GRANT, GRANT);
  await backend.received('adminSetSubscription');
  await escape(app);

  await choose(app, 'Plan');
  await app.press('Active');
  for (const action of [GRANT, 'Expiry date']) await rowButton(app, org2.email, action).click();
  await app.sees('Saving…');
  await expect(app.role('dialog')).toHaveCount(0);
  release();
  await app.sees('1 month plan granted.');
});

test('reopened settings do not save the old contact over the one being saved', async ({
  app,
  backend,
}) => {
  const release = backend.holdCall('adminUpdateSettings');
  await editContact(app, { Phone: '99112233' });
  await app.press('Save');
  await editContact(app, { Email: 'new@velmora.test' });
  await expect(app.button('Saving…')).toBeDisabled();
  release();

  await expect(app.field('Phone')).toHaveValue('99112233');
  await app.press('Save');
  expect(await backend.received('adminUpdateSettings', 2)).toMatchObject({
    contact: { phone: '99112233', email: 'new@velmora.test' },
  });
});

for (const [change, call, phone] of [
  ['save', 'adminUpdateSettings', '99112233'],
  ['restore', 'adminRestoreSettingsVersion', '77001122'],
] as const) {
  test(`settings that lag behind a ${change} are not saved over it`, async ({ app, backend }) => {
    const storedContact = () => backend.get('config/platform')?.contact;
    await app.page.clock.install();
    const release = backend.holdCall(call);
    await editContact(app, { Phone: '99112233' });
    await app.press('Save');
    if (change === 'restore') {
      await app.sees('Settings saved');
      await app.role('group', 'Settings history').getByRole('button').first().click();
      await app
        .button(/^Restore: /)
        .first()
        .click();
      await app.answer('Restore');
    }
    await backend.received(call);
    await escape(app);

    await editContact(app, { Email: 'new@velmora.test' });
    const save = app.button(/^(Save|Saving…)$/);
    await expect(save).toBeDisabled();
    const lagging = ['config', 'platformConfigVersions'].map(backend.holdRead);
    release();
    await expect.poll(storedContact).toMatchObject({ phone });
    await expect(async () => {
      await app.page.clock.fastForward(5000);
      expect(await save.isEnabled()).toBe(true);
    }).toPass();
    await save.click();
    await app.sees(/^Couldn't connect to the network/);

    lagging.forEach((catchUp) => catchUp());
    await expect(app.field('Phone')).toHaveValue(phone);
    await save.click();
    await expect.poll(storedContact).toMatchObject({ phone, email: 'new@velmora.test' });
  });
}

test('a hand-in left running cannot be recorded again', async ({ app, backend }) => {
  const before = childHandins.all().length;
  await openProgramme(app);
  await app.field('Type the school name').fill('School 23');
  await app.press('Start the session');
  await app.field('Code or name').fill(pupil.childCode);
  await app.press('Find');
  await app.field('Цаас, kg').fill('1');
  const release = backend.holdCall('recordChildHandin');
  await app.button('Record').last().click();
  await escape(app);

  await openProgramme(app);
  await app.field('Code or name').fill(pupil.childCode);
  await expect(app.button('Find')).toBeDisabled();
  release();
  await app.sees('Recorded · ₮200');
  await expect(app.button('Find')).toBeEnabled();
  expect(childHandins.all()).toHaveLength(before + 1);
});

test("a reopened page waits for a pupil's registration, and shows its password", async ({
  app,
  backend,
}) => {
  await openProgramme(app);
  await app.press('Pupils');
  await app.fill({ Name: 'Ganaa', Age: '12' });
  const release = backend.holdCall('staffCreateChild');
  await cardButton(app, 'Record a pupil', 'Record').click();
  await escape(app);

  await openProgramme(app);
  await app.press('Pupils');
  await expect(app.button('Registering…')).toBeDisabled();
  release();
  await app.press('Copy');
  await app.sees('Copied');
  expect(await app.clipboard()).toMatch(/^Username: \w+\nPassword: \w+$/);
});

test("a pupils' item is added once, and not reopened while it is being saved", async ({
  app,
  backend,
}) => {
  async function fillItem(name: string) {
    await app.press('Add a special item');
    await app.fill({ Name: name, '2000': '1500' });
  }
  await choose(app, 'Accepted items');
  await fillItem('Chargers');
  let release = backend.holdCall(SAVE_ITEM);
  await app.press('Save');
  await reopen(app, 'Accepted items');
  await fillItem('Chargers');
  await expect(app.button('Save')).toBeDisabled();
  release();

  await cardButton(app, 'Chargers', 'Edit').click();
  await app.press('Kilogram');
  release = backend.holdCall(SAVE_ITEM);
  await app.press('Save');
  await reopen(app, 'Accepted items');
  await cardButton(app, 'Chargers', 'Edit').click();
  await cardButton(app, 'Chargers', 'Deactivate').click();
  await app.sees('Saving…');
  await app.doesNotSee('Edit special item', 'Deactivate this item?');
  release();
  await app.sees('₮1,500 / kg');

  backend.loseAnswer(SAVE_ITEM);
  await fillItem('Cables');
  await app.press('Save');
  await app.doesNotSee('New special item');
  expect(childItems.where({ name: 'Cables' })).toHaveLength(1);
});
