import { expect, test } from './support/test';

test('the list has the active materials in Mongolian order and follows prices live', async ({
  app,
  backend,
}) => {
  backend.put('materials/nonferrous', { name: 'Өнгөт металл', unit: 'kg' });
  await app.signIn('household', '/user/rates');

  await expect(app.text(/^(Төмөр|Өнгөт металл|Мод|Даавуу)$/)).toHaveText([
    'Мод',
    'Өнгөт металл',
    'Төмөр',
  ]);
  await app.sees('600₮/кг', '15,000₮/м³', '—');
  await app.doesNotSee('520₮/кг');
  await expect(app.button(/Төмөр/)).toHaveCount(0);

  backend.patch('rateCards/plastic-1', { pricePerUnitMnt: 1250 });
  await app.sees('1,250₮/кг');
});

test('an open breakdown keeps its prices until it is opened again', async ({ app, backend }) => {
  await app.signIn('center', '/ctr/rates');
  await app.press(/Дугуй/);
  await app.sees('Хэмжээний задаргаа', 'Жийп', '₮ 2,500/ширхэг');

  backend.patch('materials/tyre', {
    name: 'Хуучин дугуй',
    sizeVariants: [{ label: 'Жийп', priceMnt: 3000 }],
  });
  await expect(app.page.getByText('Хуучин дугуй')).toBeAttached();
  await app.sees('₮ 2,500/ширхэг');

  await app.press('Хаах');
  await app.press(/Хуучин дугуй/);
  await app.sees('₮ 3,000/ширхэг');
});

test('an empty list tells loading from having no prices', async ({ app, backend }) => {
  backend.clear('materials');
  const answer = backend.holdRead('materials');
  await app.signIn('org', '/org/rates');
  await app.sees('Бүх ханш', 'Уншиж байна…');

  answer();
  await app.sees('Үнийн мэдээлэл алга.');
});

test('a pupil reads prices and units in English', async ({ app }) => {
  await app.signIn('pupil', '/child/rates', { language: 'en' });
  await app.sees('All rates', '8,000₮/t', '1,500₮/pcs', 'See the price for each size');
});
