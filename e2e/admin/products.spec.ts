import { openConsole, rowButton, rowWith } from '../support/console';
import { expect, test } from '../support/test';
import { pickPhotos, seesUpload } from '../support/uploads';

const PAGE = '/admin/products';
const SAVE = 'adminUpsertProduct';
const SIGN = 'getCloudinaryUploadSignature';
const STOCK = 'Stock (optional)';

test('a product with pictures appears in the shop, and leaves when switched off', async ({
  app,
  otherApp,
  backend,
}) => {
  await otherApp.signIn('household', '/user/shop');
  await openConsole(app, PAGE);

  await app.press('Add category');
  await app.press('Save');
  await app.sees('Please enter a category name.');
  await app.fill({ Name: ' Цэцэрлэг ' });
  await app.press('Add — Order');
  await app.press('Save');
  await app.sees('Category saved');
  const categoryId = backend.list('productCategories', { name: 'Цэцэрлэг', order: 1 })[0]?.id;

  await app.press('Add');
  await app.fill({ Name: 'Хүрз', 'Price (₮)': '0' });
  await app.press('Save');
  await app.sees('Please enter a valid price.');
  await app.fill({ 'Price (₮)': '12,500' });
  await app.press('Цэцэрлэг');
  await pickPhotos(app.button('Choose image'), 3);
  await pickPhotos(app.button('Change image'), 2);
  await app.sees('2 images selected.');
  const mend = backend.loseAnswer(SAVE);
  await app.press('Save');
  await app.sees(/^No answer came/);
  mend();
  await app.press('Save');

  await app.sees('Product saved', 'Цэцэрлэг · 12,500₮ · Stock: ∞');
  const saved = backend.list('products', { name: 'Хүрз' });
  expect(saved).toHaveLength(1);
  const productId = saved[0]?.id ?? '';
  const image = expect.stringContaining(`products/${productId}/`);
  const fields = { productId, name: 'Хүрз', categoryId, priceMnt: 12_500 };
  expect(await backend.received(SAVE, 2)).toEqual({
    ...fields,
    imageUrls: [image, image],
    imagePublicIds: [image, image],
    active: true,
  });
  await otherApp.sees('Хүрз');
  await seesUpload(otherApp, productId);

  // Saving a form that was open during the switch does not put the product back on sale.
  await rowButton(app, 'Хүрз', 'Edit').click();
  await app.sees('Selecting new images will replace these.');
  await rowButton(app, 'Хүрз', 'Active').click();
  await otherApp.doesNotSee('Хүрз');
  await expect(rowButton(app, 'Хүрз', 'Inactive')).toBeVisible();
  await app.press('Save');
  await backend.received(SAVE, 4);
  const off = { ...fields, active: false };
  expect(backend.callsTo(SAVE).slice(2)).toEqual([off, off]);

  await app.field(/Search by name/).fill('цэцэрлэг');
  await rowButton(app, /^Цэцэрлэг/, 'Delete').click();
  await app.answer('Delete', 'Delete category?');
  await app.sees('Category deleted', 'No products match your search.');
  expect(backend.get(`products/${productId}`)).not.toHaveProperty('categoryId');
  await app.press('Clear search');
  await expect(rowWith(app, 'Хүрз')).toContainText('— · 12,500₮');

  await rowButton(app, 'Хүрз', 'Delete').click();
  await app.answer('Delete', 'Delete product?');
  await app.sees('Product deleted');
  expect(backend.get(`products/${productId}`)).toBeUndefined();
});

test('a slow save undoes no sale, switch or deletion made meanwhile', async ({ app, backend }) => {
  const BIN = 'Гурван тасалгаат';
  await openConsole(app, PAGE);
  await rowButton(app, BIN, 'Edit').click();
  await expect(app.field(STOCK)).toHaveValue('10');
  await pickPhotos(app.button('Choose image'), 1);
  await expect(app.button('Change image')).toBeVisible();

  let release = backend.holdCall(SIGN);
  await app.press('Save');
  await app.sees('Uploading image… 0%');
  // A deleted category leaves its products.
  backend.patch('products/bin', { stock: 9, active: false, categoryId: undefined });
  await expect(app.field(STOCK)).toHaveValue('9');
  release();
  const saved = await backend.received(SAVE);
  expect(saved).toMatchObject({ stock: 9, active: false });
  expect(saved).not.toHaveProperty('categoryId');
  await app.sees('Product saved');

  await rowButton(app, BIN, 'Edit').click();
  await app.fill({ [STOCK]: '0' });
  await app.press('Save');
  expect(await backend.received(SAVE, 2)).toMatchObject({ stock: 0 });

  await rowButton(app, 'Ажлын бээлий', 'Edit').click();
  await pickPhotos(app.button('Choose image'), 1);
  await expect(app.button('Change image')).toBeVisible();
  release = backend.holdCall(SIGN);
  await app.press('Save');
  await app.sees('Uploading image… 0%');
  backend.remove('products/gloves');
  await expect(app.role('form')).toHaveCount(0);
  release();
  await app.sees('Not found');
  expect(backend.get('products/gloves')).toBeUndefined();

  backend.failRead('productCategories');
  await app.sees('… · 89,000₮ · Stock: 0', 'Failed to load', /permission/);
  await app.doesNotSee(/^No categories yet/);
});

test("a category's form comes into view as it opens, and no row takes a press as it closes", async ({
  app,
  backend,
}) => {
  for (let order = 10; order < 20; order += 1) {
    backend.put(`productCategories/c${order}`, { name: `Kind ${order}`, order, active: true });
  }
  const { clock, mouse } = app.page;
  // From the start, so that the pause also ends the time in which the list has just come.
  await clock.install();
  await openConsole(app, PAGE);
  await rowButton(app, 'Kind 19', 'Edit').click();
  await expect(app.role('form', 'Edit category')).toBeInViewport({ ratio: 1 });

  await clock.pauseAt(Date.now() + 1000);
  await app.press('Cancel');
  await clock.runFor(100);
  const { x = 0, y = 0 } = (await rowButton(app, /^Өдөр тутам/, 'Active').boundingBox()) ?? {};
  await mouse.click(x + 5, y + 5);
  await clock.resume();
  await rowButton(app, 'Kind 10', 'Delete').click();
  await app.answer('Delete', 'Delete category?');
  await app.sees('Category deleted');
  expect(backend.callsTo('adminUpsertProductCategory')).toEqual([]);
});
