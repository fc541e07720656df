import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { addressSchema } from '@/core/identity/account';

/** An account as staff read it. A type or status that this version does not know is kept, to be shown. */
export const accountFields = {
  displayName: field.maybeText(),
  email: field.maybeText(),
  phone: field.maybeText(),
  type: field.text(),
  status: field.text(),
  kycStatus: field.maybeText(),
  kycRejectionCount: field.number(),
  kycRejectionReason: field.maybeText(),
  disputeStrikeCount: field.number(),
  currentSubscriptionId: field.maybeText(),
  createdAt: field.maybeDate(),
  updatedAt: field.maybeDate(),
  lastActiveAt: field.maybeDate(),
  profile: field.map({
    orgName: field.maybeText(),
    orgType: field.maybeText(),
    centerName: field.maybeText(),
    registrationNumber: field.maybeText(),
    address: field.maybe(addressSchema),
    personalAddress: field.maybe(addressSchema),
    acceptedMaterials: field.list(v.string()),
    acceptsWalkIns: field.flag(),
    openHours: field.maybeText(),
  }),
};

/** `users/{uid}` */
export const accountRecord = record('uid', { uid: field.text(), ...accountFields });
export type Account = RecordOf<typeof accountRecord>;

export const accountName = ({ displayName, email, uid }: Account) => displayName || email || uid;

/** The first two characters, for an avatar. */
export const firstLetters = (text: string | undefined) =>
  Array.from(text || '?')
    .slice(0, 2)
    .join('');
