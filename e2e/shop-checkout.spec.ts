import type { control } from '../dev-backend/control';
import { ACCOUNTS } from '../dev-backend/seed/accounts';
import { PLACES } from '../dev-backend/seed/places';
import type { App } from './support/app';
import { addToCart, BAGS, CUP, GLOVES, NOTEBOOK, openShop } from './support/shop';
import { expect, test } from './support/test';

const NOT_CONFIRMED = /^Төлбөр хараахан баталгаажаагүй байна\./;
const CANCEL = 'Захиалга цуцлах';
const returnUrl = expect.stringMatching(/\/payment\/return$/);

const openCart = (app: App) => app.press(/^Сагс — /);
const choose = (app: App, option: string) => app.role('radio', option).click();
const inLine = (app: App, product: string, name: string) =>
  app.role('group', product).getByRole('button', { name });

test('a household fills the cart, pays on the page and reads the receipt', async ({
  app,
  backend,
}) => {
  backend.clear('productOrders');
  await app.signIn('household', '/user/shop');
  await addToCart(app, BAGS, 2);
  await addToCart(app, CUP);
  await addToCart(app, BAGS);
  await app.press('Сагс — 4');

  await app.sees('Сагс (4)', '10,500₮', '38,500₮');
  await inLine(app, CUP, 'Хорогдуулах').click();
  await inLine(app, BAGS, 'Нэмэх').click();
  await app.press(/^Очих цэг: /);
  await expect.poll(() => app.openedLinks().join()).toContain(`${PLACES.seoulStreet.lat}`);
  await app.checkout(app.button('Төлөх · 14,000₮'));

  expect(await backend.received('createProductOrder')).toEqual({
    items: [{ productId: 'bags', qty: 4 }],
    fulfillment: 'pickup',
    deliveryAddress: null,
    returnUrl,
  });
  await app.isAt('/user/orders');
  await app.sees('Захиалга баталгаажлаа', 'Төлсөн', '× 4', 'Төлсөн дүн', '14,000₮');

  await app.press('Баримт харах');
  const id = backend.list('productOrders')[0]?.id ?? '';
  await app.isAt(`/user/receipt/${id}`);
  await app.sees(`#${id.slice(0, 6).toUpperCase()}`, '₮ 14,000', 'Энэ бол цахим баримт юм.');
  backend.patch(`productOrders/${id}`, { status: 'fulfilled' });
  await app.sees('Хүлээлгэн өгсөн');

  await app.press('Буцах');
  await app.isAt('/user/orders');
  await app.press('Буцах');
  await app.sees(/^Сагс хоосон байна/);
});

test('a pupil pays wholly with points, with no payment page', async ({ app, backend }) => {
  await app.signIn('pupil', '/child/shop');
  await addToCart(app, NOTEBOOK);
  await openCart(app);
  await choose(app, 'Оноогоор төлөх');
  await app.sees('2,500 оноо ашиглана.', '−2,500₮', '0₮');
  await app.press('Оноогоор төлөх');

  await app.isAt('/child/orders');
  await app.sees('Төлсөн', 'Хөнгөлөлт (2,500 оноо)');
  expect(await backend.received('createProductOrder')).toMatchObject({ pointsToRedeem: 2500 });
  expect(app.page.context().pages()).toHaveLength(1);
  expect(backend.callsTo('confirmPendingPayment')).toEqual([]);
});

test('an order that got no answer is shown before the cart can be paid again', async ({
  app,
  backend,
}) => {
  await app.signIn('pupil', '/child/shop');
  await addToCart(app, NOTEBOOK);
  await openCart(app);
  await choose(app, 'Оноогоор төлөх');
  backend.loseAnswer('createProductOrder');
  await app.press('Оноогоор төлөх');

  await app.isAt('/child/orders');
  await app.sees(/^Серверээс хариу ирсэнгүй/, 'Хөнгөлөлт (2,500 оноо)');
});

