import * as v from 'valibot';

import { isOnGlobe } from '@/core/geo';
import { withinLimit } from '@/core/time-limit';
import { settings } from '@/settings';

import type { Place } from './picked-address';

/** Until then a marked place is no address yet. */
const NAME_WAIT_MS = 5000;

/** The public service refuses the stock agent of a phone's HTTP library. */
const USER_AGENT = `Velmora (+${settings.webSiteUrl})`;

const name = v.pipe(v.string(), v.nonEmpty());
const degrees = v.pipe(v.union([name, v.number()]), v.transform(Number));
const searchHit = v.object({ display_name: name, lat: degrees, lon: degrees });
const reverseResponse = v.object({ display_name: name, error: v.optional(v.unknown()) });

/** The service's JSON response; null for every kind of failure. */
async function ask(path: string, pairs: Record<string, string | number>, signal?: AbortSignal) {
  try {
    const query = Object.entries(pairs)
      .map((pair) => pair.map(encodeURIComponent).join('='))
      .join('&');
    const response = await fetch(`${settings.geocoderUrl}${path}?${query}`, {
      headers: { Accept: 'application/json', 'User-Agent': USER_AGENT },
      signal,
    });
    const body: unknown = response.ok ? await response.json() : null;
    return body;
  } catch {
    return null;
  }
}

function readHit(hit: unknown): Place[] {
  const { success, output } = v.safeParse(searchHit, hit);
  if (!success) return [];
  const place = { formatted: output.display_name, lat: output.lat, lng: output.lon };
  return isOnGlobe(place) ? [place] : [];
}

/** Places in Mongolia that match a text, in the service's order. Never fails: it finds nothing. */
export async function searchAddress(
  query: string,
  { limit = 6, signal }: { limit?: number; signal?: AbortSignal } = {},
): Promise<Place[]> {
  const q = query.trim();
  if (!q) return [];
  const pairs = { q, format: 'jsonv2', countrycodes: 'mn', 'accept-language': 'mn', limit };
  const hits = await ask('/search', pairs, signal);
  return Array.isArray(hits) ? hits.flatMap(readHit) : [];
}

/** The name of the place at a point, with the point as asked; null when none can be had. */
export async function reverseGeocode(lat: number, lng: number): Promise<Place | null> {
  const pairs = { lat, lon: lng, format: 'jsonv2', 'accept-language': 'mn' };
  const response = await withinLimit(NAME_WAIT_MS, (signal) =>
    ask('/reverse', pairs, signal),
  ).catch(() => null);
  if (!v.is(reverseResponse, response) || response.error) return null;
  return { formatted: response.display_name, lat, lng };
}
