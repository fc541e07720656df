import { expect, test } from './support/test';

const SCHOOLS = 'Pupils collect three tonnes of paper';

test('in English: search and filter, open an article, react, take it back, comment', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/news', { language: 'en' });
  await app.sees('Highlights', 'Latest news', SCHOOLS);

  await app.press('Category: All categories');
  await app.role('dialog').getByText('Tips (2)').click();
  await app.sees('2 articles found');
  await app.field('Search news…').fill('ЦААС');
  await app.sees('No news matches your search');
  await app.press('Show everything');
  await app.field('Search news…').fill('paper');
  await app.sees('1 article found');
  await app.press(new RegExp(SCHOOLS));
  await app.isAt('/news/schools');

  const like = app.button('Like');
  await like.click();
  await expect(like).toHaveText('❤️49');
  await expect(like).toHaveAttribute('aria-selected', 'true');
  // A press that comes before the response is ignored.
  await expect(async () => {
    if (backend.callsTo('reactToNews').length < 2) await like.click();
    await expect(like).toHaveText('❤️48', { timeout: 2000 });
  }).toPass();
  await expect(like).toHaveAttribute('aria-selected', 'false');

  const field = app.field('Write your comment here');
  await field.fill('x'.repeat(1500));
  await expect(field).toHaveValue('x'.repeat(1000));
  await field.fill('   ');
  await expect(app.button('Submit')).toBeDisabled();
  await field.fill(' Well done! ');
  await app.press('Submit');
  await app.sees('3 comments');
  expect(await backend.received('postNewsComment')).toEqual({
    articleId: 'schools',
    text: 'Well done!',
  });
  await expect(app.role('group').first()).toContainText('Well done!');

  await app.press('Delete');
  await app.sees('2 comments');
});

test('a month narrows the list, and is not offered when there is only one', async ({
  app,
  backend,
}) => {
  const article = (title: string, day: string) => ({
    title,
    published: true,
    publishedAt: new Date(`${day}T12:00:00+08:00`),
  });
  backend.clear('news');
  backend.put('news/spring', article('Хаврын мэдээ', '2024-03-15'));
  backend.put('news/autumn', article('Намрын мэдээ', '2024-10-02'));
  await app.signIn('center', '/news');

  await app.press('Хугацаа: Бүх хугацаа');
  await expect(app.role('dialog')).toContainText(/2024 оны 10 сар \(1\).*2024 оны 3 сар \(1\)/);
  await app.role('dialog').getByText('2024 оны 3 сар (1)').click();
  await app.sees('1 мэдээ олдлоо', 'Хаврын мэдээ');
  await app.doesNotSee('Намрын мэдээ');

  backend.remove('news/autumn');
  await expect(app.button(/^Хугацаа/)).toHaveCount(0);
});

test('the header shares the title with the post, and the button the post alone', async ({
  app,
  backend,
}) => {
  const post = 'https://social.example/posts/1';
  const shared: ShareData[] = [];
  await app.page.exposeFunction('reportShare', (content: ShareData) => shared.push(content));
  await app.page.addInitScript('navigator.share = (content) => reportShare(content)');
  backend.patch('news/schools', { facebookUrl: post });
  await app.signIn('household', '/news/schools', { language: 'en' });

  await app.press('Share');
  await app.press('View the post on Facebook');
  await expect
    .poll(() => shared)
    .toEqual([{ title: SCHOOLS, text: `${SCHOOLS}\n\n${post}` }, { text: post }]);
  expect(app.openedLinks()).toEqual([]);
});

test('a reaction that fails gives way to the one that still stands', async ({ app, backend }) => {
  await app.signIn('pupil', '/news/bottles');
  const [like, funny] = [app.button('Таалагдлаа'), app.button('Хөгжилтэй')];
  const answer = backend.holdCall('reactToNews');
  await like.click();
  await funny.click();
  await expect(like).toHaveAttribute('aria-selected', 'true');
  await expect(like).toHaveText('❤️0');
  answer();
  await expect(like).toHaveText('❤️1');

  backend.failCall('reactToNews', 'Түр боломжгүй байна.');
  await expect(async () => {
    await funny.click();
    expect(backend.callsTo('reactToNews')).toContainEqual({ articleId: 'bottles', kind: 'haha' });
  }).toPass();
  await expect(like).toHaveAttribute('aria-selected', 'true');
  await expect(funny).toHaveAttribute('aria-selected', 'false');
  await app.doesNotSee('Түр боломжгүй байна.');
});

test('a deleted article, an id that is a path and a failed list each say so', async ({
  app,
  backend,
}) => {
  await app.signIn('org', '/news/bottles');
  await app.sees('Энэ мэдээнд хариу үлдээх');
  backend.remove('news/bottles');
  await app.sees('Мэдээ олдсонгүй');

  backend.put('news/schools/comments/first', { title: 'Мэдээ биш' });
  await app.restart('/news/schools%2Fcomments%2Ffirst');
  await app.sees('Мэдээ олдсонгүй');

  await app.restart('/news');
  await app.sees('Сүүлийн мэдээ');
  backend.failRead('news');
  await app.sees(/^Мэдээ ачаалахад алдаа гарлаа: ./);
  await app.doesNotSee('Сүүлийн мэдээ', 'Бүх ангилал');
});