test('a delivery to a picked address adds up with its fee and part points', async ({
  app,
  backend,
}) => {
  backend.setTestMode(true);
  backend.patch(`wallets/${ACCOUNTS.org.uid}`, { pointsBalance: 3000 });
  await app.signIn('org', '/org/shop');
  await addToCart(app, GLOVES, 2);
  await openCart(app);
  await choose(app, 'Хүргэлт');
  await choose(app, 'Оноогоор төлөх');
  await app.sees('5,000₮', '3,000 оноо ашиглана · үлдсэнийг мөнгөөр 15,000₮.');

  await app.press('Хаяг сонгох');
  const search = app.field(/^Хаягаа хайх/);
  await search.fill('');
  await expect(app.button('Хадгалах')).toBeDisabled();
  await search.fill('Зайсан');
  await app.press(/^Зайсан толгой/);
  await app.field('Дэлгэрэнгүй хаяг').fill('12-р байр, 34 тоот');
  await app.doesNotSee('Аймаг / хот');
  await app.press('Хадгалах');
  await app.press('Хаяг сонгох');
  await expect(app.field('Дэлгэрэнгүй хаяг')).toHaveValue('12-р байр, 34 тоот');
  await app.press('Хадгалах');
  await app.press('Төлөх · 15,000₮');

  const { formatted, lat, lng } = PLACES.zaisan;
  expect(await backend.received('createProductOrder')).toEqual({
    items: [{ productId: 'gloves', qty: 2 }],
    pointsToRedeem: 3000,
    fulfillment: 'delivery',
    deliveryAddress: { formatted: `${formatted}, Монгол улс, 12-р байр, 34 тоот`, lat, lng },
    returnUrl,
  });
  await app.isAt('/org/shop-orders');
  await app.sees('Төлсөн', '13,000₮', '5,000₮', '−3,000₮', '15,000₮');
});

