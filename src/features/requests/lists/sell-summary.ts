import { sumBy } from '@/core/format/numbers';
import { formatUnit } from '@/core/format/units';
import type { OrderMaterial } from '@/domain/orders/records';

/** "Хуванцар 8кг · Шил 15кг"; empty without rows. */
export function sellTitle(
  materials: readonly OrderMaterial[],
  matName: (materialId: string) => string,
): string {
  return materials
    .map((row) => `${matName(row.materialId)} ${row.estimatedQty}${formatUnit(row.unit || 'kg')}`)
    .join(' · ');
}

/** What the rows were worth at the rates of the moment the request was sent. */
export const askingValueMnt = (materials: readonly OrderMaterial[]): number =>
  sumBy(materials, (row) => (row.askingPriceMnt ?? 0) * row.estimatedQty);
