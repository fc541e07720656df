import { pointOf } from '@/core/geo';
import type * as calls from '@/domain/addresses/calls';
import { ADDRESS_OWNERS } from '@/domain/addresses/owners';
import { addressArgument, type AddressArgument } from '@/domain/addresses/picked-address';

import { ago, now } from '../engine/clock';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { updateProfile } from '../engine/users';
import { publishCenter } from './centers';

const WORK_ADDRESS_HOLD = { days: 7 };

function checked(address: AddressArgument): AddressArgument {
  if (!address.formatted?.trim() || !pointOf(address)) {
    refuse('invalid-argument', 'Хаяг болон байршлаа оруулна уу.');
  }
  return addressArgument(address);
}

export const addressFunctions: Handlers<typeof calls> = {
  setMainAddress(address, caller) {
    const { uid, type, status, profile } = caller.require(...ADDRESS_OWNERS.work);
    // While it is still signing up, an organisation may correct its address as often as it likes.
    const isLimited = type === 'org' && status !== 'pending';
    if (
      isLimited &&
      profile.addressChangedAt &&
      profile.addressChangedAt > ago(WORK_ADDRESS_HOLD)
    ) {
      refuse('failed-precondition', 'Ажлын хаягийг 7 хоногт нэг удаа солих боломжтой.');
    }

    updateProfile(uid, { address: checked(address), addressChangedAt: now() });
    publishCenter(uid);
  },

  setPersonalAddress(address, caller) {
    const { uid } = caller.require(...ADDRESS_OWNERS.personal);
    updateProfile(uid, { personalAddress: checked(address) });
  },
};
