import { updateProfile } from '../dev-backend/engine/users';
import { uidOf } from '../dev-backend/seed/accounts';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { cardOf, pathOf, type Story } from './support/order-cards';
import { expect, test } from './support/test';

const VEHICLES = `users/${uidOf('center')}/vehicles`;

const ASSIGN = 'Энэ машинд оруулах';
const OPTIMISE = 'Маршрутыг оновчтой болгох';
const ROUTE_TIME = /^Маршрутын нийт хугацаа/;

const pressOn = (app: App, story: Story, name: string) =>
  cardOf(app, story).getByRole('button', { name }).click();

test('a new vehicle gets three stops and a route, which the home shows', async ({
  app,
  backend,
}) => {
  test.slow();
  await app.signIn('center', '/ctr');
  await app.press(/^Машин$/);
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await app.press('Нэмэх');
  await app.sees('Улсын дугаар буруу байна.');
  await app.field('Улсын дугаар (1234)').fill('5566');
  await app.field('Улсын дугаар (УБА)').fill('убх');
  await app.field('Даац, кг (заавал биш)').fill('400');
  await app.field('1 км-ийн зардал, ₮ (заавал биш)').fill('1,300');
  await app.press('Нэмэх');
  await app.sees('5566 УБХ · 400 кг · 1,300₮/км');
  expect(backend.callsTo('addVehicle')).toEqual([
    { plateNumber: '5566 УБХ', capacityKg: 400, costPerKmMnt: 1300 },
  ]);

  await app.press('Буцах');
  await app.press('Маршрут төлөвлөх');
  await app.role('tab', /5566 УБХ/).click();
  const stories: Story[] = ['orgClaimed', 'org2Claimed', 'sellClaimed'];
  for (const [index, story] of stories.entries()) {
    await pressOn(app, story, ASSIGN);
    await app.sees(`Хуваарилагдсан захиалга (${index + 1})`);
    await expect(app.button(ASSIGN).and(app.page.locator('[aria-disabled=true]'))).toHaveCount(0);
  }
  await app.press(OPTIMISE);

  await app.sees(ROUTE_TIME, /^Замын зардал · [\d.]+ км × 1,300₮$/, /^377 кг \/ 400 кг\s+·\s+94%$/);
  await expect(mapOf(app).markers).toHaveCount(4);
  await expect(app.role('tab', /5566 УБХ/)).toContainText('3 ✓');

  await app.press('Буцах');
  await app.sees('5566 УБХ · 3 зогсоол', 'Портер · 2 зогсоол');
});

test('an optimisation holds for its own stops only, and an error for one try', async ({
  app,
  backend,
}) => {
  test.slow();
  await app.signIn('center', '/ctr/route');
  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  await app.role('tab', /7350/).click();
  await app.doesNotSee(ROUTE_TIME);
  await app.role('tab', /Портер/).click();

  const mend = backend.failCall('assignOrderToVehicle', 'Түр хүлээнэ үү.');
  await pressOn(app, 'orgClaimed', ASSIGN);
  await expect(app.text('Түр хүлээнэ үү.').last()).toBeInViewport();
  await app.sees(ROUTE_TIME);
  mend();
  await pressOn(app, 'orgClaimed', ASSIGN);
  await app.sees(/^Шинэ захиалга нэмэгдсэн/);
  await app.doesNotSee('Түр хүлээнэ үү.', ROUTE_TIME);

  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  await pressOn(app, 'orgClaimed', 'Хасах');
  await app.sees(/^Маршрут бэлэн · 2 зогсоол/);
});

test('a stop that its requester cancels takes the route’s figures with it', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/route');
  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);

  backend.patch(pathOf('org2OnRoute'), { status: 'cancelled' });

  await app.sees('Хуваарилагдсан захиалга (1)');
  await app.doesNotSee(ROUTE_TIME, /^Замын зардал/);
});

test('an overdue order chosen on a past day joins today’s route', async ({ app }) => {
  await app.signIn('center', '/ctr/route');
  await app.press(/^Өдөр сонгох/);
  await app.text(/^Өчигдөр · /).click();
  await app.sees(/^Өнгөрсөн өдөр сонгосон/, 'Хуваарилагдсан захиалга (0)');
  await pressOn(app, 'sell2Overdue', ASSIGN);
  await app.sees(/^Өнөөдөр · \d+ сар/, 'Хуваарилагдсан захиалга (3)');
});

