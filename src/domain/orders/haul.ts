import { formatUnit } from '@/core/format/units';

import type { PickupOrder } from './records';

/** The Mongolian text itself is what is sent and stored; screens translate it. */
export const WASTE_CATEGORIES = [
  'Ахуйн хог',
  'Барилгын хог',
  'Цахим хог хаягдал',
  'Том хэмжээтэй хог',
  'Бусад',
] as const;
export type WasteCategory = (typeof WASTE_CATEGORIES)[number];

export const WASTE_UNITS = ['kg', 'piece', 'm3', 'tn'] as const;
export type WasteUnit = (typeof WASTE_UNITS)[number];

export const isHaul = (order: Pick<PickupOrder, 'orderKind'>): boolean =>
  order.orderKind === 'haul';

/** The haul's category, for the screen to translate. */
export const wasteCategoryOf = (order: Pick<PickupOrder, 'wasteCategory'>): string =>
  order.wasteCategory || 'Хог хаягдал';

/** "300 кг" in the active language, with a dash for a missing amount. */
export function formatWasteAmount(
  order: Pick<PickupOrder, 'wasteAmountValue' | 'wasteAmountUnit'>,
): string {
  return `${order.wasteAmountValue ?? '—'} ${formatUnit(order.wasteAmountUnit ?? 'kg')}`;
}
