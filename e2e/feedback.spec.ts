import type { App } from './support/app';
import { expect, test } from './support/test';

const MESSAGE = 'Товч дарахад юу ч болохгүй байна.';
const NOTHING_SENT = 'Одоогоор илгээсэн хүсэлт алга.';

const attach = (app: App, name: string) => app.pickPhoto(app.button('Зураг хавсаргах'), { name });

async function write(app: App, message: string) {
  await app.press(/^Юу болсон бэ\?/);
  await app.text('Алдаа гарч байна').click();
  await app.field('Дэлгэрэнгүй бичнэ үү').fill(message);
}

test('a report with two photos arrives, and its status follows live', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('org', '/profile/feedback');
  await app.sees(NOTHING_SENT);
  await write(app, '  123456789  ');
  await expect(app.button('Илгээх')).toBeDisabled();
  await app.field('Дэлгэрэнгүй бичнэ үү').fill(` ${MESSAGE} `);
  await app.sees(`${MESSAGE.length} / 2000`);

  const upload = backend.holdCall('getR2UploadUrl');
  for (const name of ['a.png', 'b.png', 'c.png', 'd.png']) await attach(app, name);
  await expect(app.text('Байршуулж…')).toHaveCount(4);
  await expect(app.button('Зураг хавсаргах')).toHaveCount(0);
  await expect(app.button('Зураг байршуулж…')).toBeDisabled();
  upload();
  await expect(app.button('Зураг хасах')).toHaveCount(4);
  await app.button('Зураг хасах').first().click();
  await app.button('Зураг хасах').last().click();
  await app.sees('2/4');

  await app.press('Илгээх');
  await app.sees('Хүсэлт илгээгдлээ. Бид хянаад хариу өгнө.', 'Төрлөө сонгоно уу', '0/4');
  const photo = expect.stringMatching(/^feedback\/.+\.png$/);
  expect(await backend.received('submitFeedback')).toMatchObject({
    kind: 'bug',
    message: MESSAGE,
    photos: [photo, photo],
    platform: 'android',
  });

  const row = page.getByTestId('sent-report');
  await expect(row).toContainText(['Хүлээгдэж байна']);
  const [report] = backend.list('feedback', { message: MESSAGE });
  backend.patch(`feedback/${report?.id}`, { status: 'resolved' });
  await expect(row).toContainText(['Шийдэгдсэн']);
  backend.patch(`feedback/${report?.id}`, { status: 'archived', kind: 'praise' });
  await expect(row).toContainText([/Бусад.*Хүлээгдэж байна/]);
});

test('each failure is told, and costs nothing else that was entered', async ({ app, backend }) => {
  backend.failRead('feedback');
  await app.signIn('household', '/profile/feedback');
  await app.sees('Алдаа гарлаа. Дахин оролдоно уу.');
  await app.doesNotSee(NOTHING_SENT);

  await write(app, MESSAGE);
  await attach(app, 'kept.png');
  await expect(app.button('Зураг хасах')).toHaveCount(1);
  backend.failRequest('/storage');
  await attach(app, 'lost.png');
  await app.sees(/^Зураг хуулахад алдаа гарлаа/, '1/4');

  backend.failCall('submitFeedback', 'Түр хүлээнэ үү.');
  await app.press('Илгээх');
  await app.sees('Түр хүлээнэ үү.', '1/4');
  await expect(app.field('Дэлгэрэнгүй бичнэ үү')).toHaveValue(MESSAGE);
  await expect(app.button('Илгээх')).toBeEnabled();
});
