/*
 * Plays a listed video against a test backend, checking title order, live reordering and the
 * embedded player, then the messages for an empty list and a failed read.
 */
import { expect, test } from './support/test';

test('a listed video plays in place, and plays on when staff reorder the list', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/videos');
  const titles = app.role('heading');
  await expect(titles).toHaveText(['Видео', /ангилах/, /захиалга/, /QR/]);

  const [first, second] = [app.page.getByTitle(/ангилах/), app.page.getByTitle(/захиалга/)];
  // Looks the video up by title on each call, so it still reads the right one after the list is
  // reordered.
  const played = () => second.evaluate((video: HTMLVideoElement) => video.currentTime);
  await app.button('Үзэх').nth(1).click();
  await expect.poll(played).toBeGreaterThan(0.2);
  await expect(first).toHaveJSProperty('currentTime', 0);

  backend.patch('videos/ordering', { order: undefined });
  await expect(titles).toHaveText(['Видео', /захиалга/, /ангилах/, /QR/]);
  // A video element created anew would start from 0, so this shows that the playing one was kept.
  expect(await played()).toBeGreaterThan(0.2);

  const hostsPlayer = app.page.getByTitle(/QR/).contentFrame().locator('iframe');
  await expect(hostsPlayer).toHaveAttribute('src', /\/embed\/velmora-qr1\?rel=0.*autoplay=0/);
  await expect(hostsPlayer.contentFrame().getByRole('heading')).toBeVisible();
});

test('no videos and a failed read each say so', async ({ app, backend }) => {
  backend.clear('videos');
  await app.signIn('pupil', '/videos', { language: 'en' });
  await app.sees('No videos yet');

  backend.failRead('videos');
  await app.restart();
  await app.sees(/^Something went wrong loading videos: ./);
});
