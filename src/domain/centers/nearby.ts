import { distanceKm, type LatLng } from '@/core/geo';

import { isLocated, type Center, type NearbyCenter } from './records';

export const NEARBY_CENTER_RADIUS_KM = 15;

/** Each point within the radius once, nearest first. Geohash ranges overlap and overshoot. */
export function nearestCenters(found: Center[], origin: LatLng, radiusKm: number): NearbyCenter[] {
  const byId = new Map(found.map((center) => [center.centerId, center]));
  return [...byId.values()]
    .filter(isLocated)
    .map((center) => ({ ...center, distanceKm: distanceKm(center.address, origin) }))
    .filter((center) => center.distanceKm <= radiusKm)
    .sort((a, b) => a.distanceKm - b.distanceKm);
}

/** The points that buy at least one of the materials; all of them when none is asked for. */
export function acceptingAny(
  centers: readonly NearbyCenter[],
  materialIds: readonly string[] = [],
) {
  if (materialIds.length === 0) return centers;
  return centers.filter((center) =>
    center.acceptedMaterials.some((id) => materialIds.includes(id)),
  );
}

/** Positions about a kilometre apart share one offline cache entry. */
export function nearbyCacheName({ lat, lng }: LatLng, radiusKm: number): string {
  return `centers.${lat.toFixed(2)}|${lng.toFixed(2)}|${radiusKm}`;
}
