import type { App } from '../support/app';
import { choose, openConsole, reopen, rowButton, rowWith } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip } from '../support/uploads';

const SIGN = 'getCloudinaryUploadSignature';
const SAVE_COURSE = 'adminUpsertCourse';
const SAVE_VIDEO = 'adminUpsertVideo';
const RIVER = 'Туулын';
const SORTING = 'Дахивраа хэрхэн ангилах вэ';

async function addVideoLesson(app: App) {
  await rowButton(app, RIVER, 'Edit').click();
  await app.press('Add a lesson');
  await pickClip(app.button('Choose video'));
  await app.sees(/^has a video/);
}

async function fillVideo(app: App) {
  await app.press('Add');
  await app.fill({ Title: 'Батерей' });
  await pickClip(app.button('Choose video'));
  await app.sees('clip.mp4');
}

for (const slow of ['upload', 'call', 'list'] as const) {
  test(`a course is not reopened without the lesson being saved, under a slow ${slow}`, async ({
    app,
    backend,
  }) => {
    await openConsole(app, '/admin/courses');
    await addVideoLesson(app);
    await app.pickPhoto(app.button('Choose image'));
    await expect(app.button('Change image')).toBeVisible();
    let release = backend.holdCall(slow === 'upload' ? SIGN : SAVE_COURSE);
    await app.press('Save');
    if (slow !== 'upload') await backend.received(SAVE_COURSE);
    if (slow === 'list') {
      const answer = release;
      release = backend.holdRead('courses');
      answer();
      await expect.poll(() => backend.list('courses/river-day/content')).toHaveLength(1);
      await app.press('Add');
      await app.press('Add');
    } else await reopen(app, 'Courses');

    await rowButton(app, RIVER, 'Edit').click();
    await expect(app.role('form')).toHaveCount(0);
    release();
    await app.sees('Course saved');
    await rowButton(app, RIVER, 'Edit').click();
    await app.sees(/^has a video/);
  });
}

test("a course's switch and its save undo nothing of each other", async ({ app, backend }) => {
  await openConsole(app, '/admin/courses');
  await rowButton(app, RIVER, 'Edit').click();
  await app.fill({ Title: 'Шинэ нэр', 'Price (₮, 0 if free)': '7000' });
  const release = backend.holdCall(SAVE_COURSE);
  await app.press('Save');
  await backend.received(SAVE_COURSE);
  await reopen(app, 'Courses');
  await rowButton(app, RIVER, 'Published').click();
  release();

  await expect
    .poll(() => backend.get('courses/river-day'))
    .toMatchObject({ title: 'Шинэ нэр', priceMnt: 7000, published: false });
});

for (const { page, item, title, call, path } of [
  { page: 'courses', item: 'Courses', title: RIVER, call: SAVE_COURSE, path: 'courses/river-day' },
  { page: 'videos', item: 'Videos', title: SORTING, call: SAVE_VIDEO, path: 'videos/sorting' },
]) {
  test(`a slow switch brings back none of the deleted ${page}`, async ({ app, backend }) => {
    await openConsole(app, `/admin/${page}`);
    const release = backend.holdCall(call);
    await rowButton(app, title, 'Published').dblclick();
    await backend.received(call);
    await reopen(app, item);
    await rowButton(app, title, 'Delete').click();
    await app.answer('Delete');
    await app.sees(/^Deleting…$| deleted$/);
    release();

    await app.sees(/ saved$| deleted$/);
    await expect(app.role('dialog')).toHaveCount(0);
    expect(backend.get(path)).toBeUndefined();
    expect(backend.callsTo(call)).toHaveLength(1);
  });
}

test('a retry after a lost response leaves a video hidden, or deleted', async ({
  app,
  backend,
}) => {
  await openConsole(app, '/admin/videos');
  await fillVideo(app);
  const failure = app.role('form').getByRole('alert');
  let mend = backend.loseAnswer(SAVE_VIDEO);
  await app.press('Save');
  await expect(failure).toBeVisible();
  mend();
  await rowButton(app, 'Батерей', 'Published').click();
  await expect(rowButton(app, 'Батерей', 'Hidden')).toBeVisible();

  mend = backend.loseAnswer(SAVE_VIDEO);
  await app.press('Save');
  expect(await backend.received(SAVE_VIDEO, 3)).toMatchObject({ published: false });
  await expect(failure).toBeVisible();
  mend();

  const release = backend.holdCall(SIGN);
  await app.press('Save');
  await app.sees('Uploading… 0%');
  backend.clear('videos', { title: 'Батерей' });
  await expect(app.role('form')).toHaveCount(0);
  release();
  await app.sees('Not found');
  expect(backend.list('videos', { title: 'Батерей' })).toEqual([]);
});

test('a reopened page shows the video that is still being uploaded', async ({ app, backend }) => {
  await openConsole(app, '/admin/videos');
  await fillVideo(app);
  const release = backend.holdCall(SIGN);
  await app.press('Save');
  await reopen(app, 'Videos');
  await app.sees('Saving… 0%');
  release();
  await expect(rowWith(app, 'Батерей')).toHaveCount(1);
  await app.doesNotSee(/^Saving…/);
});

test("a comment's delete is sent once, and its failure is told after leaving", async ({
  app,
  backend,
}) => {
  const DELETE = 'deleteNewsComment';
  await openConsole(app, '/admin/comments');
  backend.failCall(DELETE, 'Not now.');
  const release = backend.holdCall(DELETE);
  await rowButton(app, 'Манай охин', 'Delete').click();
  await reopen(app, 'Comments');
  await rowButton(app, 'Манай охин', 'Delete').click();
  await choose(app, 'Dashboard');
  release();
  await app.sees('Not now.');
  expect(backend.callsTo(DELETE)).toHaveLength(1);
});

test('one article stays pinned when a response is lost while the list lags', async ({
  app,
  backend,
}) => {
  const SAVE = 'adminUpsertNews';
  backend.patch('news/schools', { pinned: false });
  for (const title of ['Нэг', 'Хоёр дахь'])
    backend.put(`news/${title.length}`, { title, body: 'x' });
  await openConsole(app, '/admin/news');
  const mend = backend.loseAnswer(SAVE);
  const release = backend.holdCall(SAVE);
  await rowButton(app, /^Нэг/, 'Pin').click();
  await backend.received(SAVE);
  const catchUp = backend.holdRead('news');
  release();
  await expect.poll(() => backend.get('news/3')).toMatchObject({ pinned: true });
  mend();

  await rowButton(app, 'Хоёр дахь', 'Pin').click({ force: true });
  catchUp();
  await app.sees("Couldn't update.");
  await expect(app.button('Pinned')).toHaveCount(1);
  await expect(app.button('Pin').first()).toBeEnabled();
  expect(backend.list('news', { pinned: true })).toHaveLength(1);
});
