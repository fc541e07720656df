import { geohashForLocation, geohashQueryBounds } from 'geofire-common';

import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { mapOf } from './support/map';
import { expect, test } from './support/test';

const DIRECTORY = '/user/center';
const NOT_LOCATED = 'Байршил тогтоогдоогүй тул хотын төвөөс ойролцоо цэгүүдийг харуулж байна.';
const CENTER = ACCOUNTS.center.uid;

/** The household lives in Sansar. */
const NEAREST = [/Ногоон эргэлт.*1\.5 км.*Сүхбаатар дүүрэг/, /Эко дахивар.*1\.7 км/];

const cards = (app: App) => app.button(/\d (км|м)\s/);

const centerAt = (centerName: string, lat: number, lng: number) => ({
  centerName,
  address: { lat, lng },
  geohash: geohashForLocation([lat, lng]),
});

async function filterBy(app: App, ...materials: string[]) {
  await app.press(/^Материалаар шүүх/);
  for (const material of materials) await app.press(material);
  await app.press('Болсон');
}

test("the material filter's text is whole on a small phone, whatever its font", async ({ app }) => {
  await app.signIn('household', DIRECTORY);
  const filter = app.text('Бүх материал');
  await filter.evaluate((text) => text.style.setProperty('letter-spacing', '0.5px'));
  expect(await filter.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test('lists the points around the saved address, and calls or drives to one', async ({
  app,
  backend,
}) => {
  backend.patch(`centers/${CENTER}`, { phone: '+976 9111-0011;*#' });
  await app.signIn('household', DIRECTORY);
  await expect(cards(app)).toContainText(NEAREST);
  await expect(cards(app).first()).toContainText('Ногоон эргэлт');
  await app.doesNotSee('Налайх металл', NOT_LOCATED);

  await app.button('Зам заах').first().click();
  await app.button('Залгах').first().click();
  await expect
    .poll(() => app.openedLinks())
    .toEqual([
      expect.stringContaining(`destination=${encodeURIComponent('Ногоон эргэлт')}`),
      'tel:+97691110011',
    ]);
});

test('the home screen shows the three nearest points, or invites to a search', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user');
  await expect(cards(app)).toHaveText([
    /Ногоон эргэлт.*Авдаг:\+2$/,
    /Эко дахивар.*Авдаг:$/,
    /Төв дахивар/,
  ]);

  backend.clear('centers');
  await app.press(/^Дахивар нөөцийн цэгүүд/);
  await app.isAt(DIRECTORY);
});

test('points come nearest first across geohash borders', async ({ app, backend, context }) => {
  // Four geohash cells meet just south-west of here.
  const [lat, lng] = [47.8135, 106.877];
  const points = [
    centerAt('Баруун өмнө', 47.812, 106.8745),
    centerAt('Зүүн хойно', 47.82, 106.885),
    centerAt('Зүүн өмнө', 47.795, 106.89),
    centerAt('Баруун хойно', 47.86, 106.82),
  ];
  const tooFar = centerAt('Хүрээнээс гадна', 47.96, 106.877);
  const ranges = geohashQueryBounds([lat, lng], 15_000);
  const rangeOf = ({ geohash }: typeof tooFar) =>
    ranges.findIndex(([first, last]) => geohash >= first && geohash <= last);
  expect(new Set(points.map(rangeOf)).size).toBe(points.length);
  expect(rangeOf(tooFar)).not.toBe(-1);

  backend.clear('centers');
  [tooFar, ...points].forEach((point, index) => backend.put(`centers/point-${9 - index}`, point));
  await context.setGeolocation({ latitude: lat, longitude: lng });
  await app.signIn('pupil', '/child/centers');

  await expect(cards(app)).toHaveText(points.map(({ centerName }) => new RegExp(centerName)));
});

test('without a position it searches around the city centre, and says so', async ({
  app,
  context,
}) => {
  await context.clearPermissions();
  await context.grantPermissions([]);
  await app.signIn('pupil', '/child/centers');

  await app.sees(NOT_LOCATED);
  await expect(cards(app).first()).toContainText(/Төв дахивар.*\d{3} м/);
});

test('the map keeps the material filter and opens a point from its marker', async ({ app }) => {
  const map = mapOf(app);
  await app.signIn('org', '/org/centers');
  await filterBy(app, 'Зэс', 'Мод');
  await expect(cards(app)).toHaveText([/Ган төмөр/, /Яармаг барилга нөөц/]);

  await app.press('Газрын зураг');
  await expect(map.labels).toHaveText(['Ган төмөр', 'Яармаг барилга нөөц']);
  await map.marker('Ган төмөр').click();
  await app.sees('Баянгол дүүрэг · Очиж тушаах', 'Одоо нээлттэй');

  // The first marker is the account's own position.
  await map.markers.first().click();
  await app.doesNotSee('Дэлгэрэнгүй');
  await app.press('Google Maps-аар харах');
  const { lat, lng } = PLACES.seoulStreet;
  await expect
    .poll(() => app.openedLinks())
    .toEqual([expect.stringContaining(`query=${lat},${lng}`)]);

  await map.marker('Яармаг барилга нөөц').click();
  await app.press('Дэлгэрэнгүй');
  await app.isAt(/^\/org\/centers\/neighbour-\d+$/);
  await app.sees('Яармаг барилга нөөц', '15,000₮/м³');
});

test('a name that holds markup is only a label on the map', async ({ app, backend }) => {
  const name = '</script><img src=x onerror="throw 1"> $&';
  backend.clear('centers');
  backend.put('centers/odd', centerAt(name, 47.92, 106.92));
  await app.signIn('household', DIRECTORY);
  await expect(cards(app)).toHaveCount(1);

  await app.press('Газрын зураг');
  await expect(mapOf(app).labels).toHaveText([name]);
});

test('offline, it paints the rows of the last visit', async ({ app, backend }) => {
  await app.signIn('pupil', '/child/centers');
  await expect
    .poll(() => app.stored('offline.v1.centers.47.92|106.92|15'))
    .toContain('Төв дахивар');

  const reconnect = backend.cutConnection();
  backend.patch('centers/neighbour-1', { centerName: 'Шинэ нэр' });
  await app.restart();
  await app.sees('Төв дахивар');

  reconnect();
  await expect(app.text('Шинэ нэр')).toBeVisible({ timeout: 30_000 });
});

test('the places of earlier visits are kept while offline, but do not fill the storage', async ({
  app,
  backend,
}) => {
  const visits = Array.from(
    { length: 6 },
    (_, index) => `offline.v1.centers.48.${index + 10}|106.92|15`,
  );
  const reconnect = backend.cutConnection();
  await app.signIn('pupil', '/child/centers', {
    storage: Object.fromEntries(visits.map((key) => [key, '[]'])),
  });
  await app.sees('Алдаа гарлаа');
  for (const key of visits) expect(await app.stored(key)).toBe('[]');

  await app.retryAfter(reconnect);
  const current = () => app.stored('offline.v1.centers.47.92|106.92|15');
  await expect.poll(current, { timeout: 30_000 }).toBeTruthy();
  for (const key of visits) await expect.poll(() => app.stored(key)).toBeNull();
});

test('a failed search is told apart from an empty one', async ({ app, backend }) => {
  backend.clear('centers');
  const mend = backend.failRead('centers');
  await app.signIn('household', DIRECTORY);
  await expect(app.button('Дахин оролдох')).toBeVisible();
  await app.doesNotSee('Ойролцоо цэг олдсонгүй');

  await app.retryAfter(mend);
  await app.sees('Таны орчинд бүртгэлтэй дахивар нөөцийн цэг одоогоор алга байна.');
});

test("a point's page follows its hours, its materials and its removal", async ({
  app,
  backend,
}) => {
  const path = `centers/${CENTER}`;
  backend.patch(path, { ratingAvg: 4.666, ratingCount: 3 });
  await app.page.clock.setFixedTime('2024-01-01T08:00:00+08:00');
  await app.signIn('household', DIRECTORY);
  await app.press(/Ногоон эргэлт/);
  await app.isAt(`${DIRECTORY}/${CENTER}`);
  // The platform's rate, not the 660 that this center pays.
  await app.sees('4.7 (3)', '· 1.5 км', '600₮/кг', 'Даваа · өнөөдөр', 'Өнөөдөр 09:00 цагт нээнэ.');
  await expect(mapOf(app).markers).toHaveCount(1);

  backend.patch(path, {
    weekHours: { mon: { from: '07:30', to: '12:00' } },
    acceptedMaterials: ['amber'],
  });
  await app.sees('07:30–12:00', 'Одоо нээлттэй', 'amber', '—');
  await app.doesNotSee(/цагт нээнэ/);

  backend.remove(path);
  await app.sees('Цэг олдсонгүй.');
});

test('the hours that a point edits reach a page that is already open', async ({
  app,
  otherApp,
}) => {
  await app.signIn('org', `/org/centers/${CENTER}`);
  await app.sees('Амарна');

  await otherApp.signIn('center', '/profile');
  await otherApp.press('Засах');
  await otherApp.role('switch', 'Ням').click();
  await otherApp.press(/^Ням — хаах цаг/);
  await otherApp.press('02:00');
  await otherApp.sees(/ · Ням 09:00–02:00$/);
  await otherApp.press('Хадгалах');

  await app.sees('09:00–02:00');
  await app.doesNotSee('Амарна');
});
