import { distanceKm, type LatLng } from '@/core/geo';
import type { LngLat } from '@/widgets/maps/map-page';

/** About how many kilometres the card's map spans at zoom 0; each step halves it. */
const SPAN_AT_ZOOM_0_KM = 35660;
const MARGIN = 1.6;

/** Where the location card's map opens: on the order, or between it and the buying point. */
export function openingView(
  place: LatLng,
  origin: LatLng | null,
): { center: LngLat; zoom: number } {
  if (!origin) return { center: [place.lng, place.lat], zoom: 14 };
  const spanKm = MARGIN * Math.max(distanceKm(origin, place), 0.05);
  return {
    center: [(place.lng + origin.lng) / 2, (place.lat + origin.lat) / 2],
    zoom: Math.min(15, Math.max(6, Math.log2(SPAN_AT_ZOOM_0_KM / spanKm))),
  };
}
