import { TOKENS } from '@/design-system/theme';

/** A picture that belongs to no record, and is stored as a setting. */
export interface Slot {
  key: 'bannerImageUrl' | 'aboutImageUrl';
  title: string;
  where: string;
  emptyHint: string;
  advice: string;
  folder: string;
  /** The colour behind the preview. */
  ground: string;
}

export const BANNER_SLOT: Slot = {
  key: 'bannerImageUrl',
  title: 'Нүүрний баннер',
  where: 'Гурван ролийн нүүр ба нэвтрэхийн өмнөх эхний дэлгэц',
  emptyHint: 'Тавиагүй тул апп өөрийн өгөгдмөл зургийг харуулна.',
  advice: 'Дөрвөлжин, дэвсгэргүй (PNG) зураг тохиромжтой. 400×400 орчим хангалттай.',
  folder: 'banner',
  ground: TOKENS.bannerFrom,
};

export const ABOUT_SLOT: Slot = {
  key: 'aboutImageUrl',
  title: 'Бидний тухай — хамт олны зураг',
  where: 'Бидний тухай дэлгэцийн дээд хэсэг',
  emptyHint: 'Тавиагүй тул энэ хэсэг дэлгэц дээр огт гарахгүй.',
  advice:
    'Хөндлөн (16:10 орчим) зураг тохиромжтой. Хамт олон, үйл ажиллагааны бодит зураг байвал хамгийн сайн.',
  folder: 'about',
  ground: TOKENS.chipBg,
};
