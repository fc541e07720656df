import * as v from 'valibot';

import type { LatLng } from '@/core/geo';
import { TOKENS } from '@/design-system/theme/tokens';

/** The map library's order of coordinates: longitude first. */
export type LngLat = readonly [lng: number, lat: number];

export interface MapMarker extends LatLng {
  /** What a tap on the marker reports. */
  id: string | number;
  color?: string;
  /** A label under the dot, shown as plain text. */
  title?: string;
}

export interface MapConfig {
  style: string;
  center: LngLat;
  zoom: number;
  markers: readonly MapMarker[];
  polyline: readonly LngLat[] | null;
  interactive: boolean;
  /** How many pixels at the foot lie under something else; the fitted markers keep clear of them. */
  coveredBottom?: number;
  /** Colour of the route line and of markers without one of their own. */
  primary: string;
}

export interface MapLibrary {
  js: string;
  css: string;
}

const webMapMessage = v.pipe(
  v.string(),
  v.parseJson(),
  v.variant('type', [
    v.object({ type: v.literal('ready') }),
    v.object({ type: v.literal('marker'), id: v.union([v.string(), v.number()]) }),
    v.object({ type: v.literal('map'), lng: v.number(), lat: v.number() }),
    v.object({ type: v.literal('error'), message: v.string() }),
  ]),
);

type WebMapMessage = v.InferOutput<typeof webMapMessage>;

/** What the page said, or null when the text is no message of its protocol. */
export function readMapMessage(text: string): WebMapMessage | null {
  const result = v.safeParse(webMapMessage, text);
  return result.success ? result.output : null;
}

// Markers are page elements, so their labels do not avoid each other. Each label is placed on its
// own, beneath every dot, which keeps the dots of close points visible and tappable.
//
// Until the map has loaded, a tap on a marker goes to the map beneath it: on a blank map nobody can
// tell which place the marker confirms.
const PAGE_STYLES = `
html, body, #map { width: 100%; height: 100%; margin: 0; background: ${TOKENS.greenSoft}; }
.marker {
  z-index: 1; box-sizing: border-box; width: 18px; height: 18px;
  border: 2px solid #fff; border-radius: 50%; box-shadow: 0 1px 4px rgba(0, 0, 0, 0.4);
}
[aria-busy='true'] .marker { pointer-events: none; }
.label {
  box-sizing: border-box; max-width: 132px; padding: 1px 5px; border-radius: 6px;
  overflow: hidden; text-overflow: ellipsis; white-space: nowrap; pointer-events: none !important;
  font: 700 11px/15px sans-serif; color: ${TOKENS.ink}; background: rgba(255, 255, 255, 0.88);
}
.maplibregl-ctrl-attrib { font-size: 9px; }
`;

// The style stacks a place's Latin name over its Cyrillic one, which leaves both unreadable:
// showOneName keeps the Mongolian name where there is one.
//
// Without its style the map is blank, but takes taps all the same. It asks for the style until it
// comes, so that nobody saves a place that was never shown.
const PAGE_SCRIPT = `
function send(message) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
}

function showOneName(map) {
  const names = ['name:mn', 'name', 'name:latin', 'name:en'].map((name) => ['get', name]);
  for (const layer of map.getStyle().layers) {
    if (layer.type === 'symbol' && layer.layout && layer.layout['text-field']) {
      map.setLayoutProperty(layer.id, 'text-field', ['coalesce', ...names]);
    }
  }
}

function drawRoute(map, coordinates) {
  const data = { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates } };
  map.addSource('route', { type: 'geojson', data });
  map.addLayer({
    id: 'route',
    type: 'line',
    source: 'route',
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: { 'line-color': config.primary, 'line-width': 4 },
  });
}

function box(className) {
  return Object.assign(document.createElement('div'), { className });
}

function drawMarker(map, marker) {
  const point = [marker.lng, marker.lat];
  const element = box('marker');
  element.style.background = marker.color || config.primary;
  if (marker.title) {
    const label = Object.assign(box('label'), { textContent: marker.title, ariaHidden: 'true' });
    new maplibregl.Marker({ element: label, anchor: 'top', offset: [0, 12] }).setLngLat(point).addTo(map);
    element.setAttribute('role', 'button');
    element.setAttribute('aria-label', marker.title);
  }
  element.addEventListener('click', (event) => {
    event.stopPropagation();
    send({ type: 'marker', id: marker.id });
  });
  new maplibregl.Marker({ element, anchor: 'center' }).setLngLat(point).addTo(map);
}

function fitMarkers(map) {
  const bounds = new maplibregl.LngLatBounds();
  for (const marker of config.markers) bounds.extend([marker.lng, marker.lat]);
  const padding = { top: 48, right: 48, left: 48, bottom: 48 + (config.coveredBottom || 0) };
  map.fitBounds(bounds, { padding, maxZoom: 14, animate: false });
}

try {
  const { style, center, zoom, interactive, polyline, markers } = config;
  const map = new maplibregl.Map({ container: 'map', style, center, zoom, interactive });
  // A single marker is there at once, however slow the tiles are. Several wait until the map has
  // loaded, since fitting them into view would move them.
  if (markers.length === 1) drawMarker(map, markers[0]);
  map.on('load', () => {
    try { showOneName(map); } catch {}
    if (polyline && polyline.length >= 2) drawRoute(map, polyline);
    if (markers.length >= 2) {
      for (const marker of markers) drawMarker(map, marker);
      fitMarkers(map);
    }
    document.getElementById('map').setAttribute('aria-busy', 'false');
    send({ type: 'ready' });
  });
  map.on('error', ({ error }) => {
    if (map.getStyle()) console.error(error);
    else setTimeout(() => map.setStyle(style, { diff: false }), 3000);
  });
  map.on('click', ({ lngLat }) => {
    const { lng, lat } = lngLat.wrap();
    send({ type: 'map', lng, lat });
  });
} catch (error) {
  send({ type: 'error', message: String(error) });
}
`;

/** The configuration as script text in which no title can close the script element. */
export function configScript(config: MapConfig): string {
  return JSON.stringify(config).replaceAll('<', '\\u003c');
}

/** The whole page of one map; `config` comes from `configScript`. */
export function mapPage(library: MapLibrary, config: string): string {
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${library.css}</style>
<script>${library.js.replace(/<\/(script)/gi, '<\\/$1')}</script>
<style>${PAGE_STYLES}</style>
</head>
<body>
<div id="map" aria-busy="true"></div>
<script>const config = ${config};${PAGE_SCRIPT}</script>
</body>
</html>`;
}