test('a late answer does not bring back a changed route', async ({ app, backend }) => {
  await app.signIn('center', '/ctr/route');
  const answerRoute = backend.holdCall('optimizeRoute');
  await app.press(OPTIMISE);
  await pressOn(app, 'orgClaimed', ASSIGN);
  await app.sees('Хуваарилагдсан захиалга (3)');
  answerRoute();
  await expect(app.button(OPTIMISE)).toBeEnabled();
  await app.sees(/^Маршрут бэлэн · 3 зогсоол/);
});

test('a route too long for the server and for the maps app says what each leaves out', async ({
  app,
  backend,
}) => {
  const stop = backend.get(pathOf('org2OnRoute'));
  for (let n = 0; n < 23; n += 1) {
    const location = { latitude: 47.9 + n / 900, longitude: 106.9 };
    backend.put(`pickupOrders/stop-${n}`, { ...stop, location });
  }
  await app.signIn('center', '/ctr/route');
  await app.press(OPTIMISE);
  await app.sees(/^2 зогсоол багтсангүй/, /хамгийн ихдээ 10 зогсоол багтана\. Үлдсэн 14 /);

  await app.press('Google Maps-аар замчлах');
  await expect.poll(() => app.openedLinks()).toHaveLength(1);
  const { searchParams } = new URL(String(app.openedLinks()[0]));
  expect(searchParams.get('waypoints')?.split('|')).toHaveLength(9);
});

test('navigation begins at the depot, but does not lead back to it', async ({ app, backend }) => {
  const waypoints = async (nth: number) => {
    await app.press('Google Maps-аар замчлах');
    await expect.poll(() => app.openedLinks()).toHaveLength(nth);
    const { searchParams } = new URL(String(app.openedLinks().at(-1)));
    return searchParams.get('waypoints')?.split('|');
  };
  await app.signIn('center', '/ctr/route');
  await pressOn(app, 'orgClaimed', ASSIGN);
  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  const atFirst = await waypoints(1);
  expect(atFirst).toHaveLength(3);

  const [done] = backend.list('pickupOrders', { routeSequence: 1 });
  backend.patch(`pickupOrders/${done?.id}`, { status: 'awaiting_verification' });
  await app.sees('Хуваарилагдсан захиалга (2)');
  expect(await waypoints(2)).toEqual(atFirst?.slice(2));

  backend.patch(`pickupOrders/${done?.id}`, { status: 'cancelled_by_dispute' });
  await pressOn(app, 'org2Claimed', ASSIGN);
  await app.sees(/^Шинэ захиалга нэмэгдсэн/);
  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  expect(await waypoints(3)).not.toContain(atFirst?.[0]);
});

test('the planner asks for what it lacks: a cost, a depot, a vehicle', async ({ app, backend }) => {
  backend.patch(`${VEHICLES}/porter`, { costPerKmMnt: null });
  await app.signIn('center', '/ctr/route');
  await app.press(OPTIMISE);
  await app.sees(/^Машиндаа 1 км-ийн зардлаа бичвэл/);
  await app.doesNotSee('Үлдэх боломжит дүн');

  updateProfile('center', { address: undefined });
  await app.sees(/цэгийн хаягаа Профайл хэсэгт тохируулна уу/);
  await app.doesNotSee('Google Maps-аар замчлах');

  backend.clear(VEHICLES);
  await app.press('Машин нэмэх');
  await app.sees('Тээврийн хэрэгсэл алга');
});

for (const [what, path] of [
  ['orders', 'pickupOrders'],
  ['vehicles', VEHICLES],
] as const) {
  test(`a failed read of the ${what} is not passed off as having none`, async ({
    app,
    backend,
  }) => {
    const mend = backend.failRead(path);
    await app.signIn('center', '/ctr/route');
    await expect(app.button('Дахин оролдох')).toBeVisible();
    await app.doesNotSee('Энэ машинд захиалга хуваарилаагүй байна.', 'Машин бүртгээгүй байна');
    await app.retryAfter(mend);
    await app.sees('Хуваарилагдсан захиалга (2)');
  });
}
