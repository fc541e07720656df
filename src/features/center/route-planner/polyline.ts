import type { LngLat } from '@/widgets/maps/map-page';

const PRECISION = 1e5;
const CHARACTER_OFFSET = 63;
const CONTINUES = 0x20;

/** The points of an encoded polyline, longitude first as the map takes them. */
export function decodePolyline(encoded: string): LngLat[] {
  let at = 0;

  function nextStep(): number {
    let bits = 0;
    for (let shift = 0; at < encoded.length; shift += 5) {
      const chunk = encoded.charCodeAt(at++) - CHARACTER_OFFSET;
      bits |= (chunk & (CONTINUES - 1)) << shift;
      if (chunk < CONTINUES) break;
    }
    return bits & 1 ? ~(bits >> 1) : bits >> 1;
  }

  const points: LngLat[] = [];
  let lat = 0;
  let lng = 0;
  while (at < encoded.length) {
    lat += nextStep();
    lng += nextStep();
    points.push([lng / PRECISION, lat / PRECISION]);
  }
  return points;
}
