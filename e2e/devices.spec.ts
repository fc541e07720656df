import { expect, test } from './support/test';

const CAVEAT = /^Энэ бол жишиг үнэ/;

test('walk the tree to a price, climb back, and reopen it offline', async ({ app, backend }) => {
  await app.signIn('household', '/devices');
  await app.sees('Юу тушаах вэ?');
  await app.doesNotSee('Хуучин зурагт');

  await app.press('Гар утас — 2,000–50,000₮');
  await app.sees('Ойролцоогоор', 'Аль нь вэ?');
  await app.doesNotSee(CAVEAT);
  await app.press(/^Ухаалаг утас/);
  await app.press('Асдаггүй — 5,000₮');
  await app.sees('Үнэ', '5,000₮', CAVEAT);

  await app.press('Буцах');
  await expect(app.role('heading', 'Ухаалаг утас')).toBeVisible();
  await app.press('Гар утас');
  await app.sees('Товчлуурт утас');
  await app.press('Буцах');
  await app.sees('Юу тушаах вэ?');
  await app.isAt('/devices');

  expect(await app.stored('offline.v1.devices')).not.toContain('television');
  backend.cutConnection();
  await app.restart();
  await app.press('Компьютер');
  await app.press(/^Дэлгэц/);
  await app.sees('6,000₮', CAVEAT);
});

test('a link opens on its node and leaves from there; a withdrawn node opens the top', async ({
  app,
}) => {
  await app.signIn('pupil', '/devices?node=smartphone');
  await app.press(/^Асдаг —/);
  await app.press('Буцах');
  await app.sees('Аль нь вэ?');
  await app.press('Буцах');
  await app.isAt(/^\/child/);

  await app.restart('/devices?node=television');
  await app.sees('Юу тушаах вэ?');
});

test('an empty guide still leads to the chat, wherever staff have put it', async ({
  app,
  backend,
}) => {
  backend.clear('deviceCategories');
  await app.signIn('org', '/devices', { language: 'en' });
  await app.sees('Nothing here yet');
  await app.press(/^Not sure what it is/);
  await expect.poll(() => app.openedLinks()).toEqual(['https://m.me/velmora']);

  backend.patch('public/landingStats', { social: { messenger: 'https://chat.example/us' } });
  await expect(async () => {
    await app.press(/^Not sure what it is/);
    expect(app.openedLinks()).toContain('https://chat.example/us');
  }).toPass();
});
