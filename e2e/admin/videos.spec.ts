import type { App } from '../support/app';
import { openConsole } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip } from '../support/uploads';

const PAGE = '/admin/videos';
const SORTING = 'Дахивраа хэрхэн ангилах вэ';
const ORDERING = 'Хэрхэн захиалга өгөх вэ';
const NO_VIDEOS = /^No videos yet/;

const rows = (app: App) => app.role('listitem');
const inRow = (app: App, title: string, name: string) =>
  rows(app).filter({ hasText: title }).getByRole('button', { name });

async function chooseVideo(app: App) {
  await pickClip(app.button('Choose video'));
  await app.sees('clip.mp4');
}

test('an uploaded video shows to members until it is hidden, and is deleted', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('household', '/videos');
  await openConsole(app, PAGE);

  await app.press('Add');
  await app.press('Save');
  await app.sees('Please enter a title.');
  await app.fill({ Title: ' Батерей ', Order: '1a5' });
  await app.press('Save');
  await app.sees('Please choose a video file.');
  await chooseVideo(app);
  await app.pickPhoto(app.button('Choose image'));
  await app.sees('photo.png');
  await app.press('Save');

  await app.sees('Video saved', 'Order: 15 · Cloudinary');
  await expect(app.role('form')).toHaveCount(0);
  await expect(rows(app).nth(1)).toContainText('Батерей');
  const [stored] = backend.list('videos', { title: 'Батерей' });
  const videoId = stored?.id;
  const inFolder = expect.stringContaining(`videos/${videoId}/`);
  expect(await backend.received('adminUpsertVideo')).toEqual({
    videoId,
    title: 'Батерей',
    source: 'cloudinary',
    publicId: inFolder,
    url: expect.stringContaining('/video/upload/'),
    mime: 'video/mp4',
    thumbnailUrl: expect.stringContaining('/image/upload/'),
    thumbnailPublicId: inFolder,
    order: 15,
    published: true,
  });
  const player = otherApp.page.getByTitle('Батерей');
  await expect
    .poll(() => player.evaluate((video: HTMLVideoElement) => video.duration))
    .toBeGreaterThan(3);

  await inRow(app, 'Батерей', 'Published').click();
  await otherApp.doesNotSee('Батерей');
  expect(await backend.received('adminUpsertVideo', 2)).toEqual({
    videoId,
    title: 'Батерей',
    url: stored?.url,
    published: false,
    order: 15,
  });
  expect(backend.get(`videos/${videoId}`)).toMatchObject({ thumbnailPublicId: inFolder });

  await app.field(/Search by title/).fill(' НУУСАН');
  await expect(rows(app)).toHaveText([/Батерей/, /Шинэ хувилбарын тойм/]);
  await app.field(/Search by title/).fill('firebase');
  await expect(rows(app)).toHaveText([/QR/]);
  await app.field(/Search by title/).fill('no such');
  await app.sees('No videos match your search.');
  await app.press('Clear search');

  await inRow(app, 'Батерей', 'Delete').click();
  await app.answer('Delete', 'Delete this video?');
  await app.sees('Video deleted');
  await app.doesNotSee('Батерей');
  expect(await backend.received('adminDeleteVideo')).toEqual({ videoId });
});

test('a failed save keeps its form, and its retries publish once', async ({ app, backend }) => {
  await openConsole(app, PAGE);
  await app.press('Add');
  await app.fill({ Title: 'Батерей' });
  await chooseVideo(app);
  await app.pickPhoto(app.button('Choose image'));
  await app.sees('photo.png');
  const failure = app.role('form').getByRole('alert');

  const mendUploads = backend.failRequest('/image/upload');
  await app.press('Save');
  await expect(failure).toBeVisible();
  expect(backend.callsTo('adminUpsertVideo')).toEqual([]);
  mendUploads();

  const mendAnswers = backend.loseAnswer('adminUpsertVideo');
  await app.press('Save');
  await app.sees('Order: 0 · Cloudinary');
  await expect(failure).toBeVisible();
  mendAnswers();

  const release = backend.holdCall('adminUpsertVideo');
  await app.button('Save').dblclick();
  expect(await backend.received('adminUpsertVideo', 2)).not.toHaveProperty('order');
  await app.sees('Saving…', 'Uploading… 100%');
  release();
  await app.sees('Video saved');
  expect(backend.list('videos', { title: 'Батерей' })).toHaveLength(1);
});

