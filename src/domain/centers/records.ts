import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { pointOf, type LatLng } from '@/core/geo';
import { addressSchema, weekHoursSchema } from '@/core/identity/account';

const centerFields = {
  /** The uid of the buying point's account. */
  centerId: field.text(),
  centerName: field.text(),
  address: field.maybe(addressSchema),
  geohash: field.maybeText(),
  district: field.maybeText(),
  aimag: field.maybeText(),
  soum: field.maybeText(),
  acceptedMaterials: field.list(v.string()),
  acceptsWalkIns: field.flag(),
  phone: field.maybeText(),
  /** Free text; stands in for `weekHours` where no day is stated. */
  openHours: field.maybeText(),
  weekHours: field.maybe(weekHoursSchema),
  hoursNote: field.maybeText(),
  ratingAvg: field.number(),
  ratingCount: field.number(),
};

/** `centers/{uid}`: what the server publishes of a buying point's profile and ratings. */
export const centerRecord = record('centerId', centerFields);
export type Center = RecordOf<typeof centerRecord>;

/** A nearby row as the offline cache holds it. */
export const cachedCenterRecord = record('centerId', {
  ...centerFields,
  distanceKm: field.number(),
});

/** A buying point that can be put on a map. */
export type LocatedCenter = Center & { address: LatLng };

export type NearbyCenter = LocatedCenter & { distanceKm: number };

export function isLocated<C extends Center>(center: C): center is C & LocatedCenter {
  return pointOf(center.address) !== null;
}
