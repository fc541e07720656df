import { matchesText } from '@/core/format/search';
import { orderDistrict } from '@/domain/orders/area';
import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import type { DistrictKey } from '@/domain/platform/geography';

/** Four independent choices that narrow a list of orders. */
export interface OrderFilter {
  /** "sell" is every order that is not a haul. */
  kind: 'all' | 'sell' | 'haul';
  /** "org" is every organisation, those of the two named kinds included. */
  who: 'all' | 'regular' | 'soh' | 'aan' | 'org';
  district: 'all' | DistrictKey;
  /** "all" or a material id. */
  material: string;
}

export const NO_FILTER: OrderFilter = { kind: 'all', who: 'all', district: 'all', material: 'all' };

export const activeFilterCount = (filter: OrderFilter): number =>
  Object.values(filter).filter((choice) => choice !== 'all').length;

const isFrom = (order: PickupOrder, who: OrderFilter['who']) =>
  who === (who === 'soh' || who === 'aan' ? order.requesterOrgType : order.requesterType);

export function matchesFilter(
  order: PickupOrder,
  { kind, who, district, material }: OrderFilter,
): boolean {
  return (
    (kind === 'all' || isHaul(order) === (kind === 'haul')) &&
    (who === 'all' || isFrom(order, who)) &&
    (district === 'all' || orderDistrict(order) === district) &&
    (material === 'all' || order.materials.some((row) => row.materialId === material))
  );
}

/** Looks for the query in the requester, id, address, waste category and material names. */
export function matchesSearch(
  order: PickupOrder,
  query: string,
  matName: (materialId: string) => string,
): boolean {
  if (!query) return true;
  const parts = [
    order.requesterName,
    order.requesterPhone,
    order.orderId,
    order.addressFormatted,
    order.wasteCategory,
    ...order.materials.map((row) => matName(row.materialId)),
  ];
  return matchesText(query, parts.join(' '));
}
