import type { Locator } from '@playwright/test';

import { OFFLINE, openConsole, reopen } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip, seesUpload } from '../support/uploads';

const UPDATE = 'adminUpdateSettings';
const SIGN = 'getCloudinaryUploadSignature';

const button = (card: Locator, name: string) => card.getByRole('button', { name, exact: true });
const field = (card: Locator, name: RegExp) => card.getByRole('textbox', { name });

test("an uploaded intro shows on its audience's home until it is removed", async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('household');
  await openConsole(app, '/admin/intro');
  const citizen = app.role('form', 'Citizen');
  const business = app.role('form', 'Business');

  await field(business, /^Title/).fill('Unsaved');
  await field(business, /URL/).fill('example.com');
  await button(business, 'Save').click();
  await expect(business.getByRole('alert')).toHaveText('Invalid URL. Enter a full link.');

  await field(citizen, /^Title/).fill('Шинэ интро');
  await field(citizen, /^Duration/).fill('');
  await pickClip(button(citizen, 'Choose file'));
  await app.pickPhoto(button(citizen, 'Choose poster'));
  await app.sees('clip.mp4', 'photo.png');
  const release = backend.holdCall(SIGN);
  await button(citizen, 'Save').dblclick();
  await app.sees('Uploading… 0%');
  await expect(button(citizen, 'Delete')).toBeDisabled();
  release();

  await app.sees('Intro saved', 'The current poster will be kept.');
  await app.doesNotSee('clip.mp4', /^Uploading/);
  expect(await backend.received(UPDATE)).toEqual({
    introMedia: {
      regular: {
        kind: 'video',
        url: expect.stringContaining('/video/upload/v1/intro/regular/'),
        title: 'Шинэ интро',
        durationLabel: '0:04',
        poster: expect.stringContaining('/image/upload/v1/intro/regular/'),
      },
    },
  });
  await expect(field(citizen, /^Duration/)).toHaveValue('0:04');
  await expect(field(business, /^Title/)).toHaveValue('Unsaved');
  await otherApp.sees('Шинэ интро');
  await seesUpload(otherApp, 'intro/regular');

  await app.press('OFF');
  await app.sees('Autoplay turned on', 'ON');
  const player = otherApp.page.getByTitle('Шинэ интро');
  await expect(player).toBeVisible();

  await button(citizen, 'Delete').click();
  await app.answer('Delete', 'Delete this intro?');
  await app.sees('Intro deleted', 'Empty');
  await expect(field(citizen, /URL/)).toHaveValue('');
  await expect(player).toHaveCount(0);
  expect(await backend.received(UPDATE, 3)).toEqual({ introMedia: { regular: null } });
  await expect(app.text('Set')).toHaveCount(3);
});

test('neither a new title nor a removal touches what a colleague has set meanwhile', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/intro');
  const citizen = app.role('form', 'Citizen');
  await field(citizen, /^Title/).fill('Шинэ гарчиг');
  const theirs = { kind: 'video', url: 'https://media.example/2.mp4', title: '2' } as const;
  backend.publish({ introMedia: { regular: theirs } });
  await expect(field(citizen, /URL/)).toHaveValue(theirs.url);
  await button(citizen, 'Save').click();
  expect(await backend.received(UPDATE)).toEqual({
    introMedia: { regular: { ...theirs, title: 'Шинэ гарчиг' } },
  });

  await button(citizen, 'Delete').click();
  await expect(app.role('dialog', 'Delete this intro?')).toBeVisible();
  const newest = 'https://media.example/3.mp4';
  backend.publish({ introMedia: { regular: { ...theirs, url: newest } } });
  await expect(app.role('dialog')).toHaveCount(0);
  await expect(field(citizen, /URL/)).toHaveValue(newest);
});

test('a second save takes nothing back that the platform has yet to publish', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/intro');
  const citizen = app.role('form', 'Citizen');
  backend.answerCall(UPDATE, null);
  await field(citizen, /^Title/).fill('Шинэ гарчиг');
  await button(citizen, 'Save').click();
  await app.sees('Intro saved');

  await field(citizen, /^Duration/).fill('0:09');
  await button(citizen, 'Save').click();
  expect(await backend.received(UPDATE, 2)).toMatchObject({
    introMedia: { regular: { title: 'Шинэ гарчиг', durationLabel: '0:09' } },
  });
});

test("the banner and the about photo show on the members' screens", async ({
  app,
  otherApp,
  backend,
}) => {
  const SLOGAN = 'Дахивраа тушааж ирээдүйгээ хамгаалж ногооруулаарай';
  await otherApp.signIn('org', '/org');
  await openConsole(app, '/admin/banner');
  const banner = app.role('form', 'Home banner');
  const about = app.role('form', 'About us — team photo');
  const imageOnly = app.role('radio', /^Image only/);

  await expect(imageOnly).toBeDisabled();
  await expect(button(banner, 'Save')).toBeDisabled();
  await app.pickPhoto(button(banner, 'Choose image'));
  await app.sees('New image selected — not saved yet.');
  await expect(field(banner, /URL/)).not.toBeEditable();
  const mend = backend.failCall(UPDATE, 'Not now.');
  await button(banner, 'Save').click();
  await expect(app.role('alert')).toHaveText('Not now.');
  mend();
  await button(banner, 'Save').click();
  await app.sees('Image updated.', 'Image set by an admin.');
  await seesUpload(otherApp, 'banner');

  await imageOnly.click();
  await expect(imageOnly).toBeChecked();
  await otherApp.doesNotSee(SLOGAN);

  await field(banner, /URL/).fill(' ');
  await button(banner, 'Save').click();
  await app.sees('Choose an image or enter a link.');
  await button(banner, 'Delete').click();
  await app.answer('Delete', 'Remove this image?');
  await app.sees('Image removed.');
  await otherApp.sees(SLOGAN);
  expect(backend.callsTo(UPDATE).slice(2)).toEqual([
    { bannerImageMode: 'full' },
    { bannerImageUrl: null },
  ]);

  await app.pickPhoto(button(about, 'Choose image'));
  await button(about, 'Save').click();
  await otherApp.restart('/about');
  await seesUpload(otherApp, 'v1/about');
});

test('settings that cannot be read are neither shown as unset nor saved over', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/intro');
  const citizen = app.role('form', 'Citizen');
  await field(citizen, /^Title/).fill('Unsaved');
  const reconnect = await app.loseConnection();
  await expect(button(citizen, 'Save')).toBeDisabled();
  await expect(app.button('OFF')).toBeDisabled();
  await expect(field(citizen, /^Title/)).toHaveValue('Unsaved');
  await app.sees(OFFLINE);
  reconnect();
  await app.doesNotSee(OFFLINE);

  await reopen(app, 'Photo');
  await app.sees('Home banner');
  const restore = await app.loseConnection();
  await app.sees(OFFLINE);
  restore();

  backend.failRead('public/landingStats');
  await app.restart('/admin/intro');
  await app.sees('Failed to load', '…');
  await app.doesNotSee('Empty', 'ON', 'Save');

  await app.restart('/admin/banner');
  await app.sees(/^Failed to load: .*permission/);
  await app.doesNotSee(/^Not set/, 'Save');
});
