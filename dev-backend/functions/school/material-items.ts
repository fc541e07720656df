import { MATERIAL_ITEM_PREFIX } from '@/domain/school/items';

import { materials, rateCards } from '../materials';
import { childItems } from './store';

const ITEM_UNITS: Partial<Record<string, string>> = { kg: 'kg', piece: 'pcs' };

/**
 * Brings the pupils' item of a material in step with it and its rate. Every active, priced material
 * that is weighed or counted is open to pupils; one that staff took off their list stays off.
 */
export function followMaterial(materialId: string): void {
  const itemId = MATERIAL_ITEM_PREFIX + materialId;
  const { name, icon, active, unit: materialUnit } = materials.require(materialId);
  const price = rateCards.find({ materialId, effectiveTo: null })?.pricePerUnitMnt;
  const unit = ITEM_UNITS[materialUnit];
  const item = childItems.get(itemId);

  if (active === false || !unit || price === undefined) {
    if (item) childItems.update(itemId, { active: false });
    return;
  }
  childItems.upsert(itemId, {
    name,
    icon,
    unit,
    materialId,
    priceMinMnt: price,
    priceMaxMnt: price,
    // The members' screens go by `active` alone.
    active: item?.included ?? true,
    included: item?.included ?? true,
    order: item?.order ?? childItems.all().length,
  });
}