test("the organisation's cart tab starts afresh, and a checkout outlives it", async ({
  app,
  backend,
}) => {
  backend.setTestMode(true);
  backend.clear('productOrders');
  await app.signIn('org', '/org/shop');
  await addToCart(app, BAGS);
  await openCart(app);
  await choose(app, 'Хүргэлт');
  await app.press('Буцах');
  await openShop(app);
  await openCart(app);
  await expect(app.role('radio', 'Өөрөө авах')).toBeChecked();

  const letGo = backend.holdCall('createProductOrder');
  await app.press('Төлөх · 3,500₮');
  await app.press('Буцах');
  await app.isAt('/org');
  letGo();
  await app.isAt('/org/shop-orders');
  await app.press('Баримт харах');
  await app.isAt(/^\/org\/receipt\//);
  await app.sees('₮ 3,500');
});

test('delivery needs an address, and gives way to pickup once switched off', async ({
  app,
  backend,
}) => {
  await app.signIn('pupil', '/child/shop');
  await addToCart(app, BAGS);
  await openCart(app);
  await choose(app, 'Хүргэлт');
  await app.press('Төлөх · 8,500₮');
  await app.sees('Хүргэх хаягаа сонгоно уу', 'Хүргэлтийн хаягаа оруулна уу.');
  expect(backend.callsTo('createProductOrder')).toEqual([]);

  backend.publish({ shopDeliveryEnabled: false, shopPickupAddress: undefined });
  backend.failCall('createProductOrder', 'Нөөц хүрэлцэхгүй байна.');
  await app.sees('Очиж авах цэгийг админ удахгүй тохируулна.');
  await app.press('Төлөх · 3,500₮');
  await app.sees('Нөөц хүрэлцэхгүй байна.', 'Сагс (1)');
  expect(await backend.received('createProductOrder')).toMatchObject({ fulfillment: 'pickup' });
});

test('an unpaid order keeps the cart, and cancelling it returns the points', async ({
  app,
  backend,
}) => {
  const wallet = `wallets/${ACCOUNTS.household.uid}`;
  backend.clear('productOrders');
  backend.patch(wallet, { pointsBalance: 1200 });
  await app.page.clock.install();
  await app.signIn('household', '/user/shop');
  await addToCart(app, BAGS);
  await openCart(app);
  await choose(app, 'Оноогоор төлөх');
  await app.checkout(app.button('Төлөх · 2,300₮'), 'close');

  await expect(app.button('Түр хүлээнэ үү…')).toBeDisabled();
  await expect(async () => {
    await app.page.clock.fastForward(3000);
    expect(backend.callsTo('confirmPendingPayment')).toHaveLength(10);
  }).toPass({ intervals: [100] });
  await app.sees(NOT_CONFIRMED, 'Сагс (1)', 'Төлөх · 2,300₮');
  expect(backend.get(wallet)).toMatchObject({ pointsBalance: 0 });

  await app.press('Буцах');
  await app.press('Миний захиалга');
  await app.doesNotSee('Төлсөн дүн');
  await app.press(CANCEL);
  await app.sees('Цуцалснаар таны 1,200 оноог буцаан олгоно.');
  const letGo = backend.holdCall('cancelProductOrder');
  await app.answer(CANCEL);
  await expect(app.button('Цуцалж байна…')).toBeDisabled();
  letGo();
  await app.sees('Захиалга цуцлагдлаа', 'Цуцлагдсан');
  await expect(app.button(CANCEL)).toHaveCount(0);
  expect(backend.get(wallet)).toMatchObject({ pointsBalance: 1200 });
});

test('a withdrawn product is neither counted nor ordered; an order with no page to pay on is reported', async ({
  app,
  backend,
}) => {
  await app.signIn('center', '/ctr/shop');
  await addToCart(app, CUP, 2);
  await addToCart(app, BAGS);
  backend.patch('products/cup', { active: false });
  await app.press('Сагс — 1');

  backend.answerCall('createProductOrder', { orderId: 'unpaid', paid: false });
  await app.press('Төлөх · 3,500₮');
  await app.sees(NOT_CONFIRMED, 'Сагс (1)');
  expect(await backend.received('createProductOrder')).toMatchObject({
    items: [{ productId: 'bags', qty: 1 }],
  });

  await inLine(app, BAGS, 'Хасах').click();
  await app.sees('Сагс', /^Сагс хоосон байна/);
});

test('failed reads offer a retry, and a receipt link cannot lead to another path', async ({
  app,
  backend,
}) => {
  const mend = backend.failRead('productOrders');
  await app.signIn('center', '/ctr/orders');
  await app.sees('Алдаа гарлаа');
  await app.retryAfter(mend);
  await app.press('Баримт харах');
  await app.isAt(/^\/ctr\/receipt\//);
  await app.sees('₮ 39,000');

  await app.restart('/ctr/receipt/a%2Fb');
  await app.sees('Захиалга олдсонгүй.');
  await expect.poll(() => backend.openListens('productOrders')).toBe(0);

  const others = backend.list('productOrders', { buyerUid: ACCOUNTS.household.uid });
  await app.restart(`/ctr/receipt/${others[0]?.id}`);
  await app.sees('Захиалга олдсонгүй.');
});

/** Pays for a cart, and returns what lets the server answer. */
async function payOnSlowLine(app: App, backend: Pick<typeof control, 'holdCall'>) {
  await app.signIn('household', '/user/shop');
  await addToCart(app, BAGS);
  await openCart(app);
  const release = backend.holdCall('createProductOrder');
  await app.press(/^Төлөх · /);
  return release;
}

test('a cart that is reopened during its checkout cannot be paid again', async ({
  app,
  backend,
}) => {
  const release = await payOnSlowLine(app, backend);
  await app.press('Буцах');
  await openCart(app);
  await expect(app.button('Түр хүлээнэ үү…')).toBeDisabled();

  backend.failCall('createProductOrder', 'Бараа дууссан байна.');
  release();
  await app.sees('Бараа дууссан байна.');
  expect(backend.callsTo('createProductOrder')).toHaveLength(1);
});

test('an order that is created after its buyer has left shows the next account no payment page', async ({
  app,
  backend,
}) => {
  const release = await payOnSlowLine(app, backend);
  await backend.received('createProductOrder');
  await app.switchTo('org');
  await app.isAt('/org');

  await app.page.evaluate('window.open = () => void (window.tabOpened = true)');
  const answered = app.page.waitForResponse(/createProductOrder$/);
  release();
  await answered;
  await app.settles();
  expect(await app.page.evaluate('window.tabOpened')).toBeUndefined();
});
