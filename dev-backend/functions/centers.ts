import { geohashForLocation } from 'geofire-common';

import { pointOf } from '@/core/geo';
import type { Center } from '@/domain/centers/records';

import { collection, type Stored } from '../engine/collection';
import { nameOf, users } from '../engine/users';

export const centers = collection<Stored<Center, 'centerId'>>('centers');

/**
 * Brings a buying point's public record in step with its account; call it after every change of the
 * profile, the buy list or the status. Only an active one with a place on the map is listed.
 */
export function publishCenter(uid: string): void {
  const account = users.require(uid);
  const { profile } = account;
  const point = pointOf(profile.address);
  if (account.type !== 'center' || account.status !== 'active' || !point) {
    if (centers.get(uid)) centers.delete(uid);
    return;
  }

  const { ratingAvg = 0, ratingCount = 0 } = centers.get(uid) ?? {};
  centers.set(uid, {
    centerName: nameOf(account),
    address: { formatted: profile.address?.formatted, ...point },
    geohash: geohashForLocation([point.lat, point.lng]),
    district: profile.address?.district,
    aimag: profile.address?.aimag,
    soum: profile.address?.soum,
    acceptedMaterials: profile.acceptedMaterials ?? [],
    acceptsWalkIns: profile.acceptsWalkIns ?? false,
    phone: account.phone,
    openHours: profile.openHours,
    weekHours: profile.weekHours,
    hoursNote: profile.hoursNote,
    ratingAvg,
    ratingCount,
  });
}
