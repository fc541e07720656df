import { seededOrderId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { expect, test } from './support/test';

type Story = Parameters<typeof seededOrderId>[0];

const ASSIGN = 'Энэ машинд оруулах';
const OPTIMISE = 'Маршрутыг оновчтой болгох';
const ROUTE_TIME = /^Маршрутын нийт хугацаа/;

const pressOn = (app: App, story: Story, name: string) =>
  app
    .role('group', `Захиалга #${seededOrderId(story).slice(0, 5)}`)
    .getByRole('button', { name })
    .click();

test('a new vehicle gets three stops and a route, which the home shows', async ({ app, backend }) => {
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

test('an optimisation holds for its own stops only, and an error for one try', async ({ app, backend }) => {
  test.slow();
  await app.signIn('center', '/ctr/route');
  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  await app.role('tab', /7350/).click();
  await app.doesNotSee(ROUTE_TIME);
  await app.role('tab', /Портер/).click();

  const mend = backend.failCall('assignOrderToVehicle', 'Түр хүлээнэ үү.');
  await pressOn(app, 'orgClaimed', ASSIGN);
  await app.sees('Түр хүлээнэ үү.', ROUTE_TIME);
  mend();
  await pressOn(app, 'orgClaimed', ASSIGN);
  await app.sees(/^Шинэ захиалга нэмэгдсэн/);
  await app.doesNotSee('Түр хүлээнэ үү.', ROUTE_TIME);

  await app.press(OPTIMISE);
  await app.sees(ROUTE_TIME);
  await pressOn(app, 'orgClaimed', 'Хасах');
  await app.sees(/^Маршрут бэлэн · 2 зогсоол/);
});

test('an overdue order chosen on a past day joins today’s route', async ({ app }) => {
  await app.signIn('center', '/ctr/route');
  await app.press(/^Өдөр сонгох/);
  await app.text(/^Өчигдөр · /).click();
  await app.sees(/^Өнгөрсөн өдөр сонгосон/, 'Хуваарилагдсан захиалга (0)');
  await pressOn(app, 'sell2Overdue', ASSIGN);
  await app.sees(/^Өнөөдөр · \d+ сар/, 'Хуваарилагдсан захиалга (3)');
});

test('failed reads are not passed off as an empty day', async ({ app, backend }) => {
  const mend = backend.failRead('pickupOrders');
  await app.signIn('center', '/ctr');
  await app.sees('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
  await app.press(/^Маршрут$/);
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await app.doesNotSee('Энэ машинд захиалга хуваарилаагүй байна.');
  mend();
  await app.press('Дахин оролдох');
  await app.sees('Хуваарилагдсан захиалга (2)');
});

test('the home’s route moves on at midnight', async ({ app }) => {
  await app.signIn('center', '/ctr');
  await app.sees('Портер · 2 зогсоол');
  await app.press(/^Маршрут$/);
  await app.page.clock.setFixedTime(Date.now() + 24 * 60 * 60_000);
  await app.press('Буцах');
  await app.sees('Портер · 1 зогсоол');
});
