import type { App } from '../support/app';
import { openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';
import { pickClip } from '../support/uploads';

const SIGN = 'getCloudinaryUploadSignature';
const SAVE_VIDEO = 'adminUpsertVideo';

async function fillVideo(app: App) {
  await app.press('Add');
  await app.fill({ Title: 'Батерей' });
  await pickClip(app.button('Choose video'));
  await app.sees('clip.mp4');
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

  await rowButton(app, 'Хоёр дахь', 'Pin').click();
  catchUp();
  await expect(app.button('Pinned')).toHaveCount(1);
  await expect(app.button('Pin').first()).toBeEnabled();
  expect(backend.list('news', { pinned: true })).toHaveLength(1);
});