test('a delete shows its failure in its dialog, which closes with its video', async ({
  app,
  backend,
}) => {
  await openConsole(app, PAGE);
  backend.failCall('adminDeleteVideo', 'Not now.');
  await inRow(app, SORTING, 'Delete').click();
  await app.answer('Delete');
  await expect(app.role('dialog').getByRole('alert').first()).toHaveText('Not now.');

  backend.remove('videos/sorting');
  await expect(app.role('dialog')).toHaveCount(0);
});

test('a row that has just slid under the finger takes no press', async ({ app, backend }) => {
  await openConsole(app, PAGE);
  await inRow(app, SORTING, 'Published').hover();
  await app.page.clock.install();
  await app.page.clock.pauseAt(Date.now() + 1000);

  backend.remove('videos/sorting');
  await expect(async () => {
    await app.page.clock.runFor(20);
    expect(await app.text(SORTING).count()).toBe(0);
  }).toPass({ intervals: [50] });
  await app.page.mouse.down();
  await app.page.mouse.up();

  await app.page.clock.resume();
  await inRow(app, 'QR', 'Published').click();
  await expect(inRow(app, 'QR', 'Hidden')).toBeVisible();
  await expect(inRow(app, ORDERING, 'Published')).toBeVisible();
  expect(backend.callsTo('adminUpsertVideo')).toHaveLength(1);
});

test('rows take no press just after a closing form or a failure has moved them', async ({
  app,
  backend,
}) => {
  const SAVE = 'adminUpsertVideo';
  const { clock, mouse } = app.page;
  const pill = inRow(app, ORDERING, 'Published');
  /** Presses where the row has come to rest, 100 ms after it moved. */
  async function pressMoved() {
    await clock.runFor(100);
    const { x = 0, y = 0 } = (await pill.boundingBox()) ?? {};
    await mouse.click(x + 5, y + 5);
    await clock.runFor(100);
  }

  // From the start, so that the pause also ends the time in which the list has just come.
  await clock.install();
  await openConsole(app, PAGE);
  await app.press('Add');
  await pill.hover();
  await clock.pauseAt(Date.now() + 1000);
  await app.press('Cancel');
  await pressMoved();

  await clock.runFor(1000);
  backend.failCall(SAVE, 'Not now.');
  await inRow(app, SORTING, 'Published').click();
  await expect(async () => {
    await clock.runFor(20);
    expect(await app.role('alert').count()).toBeGreaterThan(0);
  }).toPass({ intervals: [50] });
  await pressMoved();
  await clock.runFor(1000);
  expect(backend.callsTo(SAVE)).toHaveLength(1);

  await clock.resume();
  await pill.click();
  await backend.received(SAVE, 2);
});

test('a read that fails is not an empty list', async ({ app, backend }) => {
  backend.clear('videos');
  await openConsole(app, PAGE);
  await app.sees(NO_VIDEOS);

  backend.failRead('videos');
  await app.sees('Failed to load', /permission/);
  await app.doesNotSee(NO_VIDEOS);
});

test('a thousand videos are searched without rendering them all', async ({ app, backend }) => {
  for (let order = 100; order < 1100; order += 1) {
    backend.put(`videos/v${order}`, { title: `Lesson ${order}`, url: 'x', order, published: true });
  }
  await openConsole(app, PAGE);
  await app.sees('Lesson 100');
  expect(await rows(app).count()).toBeLessThan(100);

  await app.field(/Search by title/).pressSequentially('lesson 1099');
  await expect(rows(app)).toHaveText([/Lesson 1099/]);
});
