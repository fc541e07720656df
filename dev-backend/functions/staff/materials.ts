/*
 * Lets staff manage materials and their prices. A price is never overwritten: the open rate card
 * is closed and a new one added, which leaves the earlier prices on record. Each call ends in
 * `changed`, which passes the material on to the school items and names it for the staff log.
 */
import type * as calls from '@/admin/content/materials/calls';

import { now } from '../../engine/clock';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { materials, rateCards } from '../materials';
import { followMaterial } from '../school/material-items';
import { staffFunction, type Staff } from './staff-function';

const requireMaterial = (id: string) => materials.require(id, 'Материал олдсонгүй.');

/**
 * Call it after the write, so that `followMaterial` finds the new state.
 */
function changed(materialId: string, staff: Staff) {
  followMaterial(materialId);
  staff.describe({ targetType: 'material', targetId: materialId });
}

export const materialFunctions: Handlers<typeof calls> = {
  adminSetMaterialRate: staffFunction(({ materialId, newPricePerUnitMnt: price }, staff) => {
    requireMaterial(materialId);
    if (!Number.isInteger(price) || price <= 0) {
      refuse('invalid-argument', 'Ханш эерэг бүхэл тоо байх ёстой.');
    }
    // One moment closes the old card and opens the new, leaving no gap or overlap between them.
    const at = now();
    // An open card is one whose `effectiveTo` is null. This must run before the new card is added,
    // or that one would be closed as well.
    for (const { id } of rateCards.where({ materialId, effectiveTo: null })) {
      rateCards.update(id, { effectiveTo: at });
    }
    rateCards.add({
      materialId,
      pricePerUnitMnt: price,
      effectiveFrom: at,
      effectiveTo: null,
      setByUid: staff.admin.uid,
    });
    changed(materialId, staff);
  }, 'rate.set'),

  adminCreateMaterial: staffFunction((details, staff) => {
    if (!details.name) refuse('invalid-argument', 'Материалын нэр шаардлагатай.');
    changed(materials.add({ ...details, active: true, sizeVariants: [] }).id, staff);
  }, 'material.create'),

  adminUpdateMaterial: staffFunction(({ matId, ...fields }, staff) => {
    requireMaterial(matId);
    // An empty icon clears the stored one, while leaving the icon out keeps it.
    materials.update(matId, fields.icon === '' ? { ...fields, icon: undefined } : fields);
    changed(matId, staff);
  }, 'material.update'),

  adminDeleteMaterial: staffFunction(({ matId }, staff) => {
    requireMaterial(matId);
    // The record stays, so rate cards that point at the material still find it.
    materials.update(matId, { active: false });
    changed(matId, staff);
  }, 'material.delete'),
};
