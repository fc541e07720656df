import { activeByName, type Material, type RateBook } from '@/domain/materials/records';
import { MATERIAL_ITEM_PREFIX } from '@/domain/school/items';
import type { ChildItem } from '@/domain/school/records';

/** The form of a special item. */
export interface ItemDraft {
  name: string;
  unit: string;
  priceMinMnt: string;
  priceMaxMnt: string;
  order: string;
  note: string;
}

export const BLANK_ITEM: ItemDraft = {
  name: '',
  unit: 'pcs',
  priceMinMnt: '',
  priceMaxMnt: '',
  order: '',
  note: '',
};

export function draftOf({ name, unit, note = '', ...item }: ChildItem): ItemDraft {
  return {
    name,
    unit,
    note,
    priceMinMnt: String(item.priceMinMnt),
    priceMaxMnt: String(item.priceMaxMnt),
    order: String(item.order),
  };
}

/** What is saved of a draft. Without a maximum, the price is fixed. */
export function itemOf({ unit, ...typed }: ItemDraft) {
  const priceMinMnt = Number(typed.priceMinMnt);
  return {
    name: typed.name.trim(),
    unit,
    priceMinMnt,
    priceMaxMnt: Number(typed.priceMaxMnt) || priceMinMnt,
    order: Number(typed.order),
    note: typed.note.trim() || undefined,
  };
}

/** Why the item cannot be saved, or null. */
export function itemProblem(item: Pick<ChildItem, 'name' | 'priceMinMnt' | 'priceMaxMnt'>) {
  if (!item.name) return 'Нэр оруулна уу.';
  return item.priceMinMnt > 0 && item.priceMaxMnt >= item.priceMinMnt
    ? null
    : 'Үнийн хүрээ буруу байна.';
}

/** A special item has a hand-set price; every other follows a material's rate. */
export const isSpecial = ({ itemId }: { itemId: string }) =>
  !itemId.startsWith(MATERIAL_ITEM_PREFIX);

export type MaterialOffer = ReturnType<typeof materialOffers>[number];

const isWeighedOrCounted = ({ unit }: Material) => unit === 'kg' || unit === 'piece';

/** The materials that pupils could bring, each with its rate and its place in their list. */
export function materialOffers({ materials, rates }: RateBook, items: readonly ChildItem[]) {
  return activeByName(materials.filter(isWeighedOrCounted)).map((material) => {
    const item = items.find(({ itemId }) => itemId === MATERIAL_ITEM_PREFIX + material.matId);
    return {
      material,
      rate: rates[material.matId],
      included: item?.included ?? false,
      open: item?.active ?? false,
    };
  });
}
