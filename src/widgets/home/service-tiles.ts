import { groupDigits } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';
import {
  StickerBooks,
  StickerCash,
  StickerClock,
  StickerCourse,
  StickerDevice,
  StickerNearby,
  StickerNews,
  StickerQr,
  StickerRecycle,
  StickerReport,
  StickerRoute,
  StickerShop,
  StickerStar,
  StickerTag,
  StickerTruck,
  type Sticker,
} from '@/design-system/illustrations';

export interface ServiceTile {
  id: string;
  /** Translated when shown. */
  label: string;
  sticker: Sticker;
  href: string;
}

const HAND_IN = { label: 'Дахивар тушаах', sticker: StickerRecycle };
const HAUL = { id: 'haul', label: 'Хог ачуулах', sticker: StickerTruck };
const RATES = { id: 'rates', label: 'Өнөөдрийн ханш', sticker: StickerTag };
const POINTS = { id: 'points', label: 'Миний оноо', sticker: StickerStar };
const HISTORY = { id: 'history', label: 'Түүх', sticker: StickerClock };
const SHOP = { id: 'shop', label: 'Дэлгүүр', sticker: StickerShop };
const DEVICES = {
  id: 'devices',
  label: 'Электрон хог хаягдал',
  sticker: StickerDevice,
  href: '/devices',
};
const NEWS = { id: 'news', label: 'Мэдээ мэдээлэл', sticker: StickerNews, href: '/news' };
const COURSES = { id: 'courses', label: 'Сургалт', sticker: StickerCourse, href: '/courses' };

export const USER_SERVICES: readonly ServiceTile[] = [
  { ...HAND_IN, id: 'sell', href: '/user/sell' },
  { id: 'myqr', label: 'Миний QR', sticker: StickerQr, href: '/profile/qr' },
  { ...HAUL, href: '/user/haul' },
  { ...RATES, href: '/user/rates' },
  { ...POINTS, href: '/user/points' },
  { ...SHOP, href: '/user/shop' },
  DEVICES,
  NEWS,
  COURSES,
];

export const ORG_SERVICES: readonly ServiceTile[] = [
  { ...HAND_IN, id: 'create', href: '/org/create' },
  { ...HAUL, href: '/org/haul' },
  { ...RATES, href: '/org/rates' },
  { ...POINTS, href: '/org/points' },
  { ...HISTORY, href: '/org/history' },
  { ...SHOP, href: '/org/shop' },
  DEVICES,
  NEWS,
  COURSES,
];

export const CTR_SERVICES: readonly ServiceTile[] = [
  { id: 'route', label: 'Маршрут', sticker: StickerRoute, href: '/ctr/route' },
  { id: 'buylist', label: 'Дахиврын ханш', sticker: StickerTag, href: '/ctr/buylist' },
  // The tag already marks the buy list.
  { ...RATES, sticker: StickerNearby, href: '/ctr/rates' },
  { ...POINTS, href: '/ctr/points' },
  { ...HISTORY, href: '/ctr/history' },
  { id: 'performance', label: 'Гүйцэтгэл', sticker: StickerReport, href: '/ctr/performance' },
  { id: 'vehicles', label: 'Машин', sticker: StickerTruck, href: '/profile/vehicles' },
  { ...SHOP, href: '/ctr/shop' },
  DEVICES,
  NEWS,
  COURSES,
];

export const CHILD_SERVICES: readonly ServiceTile[] = [
  { id: 'prepare', label: 'Авчирсан зүйлээ бичих', sticker: StickerQr, href: '/child/prepare' },
  { id: 'items', label: 'Юу тушаах вэ', sticker: StickerCash, href: '/child/items' },
  { ...RATES, href: '/child/rates' },
  DEVICES,
  { ...SHOP, href: '/child/shop' },
  COURSES,
  NEWS,
  { id: 'help', label: 'Заавар, тусламж', sticker: StickerBooks, href: '/help' },
];

/** "1,200 оноо": the subtitle of the points tile. */
export function pointsSubtitle(t: Translate, balance: number): string {
  return `${groupDigits(balance)} ${t('оноо', balance)}`;
}
