import { shortId } from '@/core/format/short-id';
import type { Translate } from '@/core/language/translate';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { producerLabel } from '@/domain/orders/requester';
import { formatWindow } from '@/domain/orders/windows';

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

/** "Захиалга #abcde" */
export const orderName = ({ orderId }: PickupOrder, t: Translate): string =>
  `${t('Захиалга')} ${shortId(orderId)}`;

/** The requester's label, else the order's short id. */
export const orderTitle = (order: PickupOrder): string =>
  producerLabel(order) ?? shortId(order.orderId);

/** The first time at which the requester would like the pickup. */
export function firstWindowText(order: PickupOrder, t: Translate): string {
  const [first] = order.preferredWindows;
  return first ? formatWindow(first) : t('цаг тохироогүй');
}
