import { fmtMntAfter } from '@/core/format/numbers';
import type { Translate } from '@/core/language/translate';

import type { CourseCategory } from './records';

export const CATEGORY_LABELS: Record<CourseCategory, string> = {
  training: 'Сургалт',
  event: 'Эвэнт',
  job: 'Нээлттэй ажил',
  consultant: 'Зөвлөх',
};

export function categoryLabel(category: CourseCategory | undefined, t: Translate): string {
  return category ? t(CATEGORY_LABELS[category]) : '';
}

export function priceText(priceMnt: number, t: Translate): string {
  return priceMnt > 0 ? fmtMntAfter(priceMnt) : t('Үнэгүй');
}
