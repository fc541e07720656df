import type { App } from '../support/app';
import { openConsole, rowButton, rowWith } from '../support/console';
import { expect, test } from '../support/test';
import { seesUpload } from '../support/uploads';

const PAGE = '/admin/news';
const SAVE = 'adminUpsertNews';
const PUPILS = 'Сурагчид гурван тонн';
const DATE = 'Publish date (optional)';

async function write(app: App, title: string, titleEn: string) {
  await app.press('Add');
  await app.fill({ Title: title, Content: 'Бие', 'Title — English': titleEn });
}

test('two bilingual articles are published once each, and pinned in turn', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('household', '/news', { language: 'en' });
  await openConsole(app, PAGE);
  const pinned = () => backend.list('news', { pinned: true }).map(({ title }) => title);

  await write(app, 'Нэг', 'First');
  await app.fill({
    [DATE]: '2026-02-30',
    'Tags (comma separated)': 'шил, ,цаас',
    'Facebook post link (optional)': 'https://facebook.com/share/1',
  });
  await app.sees(/богино холбоос/);
  await app.pickPhoto(app.button('Choose image'));
  await expect(app.button('Change image')).toBeVisible();
  await app.press('Save');
  await app.sees('Write the date as YYYY-MM-DD.');
  await app.fill({ [DATE]: '2026-01-31' });
  const mend = backend.loseAnswer(SAVE);
  await app.press('Save');
  await app.sees(/^No answer came/);
  mend();
  await app.press('Save');
  await app.sees('News saved');

  const written = backend.list('news', { title: 'Нэг' });
  expect(written).toMatchObject([{ publishedAt: new Date('2026-01-31') }]);
  const articleId = written[0]?.id ?? '';
  const cover = expect.stringContaining(`news/${articleId}/`);
  expect(await backend.received(SAVE, 2)).toEqual({
    articleId,
    title: 'Нэг',
    body: 'Бие',
    titleEn: 'First',
    excerptEn: '',
    bodyEn: '',
    categoryEn: '',
    coverUrl: cover,
    coverPublicId: cover,
    published: true,
    publishedAt: Date.UTC(2026, 0, 31),
    tags: ['шил', 'цаас'],
    facebookUrl: 'https://facebook.com/share/1',
  });
  await write(app, 'Хоёр дахь', 'Second');
  await app.press('Save');
  await otherApp.sees('First', 'Second');
  await seesUpload(otherApp, articleId);
  const leading = otherApp.text(/^(First|Second|Pupils collect.*)$/).first();

  const release = backend.holdCall(SAVE);
  await rowButton(app, /^Нэг/, 'Pin').click();
  await expect(rowButton(app, 'Хоёр дахь', 'Pin')).toBeDisabled();
  release();
  await app.sees('Pinned to the top');
  await expect(leading).toHaveText('First');
  expect(backend.callsTo(SAVE).slice(3)).toEqual([
    expect.objectContaining({ articleId: 'schools', order: 0, pinned: false }),
    { articleId, title: 'Нэг', body: 'Бие', pinned: true },
  ]);

  await rowButton(app, 'Хоёр дахь', 'Pin').click();
  await expect(leading).toHaveText('Second');
  await expect.poll(pinned).toEqual(['Хоёр дахь']);
  await rowButton(app, 'Хоёр дахь', 'Pinned').click();
  await app.sees('Unpinned');
  expect(pinned()).toEqual([]);
});

test('an edit keeps the time of publication, and a delete takes the comments', async ({
  app,
  backend,
}) => {
  const before = backend.get('news/schools');
  await openConsole(app, PAGE);
  await rowButton(app, PUPILS, 'Edit').click();
  await app.fill({ 'Facebook post link (optional)': '' });
  await app.press('Save');
  await app.sees('News saved');
  expect(backend.get('news/schools')).toEqual({ ...before, facebookUrl: '' });

  await app.field(/Search by title/).fill('pupils');
  await expect(app.role('listitem')).toHaveCount(1);
  await rowButton(app, PUPILS, 'Delete').click();
  await app.answer('Delete', 'Delete this article?');
  await app.sees('News deleted', 'No news matches your search.');
  expect(backend.list('news/schools/comments')).toEqual([]);
});

test("readers' comments are filtered, searched and deleted one at a time", async ({
  app,
  otherApp,
  backend,
}) => {
  await app.page.setViewportSize({ width: 360, height: 480 });
  const PROUD = 'Манай охин оролцсон. Бахархаж байна!';
  backend.put('courses/compost/comments/bare', { text: 'Spam' });
  await otherApp.signIn('household', '/news/schools');
  await otherApp.sees(PROUD);
  await openConsole(app, '/admin/comments');
  await app.sees('All 6', 'News 2', 'Courses 4');
  await expect(app.role('listitem').first()).toContainText('Өвөл');
  await expect(app.role('listitem').last()).toContainText('No name');

  const release = backend.holdCall('deleteNewsComment');
  await rowButton(app, PROUD, 'Delete').click();
  await expect(rowButton(app, 'Spam', 'Delete')).toBeDisabled();
  release();
  await otherApp.doesNotSee(PROUD);
  await expect(rowWith(app, PROUD)).toHaveCount(0);
  expect(backend.callsTo('deleteCourseComment')).toEqual([]);

  // A failure leaves the rows where they are, or the next tap would delete another one.
  const restore = backend.failCall('deleteCourseComment', 'Not now.');
  const spam = rowButton(app, 'Spam', 'Delete');
  await spam.click({ trial: true });
  const before = await spam.boundingBox();
  await spam.click();
  await app.sees('Not now.');
  expect(await spam.boundingBox()).toEqual(before);
  restore();

  await app.field(/Search by content/).fill('no name sp');
  await app.press('News 1');
  await app.sees('No comments match this filter.', 'All 5');
  await app.press('Courses 4');
  await rowButton(app, 'Spam', 'Delete').click();
  await app.sees('All 4');
  expect(await backend.received('deleteCourseComment', 2)).toEqual({
    courseId: 'compost',
    commentId: 'bare',
  });

  backend.failRead('comments');
  await app.sees('All …', 'Failed to load');
  await app.doesNotSee('There are no comments yet.');
});
