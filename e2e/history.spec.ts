import { seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from './support/app';
import { expect, test } from './support/test';

async function choose(app: App, select: string, option: string | RegExp) {
  await app.press(new RegExp(`^${select}: `));
  await app.role('dialog', select).getByText(option, { exact: true }).click();
}

test('a buying point narrows its history down and calls a citizen from the sheet', async ({
  app,
  backend,
}) => {
  const id = seededSettlementId('walkInRated');
  backend.patch(`dropoffs/${id}`, {
    createdAt: new Date('2023-03-05T09:07+08:00'),
    producerPhone: '+976 9911-2233',
    totalMnt: 5500,
  });
  await app.signIn('center', '/ctr/history');

  await choose(app, 'Төрөл', 'Цэг дээр');
  await app.sees('5 бичлэг');
  await choose(app, 'Төлөв', 'Хүлээгдэж буй');
  await app.sees('2 бичлэг');
  await app.field('Нэр, утас эсвэл материалаар хайх').fill('сарнай');
  await app.sees('Хайлтад тохирох бичлэг алга. Шүүлтүүрээ өөрчилж үзнэ үү.', 'Нийт ₮ 0');
  await app.doesNotSee('Шүүлтүүрийг цэвэрлэх');
  await app.press('Цэвэрлэх');
  await app.press('Шүүлтүүрийг цэвэрлэх');
  await app.sees('Бүх төрөл', 'Бүх төлөв');

  await choose(app, 'Хугацаа', '2023 оны 3 сар (1)');
  await app.sees('1 бичлэг', 'Нийт ₮ 5,500', '2023 оны 3 сарын 5');
  await app.press(/Батын Сарнай/);
  await app.sees('Цэг дээр тушаасан', '2023.03.05 09:07', `Дугаар: ${id}`);
  await app.press('+976 9911-2233');
  await expect.poll(() => app.openedLinks()).toEqual(['tel:+97699112233']);

  backend.patch(`dropoffs/${id}`, { status: 'disputed' });
  await expect(app.role('dialog').getByText('Маргаантай')).toBeVisible();
});

test('an empty history and one that cannot be read are told apart', async ({ app, backend }) => {
  await app.signIn('householdNoPlan', '/user/history');
  await app.sees('Үйл ажиллагааны түүх алга байна.');
  await app.doesNotSee(/бичлэг$/, 'Бүх хугацаа');

  backend.failRead('dropoffs');
  await app.signIn('org', '/org/history');
  await app.sees('Уншихад алдаа гарлаа. Дахин оролдоно уу.');
  await app.doesNotSee('Ногоон эргэлт', /^\d+ бичлэг$/);
});

test('half of a history is not searched in vain', async ({ app, backend }) => {
  const deliver = backend.holdRead('dropoffs');
  await app.signIn('center', '/ctr/history');
  await app.sees(/Нарлаг өргөө/);
  await choose(app, 'Төрөл', 'Цэг дээр');
  await app.doesNotSee('Хайлтад тохирох бичлэг алга. Шүүлтүүрээ өөрчилж үзнэ үү.');

  deliver();
  await app.sees('5 бичлэг');
});
