/*
 * Takes the registration details of an organisation or center whose account is still pending, and
 * marks them as submitted. The status and the phone number are checked before either the profile
 * or the user is written.
 */
import { isValidPhone, normalizePhone } from '@/core/format/phone';
import type * as calls from '@/domain/membership/kyc-calls';
import type { KycDoc } from '@/domain/membership/records';

import { collection, type Stored } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { refuse } from '../engine/refusal';
import { updateProfile, updateUser } from '../engine/users';

export const kycDocs = collection<Stored<KycDoc, 'docId'>>('kycDocs');

export const kycFunctions: Handlers<typeof calls> = {
  submitKyc({ phone, registrationNumber, profession, professionOther }, caller) {
    const { uid, status } = caller.require('org', 'center');
    if (status !== 'pending') refuse('failed-precondition', 'Таны бүртгэл баталгаажсан байна.');
    if (!isValidPhone(phone)) refuse('invalid-argument', 'Утасны дугаар яг 8 оронтой байх ёстой.');

    updateProfile(uid, { registrationNumber, profession, professionOther });
    // The account's own status stays as it is, so details can be sent again while it is pending. A
    // new submission also clears the reason for an earlier rejection.
    updateUser(uid, {
      phone: normalizePhone(phone),
      kycStatus: 'submitted',
      kycRejectionReason: undefined,
    });
  },
};
