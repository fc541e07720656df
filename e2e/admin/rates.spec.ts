import { materialFunctions } from '../../dev-backend/functions/staff/materials';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import type { App } from '../support/app';
import { openConsole, rowButton } from '../support/console';
import { expect, test } from '../support/test';

const PAGE = '/admin/rates';
const TIN = 'Цагаан тугалга';

const dialogRows = (app: App) => app.role('dialog').getByRole('listitem');

async function typeRate(app: App, material: string, price: string) {
  await rowButton(app, material, 'Rate').click();
  await app.fill({ Rate: price });
  await app.press('Save');
}

test('a material is created, priced twice, given sizes, and deleted', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('org', '/org/rates');
  await openConsole(app, PAGE);

  await app.press('Add material');
  await app.answer('Add');
  await app.sees('A material name is required.');
  await app.fill({ Name: ` ${TIN} ` });
  await app.press('Piece');
  await app.field(/^Search icons/).fill('magn');
  await app.press('Magnet');
  await app.sees('Magnet (icon)');
  await app.answer('Add');
  await app.sees('Material added');
  expect(await backend.received('adminCreateMaterial')).toEqual({
    name: TIN,
    unit: 'piece',
    icon: 'Magnet',
  });
  const matId = backend.list('materials', { name: TIN })[0]?.id;

  await app.field(/^Search by material/).fill('тугалга');
  await app.sees('pcs · — · —');
  await typeRate(app, TIN, '0');
  await app.sees('The rate must be a positive whole number.');
  await app.fill({ Rate: '0a900' });
  await app.press('Save');
  await app.sees(new RegExp(`^${TIN}: ₮900/pcs\\. This applies`));
  await app.answer('Update');
  await otherApp.sees('900₮/ширхэг');
  await typeRate(app, TIN, '900');
  await typeRate(app, TIN, '1250');
  await app.answer('Update');
  await otherApp.sees('1,250₮/ширхэг');
  expect(await backend.received('adminSetMaterialRate', 2)).toEqual({
    materialId: matId,
    newPricePerUnitMnt: 1250,
  });
  const pupilsItem = () => backend.get(`childItems/mat_${matId}`);
  expect(pupilsItem()).toMatchObject({ name: TIN, unit: 'pcs', priceMaxMnt: 1250, active: true });

  await rowButton(app, TIN, 'Rate history').click();
  await expect(dialogRows(app)).toHaveText([
    /1,250\/pcsCurrent.* → nowSet by: admin/,
    /900\/pcs\d/,
  ]);
  await app.role('dialog').getByText('Close', { exact: true }).click();

  await rowButton(app, TIN, 'Size breakdown').click();
  await app.press('Add row');
  await app.fill({ Name: ' Ембүү ', Price: '7000' });
  await app.press('Add row');
  await app.answer('Save');
  await app.sees('Breakdown saved', 'Ембүү ₮7,000');
  expect(await backend.received('adminUpdateMaterial')).toEqual({
    matId,
    sizeVariants: [{ label: 'Ембүү', priceMnt: 7000 }],
  });
  await otherApp.press(new RegExp(TIN));
  await otherApp.sees('Ембүү');

  await rowButton(app, TIN, 'Edit').click();
  await app.press('Magnet');
  await app.answer('Save');
  await app.sees('Material updated', 'Ембүү ₮7,000');
  expect(await backend.received('adminUpdateMaterial', 2)).toEqual({
    matId,
    name: TIN,
    unit: 'piece',
    icon: '',
  });

  await otherApp.restart('/org/create');
  await otherApp.sees(TIN);
  await rowButton(app, TIN, 'Delete').click();
  const warning = app.role('dialog').getByText(`${TIN} material will be deactivated.`);
  await expect(warning).toBeVisible();
  // The name is not set apart in bold.
  await expect(warning.getByText(TIN, { exact: true })).toHaveCount(0);
  await app.answer('Delete', 'Delete material?');
  await app.sees('Material deleted', 'No materials match your search.');
  await otherApp.doesNotSee(TIN);
  expect(pupilsItem()).toMatchObject({ active: false });
});

