import { dayFromToday } from '../dev-backend/engine/clock';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { test } from './support/test';

const DAY_MS = 86_400_000;

for (const [who, story, page, window] of [
  ['org', 'orgScheduled', '/org', 'Маргааш · Өглөө'],
  ['org', 'orgScheduled', '/org/orders', 'Маргааш · Өглөө'],
  ['org', 'orgScheduled', `/org/orders/${seededOrderId('orgScheduled')}`, 'Маргааш ачина'],
  ['household', 'haulOnRoute', '/user/haul-requests', 'Маргааш ачина'],
  ['center', 'sellOpen', `/ctr/discover/claim/${seededOrderId('sellOpen')}`, 'Маргааш · Өглөө'],
] as const) {
  test(`${page}, left open overnight, says that the pickup is today`, async ({ app, backend }) => {
    backend.patch(`pickupOrders/${seededOrderId(story)}`, {
      plannedRouteDate: dayFromToday(1),
      preferredWindows: [{ date: dayFromToday(1), timeOfDay: 'morning' }],
    });
    await app.page.clock.install();
    await app.signIn(who, page);
    await app.sees(window);

    await app.page.clock.fastForward(DAY_MS);
    await app.sees(window.replace('Маргааш', 'Өнөөдөр'));
    await app.doesNotSee(window);
  });
}

/** Takes up the phone a day later, with the app still open. */
async function comeBackNextDay({ page }: App) {
  await page.clock.setFixedTime(Date.now() + DAY_MS);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
}

test('the notification of a pickup says in the morning that it is today', async ({ app }) => {
  await app.signIn('org', '/profile/notifications');
  await app.sees('Маргааш-нд ачина · Портер');
  await comeBackNextDay(app);
  await app.sees('Өнөөдөр-нд ачина · Портер');
});

test('the ticket of a new order says in the morning that the pickup is today', async ({ app }) => {
  await app.signIn('org', '/org/create');
  const paper = app.role('group', 'Цаас');
  await paper.getByRole('checkbox').click();
  await paper.getByRole('textbox').fill('20');
  await app.press('Захиалга үүсгэх');
  await app.sees('Захиалга үүслээ', 'Маргааш');
  await comeBackNextDay(app);
  await app.sees('Өнөөдөр');
});

test('an order list left open overnight finds the orders of the new day', async ({ app }) => {
  await app.signIn('org', '/org/orders');
  await app.sees('Маргааш · Өглөө');
  await comeBackNextDay(app);
  await app.press('Өнөөдөр');
  await app.sees('Өнөөдөр · Өглөө');
});
