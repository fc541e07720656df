import { distanceBetween } from 'geofire-common';

/** A point on the globe, in degrees. */
export interface LatLng {
  lat: number;
  lng: number;
}

/** False for numbers that name no place: out of range, infinite or NaN. */
export function isOnGlobe({ lat, lng }: LatLng): boolean {
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180;
}

/** The point of a stored address, or null when it lacks usable coordinates. */
export function pointOf(place: Partial<LatLng> | null | undefined): LatLng | null {
  if (place?.lat === undefined || place.lng === undefined) return null;
  const point = { lat: place.lat, lng: place.lng };
  return isOnGlobe(point) ? point : null;
}

/** Great-circle distance. A point that is not on the globe is infinitely far away. */
export function distanceKm(from: LatLng, to: LatLng): number {
  if (!isOnGlobe(from) || !isOnGlobe(to)) return Infinity;
  return distanceBetween([from.lat, from.lng], [to.lat, to.lng]);
}