test('a deleted material leaves the pickers, except where it is already chosen', async ({
  app,
  otherApp,
  backend,
}) => {
  const { uid, profile } = ACCOUNTS.center;
  backend.patch(`users/${uid}`, { profile: { ...profile, acceptedMaterials: ['glass'] } });
  await otherApp.signIn('center', '/ctr/profile');
  await otherApp.press('Засах');
  await otherApp.press(/^Хүлээн авдаг материал/);
  await app.signIn('household', '/user/sell');
  await app.press('Материал сонгох…');
  await app.role('radio', /Шил/).click();

  for (const matId of ['glass', 'copper']) {
    backend.call('admin', materialFunctions.adminDeleteMaterial, { matId });
  }

  await expect(otherApp.button('Зэс')).toHaveCount(0);
  await expect(otherApp.button('Шил')).toBeVisible();
  await app.press(/Шил/);
  await expect(app.role('radio', /Шил/)).toBeChecked();
  await expect(app.role('radio', /Зэс/)).toHaveCount(0);
});

test('each size needs a price, and sizes open only as the server has them', async ({
  app,
  backend,
}) => {
  const sizeVariants = [{ label: 'Жижиг', priceMnt: 500 }, { label: 'Том' }];
  backend.patch('materials/battery', { sizeVariants });
  await openConsole(app, PAGE);
  await rowButton(app, 'Аккумулятор', 'Size breakdown').click();
  await app.answer('Save');
  await app.sees('That price is not valid.');

  const mend = backend.failCall('adminUpdateMaterial', 'Not now.');
  await app.field('Price').last().fill('900');
  await app.answer('Save');
  await expect(app.role('dialog').getByRole('alert')).toHaveText('Not now.');
  mend();
  await app.answer('Save');
  await app.sees('Жижиг ₮500 · Том ₮900');

  await rowButton(app, 'Дугуй', 'Size breakdown').click();
  await app.press('Add row');
  await expect(app.field('Price').nth(3)).toBeInViewport();
  await app.answer('Cancel');

  const reconnect = await app.loseConnection();
  await expect(async () => {
    await app.page.keyboard.press('Escape');
    await rowButton(app, 'Аккумулятор', 'Size breakdown').click();
    await expect(app.text(/^Couldn't connect/).first()).toBeVisible({
      timeout: 500,
    });
  }).toPass();
  await expect(app.role('dialog')).toHaveCount(0);
  reconnect();

  backend.failRead('rateCards');
  await app.restart();
  await app.sees(/^Failed to load rates: /);
  await expect(app.role('listitem')).toHaveCount(0);
});

test('a new price for a size leaves those that a colleague has set meanwhile', async ({
  app,
  backend,
}) => {
  const sized = (prices: Record<string, number>) => ({
    sizeVariants: Object.entries(prices).map(([label, priceMnt]) => ({ label, priceMnt })),
  });
  backend.patch('materials/battery', sized({ Жижиг: 500, Том: 900 }));
  await openConsole(app, PAGE);
  await rowButton(app, 'Аккумулятор', 'Size breakdown').click();
  await app.field('Price').first().fill('600');
  backend.patch('materials/battery', sized({ Жижиг: 500, Том: 950, Дунд: 700 }));
  await app.answer('Save');
  expect(await backend.received('adminUpdateMaterial')).toEqual({
    matId: 'battery',
    ...sized({ Жижиг: 600, Том: 950, Дунд: 700 }),
  });
});

test('a material or a price without an answer is told as such', async ({ app, backend }) => {
  ['adminCreateMaterial', 'adminSetMaterialRate'].forEach(backend.loseAnswer);
  await openConsole(app, PAGE);
  await app.sees('Аккумулятор');
  await app.press('Add material');
  await app.fill({ Name: TIN });
  await app.answer('Add');
  await app.sees(/^No answer came/, TIN);
  await expect(app.role('dialog')).toHaveCount(0);

  await typeRate(app, 'Аккумулятор', '777');
  await app.answer('Update');
  await app.sees(/^No answer came/);
  await expect(app.role('dialog')).toHaveCount(0);
});
