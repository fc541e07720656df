import type { BuyListEntry } from '@/core/identity/account';
import type * as calls from '@/domain/centers/calls';

import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { updateProfile } from '../engine/users';
import { publishCenter } from './centers';
import { materials } from './materials';

const isPrice = (price = NaN) => Number.isSafeInteger(price) && price >= 0;

function checkEntry({ materialId, pricePerUnitMnt, variants = [] }: BuyListEntry) {
  const { sizeVariants } = materials.require(materialId, 'Материал олдсонгүй.');
  if (![pricePerUnitMnt, ...variants.map((size) => size.pricePerUnitMnt)].every(isPrice))
    refuse('invalid-argument', 'Үнэ буруу байна.');
  if (!variants.every(({ label }) => sizeVariants.some((size) => size.label === label)))
    refuse('invalid-argument', 'Материалын хэмжээ олдсонгүй.');
}

export const buyListFunctions: Handlers<typeof calls> = {
  setCenterBuyList({ buyList }, caller) {
    const { uid } = caller.require('center');
    buyList.forEach(checkEntry);
    const acceptedMaterials = buyList.map((entry) => entry.materialId);
    if (new Set(acceptedMaterials).size < buyList.length)
      refuse('invalid-argument', 'Материал давхардсан байна.');

    updateProfile(uid, { buyList, acceptedMaterials });
    publishCenter(uid);
  },
};
