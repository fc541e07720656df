import { openUrl } from '@/core/device/open-url';
import type { LatLng } from '@/core/geo';
import { settings } from '@/settings';

/** The most stops that one route link carries: nine waypoints and the destination. */
export const MAX_ROUTE_STOPS = 10;

const pair = (lat: number, lng: number) => `${lat},${lng}`;

const searchLink = (query: string) => `${settings.mapsUrl}/maps/search/?api=1&query=${query}`;

const directionsLink = (destination: string) =>
  `${settings.mapsUrl}/maps/dir/?api=1&destination=${destination}&travelmode=driving`;

async function openFirst(...links: string[]): Promise<void> {
  for (const link of links) {
    try {
      await openUrl(link);
      return;
    } catch {
      // Nothing on this device takes the link; a plainer one may still open.
    }
  }
}

/** Searches the maps service for the label near the point, or for the point itself. */
export function openInGoogleMaps(lat: number, lng: number, label?: string): Promise<void> {
  const point = pair(lat, lng);
  const query = label ? `${encodeURIComponent(label)}&center=${point}` : point;
  return openFirst(searchLink(query), searchLink(point));
}

/** Opens driving directions to the label, or to the point. */
export function openDirections(lat: number, lng: number, label?: string): Promise<void> {
  const point = pair(lat, lng);
  const destination = label ? encodeURIComponent(label) : point;
  return openFirst(directionsLink(destination), directionsLink(point));
}

/** Shows the point in the device's own maps app. */
export function openPlaceInMaps(lat: number, lng: number, label?: string): Promise<void> {
  const point = pair(lat, lng);
  const name = label ? `(${encodeURIComponent(label)})` : '';
  return openFirst(`geo:${point}?q=${point}${name}`, searchLink(point));
}

/** Opens driving directions through the first `MAX_ROUTE_STOPS` stops, in visiting order. */
export async function openRouteInMaps(stops: readonly LatLng[]): Promise<void> {
  const waypoints = stops.slice(0, MAX_ROUTE_STOPS).map(({ lat, lng }) => pair(lat, lng));
  const destination = waypoints.pop();
  if (!destination) return;
  const via = waypoints.length > 0 ? `&waypoints=${encodeURIComponent(waypoints.join('|'))}` : '';
  await openFirst(directionsLink(destination + via), directionsLink(destination));
}

/** How many of `count` stops a route link leaves out. */
export function routeStopsOmitted(count: number): number {
  return Math.max(0, count - MAX_ROUTE_STOPS);
}
