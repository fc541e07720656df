import type { Translate } from '@/core/language/translate';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';

/** What is to be collected: a haul's category, else the materials, by name or, without `matName`, by count. */
export function orderSubject(
  order: PickupOrder,
  t: Translate,
  matName?: (materialId: string) => string,
): string {
  if (isHaul(order)) return t(order.wasteCategory || 'Хог ачуулах');
  const { materials } = order;
  return matName
    ? materials.map(({ materialId }) => matName(materialId)).join(', ')
    : `${materials.length} ${t('төрөл', materials.length)}`;
}
