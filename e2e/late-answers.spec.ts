import type { App } from './support/app';
import { expect, test } from './support/test';

/** Resolves once the app has had a held call's response, and time in which to act on it. */
async function letAnswer(app: App, name: string, release: () => void) {
  const answered = app.page.waitForEvent('requestfinished', (request) =>
    request.url().endsWith(`/${name}`),
  );
  release();
  await answered;
  await app.settles();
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

test('a purchase that succeeds late waits for the call that holds another screen', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/courses/home-sorting');
  const letBook = backend.holdCall('bookCourse');
  await app.press('Бүртгүүлэх');
  await backend.received('bookCourse');
  await app.press('Буцах');
  await app.press(/^Профайл/);
  await app.press(/^Санал хүсэлт/);
  await app.press(/^Юу болсон бэ\?/);
  await app.text('Алдаа гарч байна').click();
  await app.field('Дэлгэрэнгүй бичнэ үү').fill('Товч дарахад юу ч болохгүй байна.');
  const letSend = backend.holdCall('submitFeedback');
  await app.press('Илгээх');
  await backend.received('submitFeedback');

  await letAnswer(app, 'bookCourse', letBook);
  await app.isAt('/profile/feedback');
  letSend();
  await app.isAt('/bookings');
});
