import { dayFromToday } from '../dev-backend/engine/clock';
import { seededOrderId } from '../dev-backend/seed/orders/ids';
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
