/*
 * Builds the sections of the filter sheet as plain data from the current filter, the orders and
 * the material catalogue. Each option carries the filter it would lead to and the number of orders
 * that filter would keep, so the view needs no filtering logic of its own.
 */
import type { Material } from '@/domain/materials/records';
import { orderDistrict } from '@/domain/orders/area';
import type { PickupOrder } from '@/domain/orders/records';
import { ORG_TYPE_FULL, PRODUCER_TYPE_LABEL } from '@/domain/orders/requester';
import { UB_DISTRICTS } from '@/domain/platform/geography';

import { matchesFilter, type OrderFilter } from './order-filter';

interface FilterOption {
  id: string;
  label: string;
  selected: boolean;
  /** The filter once this option is chosen. */
  result: OrderFilter;
  /** How many orders that filter keeps. */
  count: number;
}

interface FilterSection {
  title: string;
  options: FilterOption[];
}

/**
 * Ties the ids to the field's own type, so a list of kinds cannot hold a requester's id.
 */
type Choice<Field extends keyof OrderFilter> = readonly [id: OrderFilter[Field], label: string];

const KINDS: Choice<'kind'>[] = [
  ['all', 'Бүгд'],
  ['sell', 'Дахивар'],
  ['haul', 'Хог ачуулах'],
];

const REQUESTERS: Choice<'who'>[] = [
  ['all', 'Бүгд'],
  ['regular', PRODUCER_TYPE_LABEL.regular],
  ['soh', ORG_TYPE_FULL.soh],
  ['aan', ORG_TYPE_FULL.aan],
  ['org', 'Бусад байгууллага'],
];

/**
 * Walks the district table and not the orders, which gives a fixed order and lists each district
 * once.
 */
function districtsOf(orders: readonly PickupOrder[]): Choice<'district'>[] {
  const found = new Set(orders.map(orderDistrict));
  return UB_DISTRICTS.filter(({ key }) => found.has(key)).map(({ key, name }) => [key, name]);
}

function materialsOf(
  orders: readonly PickupOrder[],
  catalogue: readonly Material[],
): Choice<'material'>[] {
  // A material id that the catalogue lacks is not offered, and an order without materials adds
  // nothing.
  const found = new Set(orders.flatMap((order) => order.materials.map((row) => row.materialId)));
  return catalogue.filter(({ matId }) => found.has(matId)).map(({ matId, name }) => [matId, name]);
}

/** The filter sheet's content, untranslated. Only districts and materials that occur are offered. */
export function filterSections(
  filter: OrderFilter,
  orders: readonly PickupOrder[],
  catalogue: readonly Material[],
): FilterSection[] {
  function section<Field extends keyof OrderFilter>(
    title: string,
    field: Field,
    choices: readonly Choice<Field>[],
  ): FilterSection {
    const options = choices.map(([id, label]) => {
      // Only this section's field is replaced. With "soh" chosen, the kinds are counted among
      // "soh" orders alone, while the requesters are counted as if "soh" were not chosen.
      const result = { ...filter, [field]: id };
      const count = orders.filter((order) => matchesFilter(order, result)).length;
      return { id, label, selected: filter[field] === id, result, count };
    });
    return { title, options };
  }

  // A section left with nothing but "all" offers no choice and is dropped; this can only happen to
  // districts and materials.
  return [
    section('Захиалгын төрөл', 'kind', KINDS),
    section('Захиалагч', 'who', REQUESTERS),
    section('Дүүрэг', 'district', [['all', 'Бүх дүүрэг'], ...districtsOf(orders)]),
    section('Материал', 'material', [['all', 'Бүх материал'], ...materialsOf(orders, catalogue)]),
  ].filter(({ options }) => options.length > 1);
}
