import type { App } from './support/app';
import { expect, test } from './support/test';

/** Resolves once the app has had a held call's response, and a frame in which to act on it. */
async function letAnswer(app: App, name: string, release: () => void) {
  const answered = app.page.waitForEvent('requestfinished', (request) =>
    request.url().endsWith(`/${name}`),
  );
  release();
  await answered;
  await app.page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)));
}

test('a late vehicle save leaves an add form that was opened since', async ({ app, backend }) => {
  const name = app.field('Нэр (заавал биш)');
  await app.signIn('center', '/profile/vehicles');
  const release = backend.holdCall('addVehicle');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await name.fill('Эхний');
  await app.fill({ 'Улсын дугаар (1234)': '1234', 'Улсын дугаар (УБА)': 'УБА' });
  await app.press('Нэмэх');
  await backend.received('addVehicle');
  await app.press('Болих');
  await app.press('Тээврийн хэрэгсэл нэмэх');
  await name.fill('Дараагийн');

  await letAnswer(app, 'addVehicle', release);
  await app.sees('Эхний');
  await expect(name).toHaveValue('Дараагийн');
});
