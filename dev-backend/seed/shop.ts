/*
 * Fills the shop with categories and products, then with orders and reviews by seeded accounts.
 * The catalogue goes in first, since orders and reviews refer to products by id. Orders pass
 * through the shop's own functions for opening, paying and releasing, with past times handed in as
 * arguments. Categories and products are written straight to their stores.
 */
import { ago } from '../engine/clock';
import { writeReview } from '../functions/product-reviews';
import { markPaid, openOrder, productOrders, products, releaseOrder } from '../functions/shop';
import { productCategories } from '../functions/staff/products';
import { ACCOUNTS, type AccountHandle } from './accounts';
import { fixedId } from './orders/ids';
import { picture } from './pictures';
import { PLACES } from './places';

/**
 * Derived from the parameters of `picture`, because the scene type isn't exported from there.
 */
type Tone = NonNullable<Parameters<typeof picture>[1]>['tone'];

/**
 * These keys must match those of CATALOGUE: a category without a match is stored with no products.
 * Their order sets the position in the shop.
 */
const CATEGORIES: Record<string, { name: string; tone: Tone }> = {
  sorting: { name: 'Ангилах хэрэгсэл', tone: 'green' },
  daily: { name: 'Өдөр тутам', tone: 'blue' },
  school: { name: 'Хичээлийн хэрэгсэл', tone: 'amber' },
};

/**
 * A stock of 0, as for `scale`, differs from none given: the first is sold out, the second
 * unlimited.
 */
type ProductRow = [id: string, name: string, priceMnt: number, emoji: string, stock?: number];

/** By category, in catalogue order. Without a stock a product never runs out. */
const CATALOGUE: Record<string, ProductRow[]> = {
  sorting: [
    ['bags', 'Дахивар савлах уут', 3500, '🛍️'],
    ['bin', 'Гурван тасалгаат хогийн сав', 89_000, '🗑️', 12],
    ['gloves', 'Ажлын бээлий', 6500, '🧤', 40],
    ['scale', 'Гар жин', 24_000, '⚖️', 0],
  ],
  daily: [
    ['tote', 'Даавуун тор', 12_000, '👜', 60],
    ['cup', 'Дулаан барьдаг аяга', 28_000, '☕', 4],
    ['cap', 'Velmora малгай', 19_500, '🧢', 25],
  ],
  school: [
    ['notebook', 'Дахин боловсруулсан дэвтэр', 2500, '📒'],
    ['pencils', 'Цаасан харандаа', 4000, '✏️', 80],
  ],
};

/**
 * A product without an entry, such as `pencils`, is stored with an undefined description.
 */
const DESCRIPTIONS: Record<string, string> = {
  bags: 'Цаас, хуванцар, шилийг тусад нь цуглуулах 60 литрийн 10 ширхэг уут.',
  bin: 'Гал тогоо, оффист тохирох 3 × 15 литрийн сав. Тасалгаа бүр нь салдаг.',
  gloves: 'Шил, төмөр ангилахад зориулсан, зүсэгдэхээс хамгаалсан бүрээстэй.',
  scale: '50 кг хүртэл жинлэнэ. Тушаахаасаа өмнө дахивраа жинлээрэй.',
  tote: 'Гялгар уутыг орлох, угааж болдог зузаан даавуун тор.',
  cup: 'Зэвэрдэггүй ган, 450 мл. Зургаан цаг дулаанаа барина.',
  notebook: 'Хаягдал цаасаар хийсэн 48 хуудастай дэвтэр.',
};

/** Listed nowhere: it has been taken off sale. */
const WITHDRAWN = 'cap';

function seedCatalogue(): void {
  Object.entries(CATEGORIES).forEach(([categoryId, { name: categoryName, tone }], position) => {
    productCategories.set(categoryId, { name: categoryName, order: position, active: true });
    // Order is ten times the category's position plus the index, so `cup` gets 10 + 1 = 11; more
    // than ten products in a category would run into the next one's numbers. View counts fall the
    // same way: `cup` has 140 - 30 - 17 = 93.
    CATALOGUE[categoryId]?.forEach(([id, name, priceMnt, emoji, stock], index) => {
      products.set(id, {
        name,
        description: DESCRIPTIONS[id],
        categoryId,
        priceMnt,
        stock,
        imageUrls: [
          picture(`product-${id}`, { emoji, tone }),
          picture(`product-${id}-2`, { emoji, tone: 'coral' }),
        ],
        order: position * 10 + index,
        active: id !== WITHDRAWN,
        viewCount: 140 - position * 30 - index * 17,
        ratingAvg: 0,
        ratingCount: 0,
      });
    });
  });
}

type Outcome = 'pending_payment' | 'paid' | 'fulfilled' | 'cancelled';
/**
 * `items` is left out because `order` builds it from the quantities.
 */
type Extras = Omit<Parameters<typeof openOrder>[1], 'items'>;

function order(
  handle: AccountHandle,
  days: number,
  outcome: Outcome,
  quantities: Record<string, number>,
  extras?: Extras,
): void {
  const { uid } = ACCOUNTS[handle];
  const at = ago({ days });
  const items = Object.entries(quantities).map(([productId, qty]) => ({ productId, qty }));
  // The id is made from the uid and the days alone, so two orders of one account need different
  // day counts.
  const { id } = openOrder(uid, { items, ...extras }, at, fixedId(`shop ${uid} ${days}`));

  // A 'pending_payment' order matches none of these checks and stays as opened. A 'fulfilled' one
  // is first marked paid, then moved on by a direct status update.
  if (outcome === 'cancelled') releaseOrder(id, at);
  if (outcome === 'paid' || outcome === 'fulfilled') markPaid(id, at);
  if (outcome === 'fulfilled') productOrders.update(id, { status: outcome });
}

function review(
  handle: AccountHandle,
  days: number,
  productId: string,
  score: number,
  text?: string,
) {
  writeReview(ACCOUNTS[handle].uid, { productId, score, text }, ago({ days }));
}

export function seedShop(): void {
  seedCatalogue();

  const { formatted, lat, lng } = PLACES.sansar;
  order('household', 48, 'fulfilled', { bags: 2, gloves: 1 }, { pointsToRedeem: 2000 });
  order('household', 21, 'cancelled', { cup: 1 }, { pointsToRedeem: 500 });
  order(
    'household',
    5,
    'paid',
    { tote: 2 },
    { fulfillment: 'delivery', deliveryAddress: { formatted, lat, lng } },
  );
  order('household', 1, 'pending_payment', { notebook: 3 });
  order('household2', 30, 'fulfilled', { bags: 1, cup: 1 });
  order('org', 38, 'fulfilled', { bin: 2, bags: 5 });
  order('center', 16, 'paid', { gloves: 6 });
  order('pupil', 12, 'fulfilled', { notebook: 1 }, { pointsToRedeem: 2500 });

  // Each review is dated after a fulfilled order of that product by the same account: `bags` were
  // ordered 48 days ago and reviewed 44 days ago. Keep that gap when changing either number.
  review('household', 44, 'bags', 5, 'Бат бөх, шил хийсэн ч урагддаггүй.');
  review('household2', 27, 'bags', 4);
  review('household2', 26, 'cup', 5, 'Өглөөний цай үд хүртэл халуунаараа байна.');
  review('org', 33, 'bin', 4, 'Орцондоо тавьсан. Оршин суугчид ангилж сурч байна.');
}
