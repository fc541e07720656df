import { distanceKm } from '@/core/geo';

import { PLACES } from '../seed/places';
import { json, reject, type Route } from './http';

const REVERSE_RANGE_KM = 15;
const STOCK_AGENT = /^(okhttp|dalvik|node|undici)\b/i;

const places = Object.values(PLACES);

const describe = ({ formatted, lat, lng }: (typeof places)[number]) => ({
  display_name: `${formatted}, Монгол улс`,
  lat: String(lat),
  lon: String(lng),
});

function search(query: URLSearchParams) {
  const words = (query.get('q') ?? '').toLowerCase().match(/[^\s,]+/g) ?? reject(400, 'No query.');
  return places
    .map(describe)
    .filter((place) => words.every((word) => place.display_name.toLowerCase().includes(word)))
    .slice(0, Number(query.get('limit')) || undefined);
}

function reverse(query: URLSearchParams) {
  const coordinate = (key: string) => {
    const value = parseFloat(query.get(key) ?? '');
    return Number.isFinite(value) ? value : reject(400, `"${key}" must be a number.`);
  };
  const point = { lat: coordinate('lat'), lng: coordinate('lon') };
  const [nearest] = places
    .filter((place) => distanceKm(point, place) < REVERSE_RANGE_KM)
    .sort((a, b) => distanceKm(point, a) - distanceKm(point, b));
  return nearest ? describe(nearest) : { error: 'Unable to geocode' };
}

/** Each line is a run of "longitude,latitude" pairs. */
const RIVERS = [
  '107.05,47.895 106.98,47.888 106.93,47.891 106.88,47.886 106.82,47.882 106.74,47.868',
  '106.932,47.97 106.929,47.935 106.931,47.915 106.926,47.906 106.88,47.9 106.84,47.887',
];
const ROADS = [
  '106.76,47.908 106.84,47.911 106.89,47.915 106.918,47.917 106.96,47.918 107.04,47.91',
  '106.917,47.917 106.918,47.902 106.914,47.897 106.87,47.889 106.82,47.87 106.77,47.853',
  '106.896,47.915 106.897,47.926 106.915,47.931 106.935,47.928 106.943,47.918 106.943,47.909',
  '106.906,47.91 106.906,47.923 106.917,47.926 106.927,47.923 106.928,47.91',
  '106.85,47.907 106.884,47.909 106.918,47.909 106.95,47.908 106.98,47.912',
  '106.853,47.912 106.858,47.923 106.897,47.921',
  '106.908,47.929 106.907,47.955',
  '106.918,47.902 106.916,47.88',
  '106.927,47.923 106.942,47.926 106.957,47.924 106.962,47.918',
];

function source(runs: string[]) {
  const coordinates = runs.map((run) => run.split(' ').map((pair) => pair.split(',').map(Number)));
  return { type: 'geojson', data: { type: 'MultiLineString', coordinates } };
}

const lineLayer = (id: string, color: string, width: number) => ({
  id,
  source: id,
  type: 'line',
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
});

/** A sketch of the city that needs no tiles and no fonts. */
const STYLE = {
  version: 8,
  sources: { rivers: source(RIVERS), roads: source(ROADS) },
  layers: [
    { id: 'land', type: 'background', paint: { 'background-color': '#EDF0E6' } },
    lineLayer('rivers', '#A9CDEE', 6),
    lineLayer('roads', '#FFFFFF', 5),
  ],
};

/** Like the public service, it requires the app's own user agent, not an HTTP library's default. */
const geocoderRoute = (path: RegExp, lookUp: (query: URLSearchParams) => unknown): Route => ({
  method: 'GET',
  path,
  answer({ url, headers }) {
    const agent = headers['user-agent'];
    const identified = headers.referer || (agent && !STOCK_AGENT.test(agent));
    return identified ? json(lookUp(url.searchParams)) : reject(403, 'Identify your application.');
  },
});

/** The geocoder and the tile service. */
export const mapRoutes: Route[] = [
  geocoderRoute(/^\/geocoder\/search$/, search),
  geocoderRoute(/^\/geocoder\/reverse$/, reverse),
  { method: 'GET', path: /^\/styles\/liberty$/, answer: () => json(STYLE) },
];
