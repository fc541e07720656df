import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { pointOf } from '@/core/geo';

export const ACCOUNT_TYPES = [
  'regular',
  'org',
  'center',
  'child',
  'collector',
  'member',
  'admin',
] as const;
export type AccountType = (typeof ACCOUNT_TYPES)[number];

export const ACCOUNT_STATUSES = ['pending', 'active', 'suspended'] as const;
export type AccountStatus = (typeof ACCOUNT_STATUSES)[number];

const KYC_STATUSES = ['submitted', 'approved', 'rejected'] as const;
export type KycStatus = (typeof KYC_STATUSES)[number];

export const addressSchema = v.pipe(
  v.object({
    formatted: field.maybeText(),
    lat: field.maybeNumber(),
    lng: field.maybeNumber(),
    location: field.maybeGeoPoint(),
    aimag: field.maybeText(),
    district: field.maybeText(),
    khoroo: field.maybeNumber(),
    soum: field.maybeText(),
    detail: field.maybeText(),
  }),
  // Some stored addresses carry their point only as `location`.
  v.transform(({ location, ...address }) =>
    pointOf(address) || !location
      ? address
      : { ...address, lat: location.latitude, lng: location.longitude },
  ),
);
export type Address = v.InferOutput<typeof addressSchema>;

/** Null is a closed day; an absent day is unknown. */
const dayHours = field.maybe(v.nullable(v.object({ from: v.string(), to: v.string() })));

export const weekHoursSchema = v.object({
  mon: dayHours,
  tue: dayHours,
  wed: dayHours,
  thu: dayHours,
  fri: dayHours,
  sat: dayHours,
  sun: dayHours,
});
export type WeekHours = v.InferOutput<typeof weekHoursSchema>;

export const buyListEntrySchema = v.object({
  materialId: v.string(),
  /** Absent is no price, which is not the same as a price of 0. */
  pricePerUnitMnt: field.maybeNumber(),
  variants: field.maybeList(v.object({ label: v.string(), pricePerUnitMnt: field.maybeNumber() })),
});
export type BuyListEntry = v.InferOutput<typeof buyListEntrySchema>;

/** `users/{uid}`. The server writes all of it but `lastActiveAt`. */
export const userProfileRecord = record('uid', {
  uid: field.text(),
  type: field.maybeOneOf(ACCOUNT_TYPES),
  status: field.maybeOneOf(ACCOUNT_STATUSES),
  displayName: field.maybeText(),
  email: field.maybeText(),
  phone: field.maybeText(),
  photoURL: field.maybeText(),
  avatarUpdatedAt: field.maybeDate(),
  username: field.maybeText(),
  childCode: field.maybeText(),
  kycStatus: field.maybeOneOf(KYC_STATUSES),
  kycRejectionReason: field.maybeText(),
  /** Set by staff. A "suspended" account without it has only let its membership lapse. */
  suspendedAt: field.maybeDate(),
  suspendReason: field.maybeText(),
  currentSubscriptionId: field.maybeText(),
  currentContractId: field.maybeText(),
  contractSignedVersion: field.maybeNumber(),
  contractSignedAt: field.maybeDate(),
  pushEnabled: field.flag(true),
  createdAt: field.maybeDate(),
  updatedAt: field.maybeDate(),
  lastActiveAt: field.maybeDate(),
  address: field.maybeText(),
  profile: field.map({
    orgName: field.maybeText(),
    orgType: field.maybeText(),
    centerName: field.maybeText(),
    registrationNumber: field.maybeText(),
    profession: field.maybeText(),
    professionOther: field.maybeText(),
    address: field.maybe(addressSchema),
    personalAddress: field.maybe(addressSchema),
    addressId: field.maybeText(),
    addressChangedAt: field.maybeDate(),
    acceptedMaterials: field.maybeList(v.string()),
    acceptsWalkIns: field.maybeFlag(),
    openHours: field.maybeText(),
    weekHours: field.maybe(weekHoursSchema),
    hoursNote: field.maybeText(),
    buyList: field.maybeList(buyListEntrySchema),
    language: field.maybeOneOf(['mn', 'en']),
    tosAcceptedVersion: field.maybeNumber(),
    school: field.maybeText(),
    className: field.maybeText(),
    age: field.maybeNumber(),
  }),
});
export type UserProfile = RecordOf<typeof userProfileRecord>;
