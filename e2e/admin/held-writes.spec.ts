import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, openDialog, rowButton } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip } from '../support/uploads';

const { org2, pupil } = ACCOUNTS;

async function openAccount(app: App) {
  await app.field('Name, email, phone, UID…').fill(org2.email);
  await openDialog(app, org2.displayName);
}

async function adjust(app: App, action: string, field: RegExp) {
  await openAccount(app);
  await openDialog(app, action);
  await app.field(field).fill('500');
  await app.field('Reason (required)').fill('Нөхөн олговор');
  await app.press('Adjust');
}

async function addVideo(app: App) {
  await app.press('Add');
  await app.fill({ Title: 'Батерей' });
  await pickClip(app.button('Choose video'));
  await app.sees('clip.mp4');
  await app.press('Save');
}

interface Write {
  page: string;
  /** The call that is slow: the write itself, or its upload. */
  call: string;
  start: (app: App) => Promise<unknown>;
}

const WRITES: Record<string, Write> = {
  'a wallet adjustment': {
    page: 'users',
    call: 'adminAdjustWallet',
    start: (app) => adjust(app, 'Adjust wallet', /^Amount/),
  },
  'a plan': {
    page: 'users',
    call: 'adminSetSubscription',
    async start(app) {
      await openAccount(app);
      await openDialog(app, 'Grant a plan');
      await app.fill({ 'Reason *': 'Нөхөж олгов' });
      await app.answer('Grant a plan', 'Grant a plan');
    },
  },
  'a payout': {
    page: 'payouts',
    call: 'adminMarkPayoutComplete',
    async start(app) {
      await app.button('Transferred').first().click();
      await app.answer('Confirm');
    },
  },
  'a settlement batch': {
    page: 'settlements',
    call: 'adminGenerateSettlementBatch',
    async start(app) {
      await app.press('Process batch');
      await app.answer('Create');
    },
  },
  settings: {
    page: 'settings',
    call: 'adminUpdateSettings',
    async start(app) {
      await app.role('group', 'Contact').getByRole('button').first().click();
      await app.fill({ Phone: '99112233' });
      await app.press('Save');
    },
  },
  'a deletion that asks nothing': {
    page: 'comments',
    call: 'deleteNewsComment',
    start: (app) => rowButton(app, 'Манай охин', 'Delete').click(),
  },
  'the removal of an intro': {
    page: 'intro',
    call: 'adminUpdateSettings',
    async start(app) {
      await app.role('form', 'Citizen').getByRole('button', { name: 'Delete' }).click();
      await app.answer('Delete', 'Delete this intro?');
    },
  },
  'a broadcast': {
    page: 'notifications',
    call: 'adminBroadcastNotification',
    async start(app) {
      await app.fill({ Title: 'Эхнийх' });
      await app.press('Send notification');
    },
  },
  'a new video, once it is uploaded': {
    page: 'videos',
    call: 'adminUpsertVideo',
    start: (app) => addVideo(app),
  },
  'a hand-in': {
    page: 'children',
    call: 'recordChildHandin',
    async start(app) {
      await app.field('Type the school name').fill('School 23');
      await app.press('Start the session');
      await app.field('Code or name').fill(pupil.childCode);
      await app.press('Find');
      await app.field('Цаас, kg').fill('1');
      await app.button('Record').last().click();
    },
  },
};

for (const [name, { page, call, start }] of Object.entries(WRITES)) {
  test(`nothing else can be pressed before the answer to ${name}`, async ({ app, backend }) => {
    await openConsole(app, `/admin/${page}`);
    const release = backend.holdCall(call);
    await start(app);
    await backend.received(call);

    const cover = app.page.getByTestId('cover').last();
    await expect(async () => {
      await cover.click();
      await expect(app.text('Please wait…').last()).toBeVisible({ timeout: 500 });
    }).toPass();
    // A keyboard and a screen reader reach what lies under the cover.
    await app.page.getByRole('button', { name: 'Menu', includeHidden: true }).press('Enter');
    await expect(app.role('dialog', 'Menu')).toHaveCount(0);

    release();
    await expect(cover).toHaveCount(0);
    expect(backend.callsTo(call)).toHaveLength(1);
  });
}

test('a switch holds its own row and the way out, and no other row', async ({ app, backend }) => {
  await openConsole(app, '/admin/videos');
  const release = backend.holdCall('adminUpsertVideo');
  const rows = app.role('listitem').getByRole('button', { name: 'Published', exact: true });
  await rows.first().dblclick();
  await rows.last().click();
  await backend.received('adminUpsertVideo', 2);
  for (const exit of ['Back', 'Menu', 'Profile']) await expect(app.button(exit)).toBeDisabled();

  release();
  await app.press('Back');
  await app.isAt('/admin');
  expect(backend.callsTo('adminUpsertVideo')).toHaveLength(2);
});

test('an upload locks its form alone, and can be given up without losing the text', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/videos');
  const release = backend.holdCall('getCloudinaryUploadSignature');
  await addVideo(app);
  await app.sees('Uploading… 0%');
  for (const held of [app.button('Back'), app.field('Title')]) await expect(held).toBeDisabled();
  await rowButton(app, 'Дахивраа', 'Delete').click();
  await app.answer('Cancel');

  await app.press('Cancel');
  await expect(app.button('Back')).toBeEnabled();
  release();
  await app.fill({ Order: '7' });
  expect(backend.callsTo('adminUpsertVideo')).toEqual([]);
  await app.press('Save');
  expect(await backend.received('adminUpsertVideo')).toMatchObject({ title: 'Батерей', order: 7 });
  await app.doesNotSee(/failed|aborted/i);
});

test('a silent line lets go of the screen after half a minute, and says what is not known', async ({
  app,
  backend,
}) => {
  await app.page.clock.install();
  await openConsole(app, '/admin/users');
  const release = backend.holdCall('adminAdjustWallet');
  await adjust(app, 'Adjust wallet', /^Amount/);
  await backend.received('adminAdjustWallet');
  await app.page.clock.fastForward(31_000);
  await app.sees(/^\S.*: No answer came/);
  await expect(app.role('dialog', 'Adjust wallet')).toHaveCount(0);
  release();
});
