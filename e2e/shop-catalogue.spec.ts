import { addToCart, BAGS, CUP, GLOVES, openProduct, openShop, searchBox } from './support/shop';
import { expect, test } from './support/test';

const COMMENT = 'Сэтгэгдэл (заавал биш)';
const EDIT = 'Үнэлгээгээ засах';
const CARDS = / — Үзэх$/;

test('search and category narrow the grid together', async ({ app, backend }) => {
  await app.signIn('household', '/user/shop');
  await searchBox(app).fill(' ШИЛ ');
  await expect(app.button(CARDS)).toHaveCount(2);
  await app.sees(BAGS, GLOVES);

  await app.press('Ангилалаар шүүх: Бүх ангилал');
  await app.press('Өдөр тутам');
  await app.sees('Одоогоор бараа алга байна.');
  await app.press('Цэвэрлэх');
  await app.sees(CUP, 'Даавуун тор');
  await expect(app.button(CARDS)).toHaveCount(2);

  backend.clear('productCategories');
  await expect(app.button(/^Ангилалаар шүүх/)).toHaveCount(0);
  await app.press('Миний захиалга');
  await app.isAt('/user/orders');
});

test('a sold-out product opens, also by its greyed button, but cannot be added', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/shop');
  await searchBox(app).fill('жин');
  await expect(app.button('Гар жин — Үзэх')).toBeDisabled();
  // A forced click does not wait for the splash to lift; a hover does.
  await app.button('Гар жин').hover();
  await app.button('Гар жин — Үзэх').click({ force: true });

  await expect(app.button('Бараа дууссан')).toBeDisabled();
  await app.sees('Худалдан авсан хүмүүс энд үнэлгээ үлдээнэ.');
  await expect(app.field(COMMENT)).toHaveCount(0);
  expect(await backend.received('recordProductView')).toEqual({ productId: 'scale' });
  await app.press('Хаах');
  await expect(app.role('dialog')).toHaveCount(0);
  expect(backend.callsTo('recordProductView')).toHaveLength(1);
});

test('a buyer writes, edits and deletes a review', async ({ app, backend }) => {
  await app.signIn('household', '/user/shop');
  const sheet = await openProduct(app, GLOVES);
  await expect(app.button('Хадгалах')).toBeDisabled();
  await app.press('4 од');
  await app.field(COMMENT).fill(' Зузаан юм ');

  const mend = backend.failCall('submitProductReview', 'Түр саатал гарлаа.');
  await app.press('Хадгалах');
  // Inside the sheet's window: beneath it the toast could not be seen.
  await expect(sheet.getByRole('alert')).toContainText('Түр саатал гарлаа.');
  mend();
  const deliver = backend.holdRead('products/gloves/reviews');
  await app.press('Хадгалах');
  expect(await backend.received('submitProductReview', 2)).toEqual({
    productId: 'gloves',
    score: 4,
    text: 'Зузаан юм',
  });
  await app.sees('Үнэлгээ хадгалагдлаа');
  await expect(app.field(COMMENT)).toHaveValue(' Зузаан юм ');
  deliver();
  await app.sees('Зузаан юм');
  await expect(app.field(COMMENT)).toHaveCount(0);

  await app.press(EDIT);
  await app.press('2 од');
  await app.field(COMMENT).fill('  ');
  await app.press('Болих');
  await app.press(EDIT);
  await app.press('Хадгалах');
  expect(await backend.received('submitProductReview', 3)).toEqual({
    productId: 'gloves',
    score: 2,
  });
  await expect(app.role('img', '2 од')).toBeVisible();

  await app.press('Устгах');
  await app.sees('Үнэлгээ устлаа');
  await expect(app.field(COMMENT)).toHaveValue('');
  await expect(app.button('Хадгалах')).toBeDisabled();
  expect(backend.get('products/gloves')).toMatchObject({ ratingCount: 0 });
});

test('a review being written outlasts the arrival of the stored one', async ({ app, backend }) => {
  const deliver = backend.holdRead('products/bags/reviews');
  await app.signIn('household', '/user/shop');
  await openProduct(app, BAGS);
  await app.field(COMMENT).fill('Хоёр дахь уут нь урагдсан.');
  deliver();

  await expect(app.role('img', '5 од')).toBeVisible();
  await expect(app.field(COMMENT)).toHaveValue('Хоёр дахь уут нь урагдсан.');
  await app.press('Хадгалах');
  expect(await backend.received('submitProductReview')).toEqual({
    productId: 'bags',
    score: 5,
    text: 'Хоёр дахь уут нь урагдсан.',
  });
});

test('an author can edit even when the orders cannot be read', async ({ app, backend }) => {
  backend.failRead('productOrders');
  await app.signIn('household', '/user/shop');
  await openProduct(app, BAGS);
  await app.sees('4.5 (2) · 140 үзсэн', 'Хязгааргүй');
  await app.press(EDIT);
  await expect(app.field(COMMENT)).toHaveValue(/^Бат бөх/);
});

test('a thousand products draw only the cards near the screen', async ({ app, backend }) => {
  for (let index = 0; index < 1000; index += 1) {
    backend.put(`products/bulk-${index}`, {
      name: `Бараа ${index}`,
      priceMnt: 1000,
      order: 100 + index,
      active: true,
    });
  }
  await app.signIn('pupil', '/child/shop');
  await app.sees(BAGS);
  expect(await app.button(CARDS).count()).toBeLessThan(50);
  await addToCart(app, 'Бараа 999');
  await expect(app.button('Сагс — 1')).toBeVisible();
});

test('the catalogue shows from the device while the backend is out of reach', async ({
  app,
  backend,
}) => {
  await app.signIn('household', '/user/shop');
  await expect.poll(() => app.stored('offline.v1.products')).toContain(BAGS);
  await expect.poll(() => app.stored('offline.v1.productCategories')).toContain('Өдөр тутам');

  expect(await app.stored('offline.v1.products')).not.toContain('"cap"');

  app.expectError(/Could not reach|ERR_|Failed to load/);
  backend.cutConnection();
  await app.restart();
  await app.sees(BAGS, '3,500₮', 'Бүх ангилал');
});

test('another account finds an empty cart', async ({ app }) => {
  await app.signIn('household', '/user/shop');
  await addToCart(app, BAGS);
  await expect(app.button('Сагс — 1')).toBeVisible();

  await app.switchTo('org');
  await app.isAt('/org');
  await openShop(app);
  await app.press('Сагс');
  await app.sees('Сагс хоосон байна. Бараа сонгож сагсандаа нэмнэ үү.');
});
