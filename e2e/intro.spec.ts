import type { App } from './support/app';
import { expect, test } from './support/test';

const SEEN = 'velm:intro:v1';

const showsSlide = (app: App, title: string) =>
  expect(app.role('heading', title)).toBeInViewport({ ratio: 0.99 });

const barFills = (app: App) =>
  app.page
    .getByTestId('slide-progress')
    .evaluateAll((bars) => bars.map((bar) => Number(getComputedStyle(bar).opacity)));

test('a first visit shows the intro, in English on request, and never again', async ({ app }) => {
  await app.open('/', { firstRun: true });
  await showsSlide(app, 'Vel — mora');
  await app.press('EN');

  for (const title of [
    'Citizens — turn recyclables into income',
    'Organizations — order your pickups',
    'Recyclables buying point — manage what you buy',
    'Sign up and get started',
  ]) {
    await app.press('Next');
    await showsSlide(app, title);
  }
  await app.doesNotSee('Skip');
  expect(await app.stored(SEEN)).toBeNull();

  await app.press('Get started');
  await app.isAt('/signup');
  await app.restart('/intro');
  await app.isAt('/signup');
  await app.sees('Organization');
});

test('the bars and the buttons follow a swipe, and a resize keeps the slide', async ({
  app,
  page,
}) => {
  await app.open('/', { firstRun: true });
  await app.role('heading', 'Vel — mora').hover();

  await page.mouse.wheel(5000, 0);
  await app.sees('Эхлэх');
  await expect.poll(() => barFills(app)).toEqual([1, 1, 1, 1, 1]);

  await page.mouse.wheel(-3 * (page.viewportSize()?.width ?? 0), 0);
  await app.sees('Цааш');
  await expect.poll(() => barFills(app)).toEqual([1, 1, 0, 0, 0]);

  await page.setViewportSize({ width: 800, height: 600 });
  await showsSlide(app, 'Иргэн — дахивраа орлого болго');

  await app.press('Алгасах');
  await app.isAt('/signup');
  expect(await app.stored(SEEN)).toBe('1');
});

test('the welcome slides end on the home screen, whose tour shows once', async ({ app, page }) => {
  await app.signIn('household', '/welcome', { firstRun: true });
  await showsSlide(app, 'Дахивраа орлого болго');
  await app.doesNotSee('EN');

  await app.press('Алгасах');
  await app.isAt('/user');
  await app.doesNotSee('Дахивраа орлого болго');
  await app.press('Алгасах');
  await expect.poll(() => app.stored('velm:tour:user:v1')).not.toBeNull();

  await page.clock.install();
  await app.restart();
  await expect(page.getByTestId('home-tile-rates')).toBeVisible();
  await page.clock.runFor(3000);
  await app.doesNotSee('Алгасах');
});

test('the tour scrolls to a target below the fold', async ({ app }) => {
  await app.signIn('center', '/ctr', { firstRun: true });
  await app.press('Цааш');

  await app.sees('2 / 2');
  await expect(app.text('Портер · 2 зогсоол')).toBeInViewport({ ratio: 1 });
});
