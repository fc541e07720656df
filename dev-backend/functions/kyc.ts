import { isValidPhone, normalizePhone } from '@/core/format/phone';
import type * as calls from '@/domain/membership/kyc-calls';
import type { KycDoc } from '@/domain/membership/records';

import { collection, type Stored } from '../engine/collection';
import type { Caller, Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { notify, updateProfile, updateUser, users } from '../engine/users';
import { publishCenter } from './centers';

export const kycDocs = collection<Stored<KycDoc, 'docId'>>('kycDocs');

export const kycFunctions: Handlers<typeof calls> = {
  submitKyc({ phone, registrationNumber, profession, professionOther }, caller) {
    const { uid, status } = caller.require('org', 'center');
    if (status !== 'pending') refuse('failed-precondition', 'Таны бүртгэл баталгаажсан байна.');
    if (!isValidPhone(phone)) refuse('invalid-argument', 'Утасны дугаар яг 8 оронтой байх ёстой.');

    updateProfile(uid, { registrationNumber, profession, professionOther });
    updateUser(uid, {
      phone: normalizePhone(phone),
      kycStatus: 'submitted',
      kycRejectionReason: undefined,
    });
  },
};

/** Gives a waiting account, and each of its documents not yet reviewed, the decision of staff. */
function decide(userUid: string, decision: 'approved' | 'rejected', caller: Caller) {
  caller.require('admin');
  if (users.require(userUid, 'Бүртгэл олдсонгүй.').kycStatus !== 'submitted') {
    refuse('failed-precondition', 'Энэ бүртгэл баримтаа илгээгээгүй байна.');
  }
  for (const { id } of kycDocs.where({ userUid, status: 'pending' })) {
    kycDocs.update(id, { status: decision });
  }
  return updateUser(userUid, { kycStatus: decision });
}

/** The staff side of the verification. A rejected account stays pending, so that it can send again. */
export const kycReviewFunctions = {
  adminApproveKyc({ userUid }: { userUid: string }, caller: Caller) {
    const { type } = decide(userUid, 'approved', caller);
    updateUser(userUid, { status: 'active' });
    if (type === 'center') publishCenter(userUid);
    notify(userUid, 'kyc_approved');
  },

  adminRejectKyc({ userUid, reason }: { userUid: string; reason: string }, caller: Caller) {
    decide(userUid, 'rejected', caller);
    updateUser(userUid, { kycRejectionReason: reason });
    notify(userUid, 'kyc_rejected', { reason });
  },
};
