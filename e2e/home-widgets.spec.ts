import { expect, test } from './support/test';

test('the ticker and the latest settlements open their full lists', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.signIn('household', '/user');
  const settlements = page.getByTestId('home-activity').getByRole('button');
  await expect(settlements).toHaveCount(3);

  await settlements.first().click();
  await app.isAt('/user/history');
  await app.press('Буцах');

  await app.button('Өнөөдрийн ханш').filter({ hasText: '600₮/кг' }).click();
  await app.isAt('/user/rates');
});

test('a history that could not be read is not shown as empty', async ({ app, backend }) => {
  const mends = ['verifications', 'dropoffs'].map((path) => {
    backend.clear(path);
    return backend.failRead(path);
  });
  await app.signIn('center', '/ctr');
  await app.sees('Үйл ажиллагааг уншиж чадсангүй.');

  mends.forEach((mend) => mend());
  await app.restart();
  await app.sees('Хүлээн авсан дахивар энд харагдана.');
});

test("the staff's picture replaces a banner's art, or all of it", async ({ app, backend }) => {
  const HEADLINE = 'Дахивраа тушааж ирээдүйгээ хамгаалж ногооруулаарай';
  const bannerImageUrl = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
  backend.publish({ bannerImageMode: 'full', bannerImageUrl: '' });
  await app.signIn('org', '/org');
  await app.sees(HEADLINE);

  backend.publish({ bannerImageUrl });
  await app.doesNotSee(HEADLINE);

  backend.publish({ bannerImageMode: 'split' });
  await app.sees(HEADLINE);
  await expect(app.page.locator('img[src^="data:image/svg"]')).toBeAttached();
});
