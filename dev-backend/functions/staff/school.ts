/*
 * Manages the school programme: the items that children can bring, the collectors' accounts and
 * the passwords of both groups. Items come from two sources: those tied to a material are kept in
 * step by `followMaterial`, and special ones are edited here by hand. `requireSpecial` keeps the
 * two apart, so hand edits and deletions reach special items only.
 */
import type * as calls from '@/admin/school/calls';
import { isSpecial, itemProblem } from '@/admin/school/items/item-rules';
import { MATERIAL_ITEM_PREFIX } from '@/domain/school/items';

import type { Handlers } from '../../engine/handlers';
import { changePassword } from '../../engine/identities';
import { newId } from '../../engine/ids';
import { refuse } from '../../engine/refusal';
import { users } from '../../engine/users';
import { requireSoundPassword } from '../credentials';
import { followMaterial } from '../school/material-items';
import { childItems } from '../school/store';
import { createAccount } from '../sign-up';
import { staffFunction } from './staff-function';

const LISTED = { active: true, included: true };

/**
 * The position in this list becomes the item's `order`. Equal minimum and maximum prices, as in
 * the last entry, make a fixed price.
 */
const STARTER_ITEMS = [
  { name: 'Эвдэрсэн утас', unit: 'pcs', priceMinMnt: 2000, priceMaxMnt: 50_000 },
  { name: 'Хуучин ном', unit: 'pcs', priceMinMnt: 100, priceMaxMnt: 500 },
  { name: 'Батарей', unit: 'kg', priceMinMnt: 1000, priceMaxMnt: 1000 },
];

/**
 * Returns the id of an existing special item, ready to pass to an update. Items that follow a
 * material's price are refused.
 */
function requireSpecial(itemId: string) {
  if (!isSpecial({ itemId })) refuse('failed-precondition', 'Энэ зүйл ханшаас ирдэг.');
  return childItems.require(itemId, 'Зүйл олдсонгүй.').id;
}

export function setIncluded(materialId: string, included: boolean): void {
  // The first sync creates the item if it is missing; the second applies `included` to it.
  followMaterial(materialId);
  // A material without a price still has no item after the first sync, so it is refused here.
  const { id } = childItems.require(MATERIAL_ITEM_PREFIX + materialId, 'Ханш тогтоогоогүй');
  childItems.update(id, { included });
  followMaterial(materialId);
}

export const programmeFunctions: Handlers<typeof calls> = {
  adminSetChildItemFromMaterial: staffFunction(({ materialId, include }) =>
    setIncluded(materialId, include),
  ),

  /** Saving an inactive item makes it active again; nothing else does. */
  adminUpsertChildItem: staffFunction(({ itemId, note, ...item }) => {
    const problem = itemProblem(item);
    if (problem) refuse('invalid-argument', problem);
    // A given id must belong to an existing special item; without one a new id is made, so callers
    // cannot choose ids for new items. `LISTED` comes after `item` and therefore wins.
    childItems.upsert(itemId ? requireSpecial(itemId) : newId(), { ...item, ...LISTED, note });
  }),

  adminDeleteChildItem: staffFunction(({ itemId }) => {
    // The record stays and is only switched off, which is why a later save can bring it back.
    childItems.update(requireSpecial(itemId), { active: false });
  }),

  adminSeedChildItems: staffFunction(() => {
    // Deleted items still count here, so a list whose items were all deleted cannot be seeded
    // again.
    if (childItems.all().length > 0) refuse('failed-precondition', 'Жагсаалт хоосон биш байна.');
    STARTER_ITEMS.forEach((item, order) => childItems.add({ ...item, ...LISTED, order }));
    return { created: STARTER_ITEMS.length };
  }),

  adminCreateCollector: staffFunction(({ displayName, ...login }) => {
    if (!/^\S+@\S+\.\S+$/.test(login.email)) refuse('invalid-argument', 'И-мэйл хаяг буруу байна.');
    createAccount(login, { type: 'collector', status: 'active', displayName, profile: {} });
  }),

  adminSetUserPassword: staffFunction(({ uid, newPassword }) => {
    const { type } = users.require(uid, 'Хэрэглэгч олдсонгүй.');
    // Other account types, staff included, are refused before the new password is looked at.
    if (type !== 'child' && type !== 'collector') {
      refuse('failed-precondition', 'Зөвхөн сурагч, бүртгэгчийн нууц үгийг солино.');
    }
    requireSoundPassword(newPassword);
    changePassword(uid, newPassword);
  }),
};
