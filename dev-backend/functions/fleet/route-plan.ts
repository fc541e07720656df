/*
 * Plans a vehicle's round from its depot and encodes the line it follows. planRoute picks stops
 * greedily by distance, adding up kilometres to estimate each arrival, and encodePolyline packs a
 * list of points into text. Neither changes its input.
 */
import { pad2 } from '@/core/format/calendar';
import { distanceKm, type LatLng } from '@/core/geo';

const SPEED_KMH = 20;
const MINUTES_PER_STOP = 15;
const DEPARTURE_MINUTE = 9 * 60;

const toTenths = (value: number) => Math.round(value * 10) / 10;
const drivingMinutes = (km: number) => Math.round((km / SPEED_KMH) * 60);
/**
 * Hours wrap at midnight: minute 1500 gives 01:00.
 */
const clockOf = (minute: number) => `${pad2(Math.floor(minute / 60) % 24)}:${pad2(minute % 60)}`;

/** Visits up to `maxStops` stops, always driving straight on to the nearest one that is left. */
export function planRoute<Stop extends LatLng>(depot: LatLng, stops: Stop[], maxStops: number) {
  // Sorting and shifting change the array, so they work on a copy. What remains in it at the end
  // is the omitted stops.
  const left = [...stops];
  const legs = [];
  let here = depot;
  let km = 0;

  while (legs.length < maxStops) {
    const from = here;
    const stop = left.sort((a, b) => distanceKm(from, a) - distanceKm(from, b)).shift();
    if (!stop) break;
    const legKm = distanceKm(from, stop);
    km += legKm;
    // Driving time comes from the unrounded running total, plus 15 minutes for each stop already
    // made. With legs of 2 km and 4 km, arrivals are 540 + 6 = 546, or 09:06, and 540 + 18 + 15 =
    // 573, or 09:33.
    const eta: string = clockOf(
      DEPARTURE_MINUTE + drivingMinutes(km) + legs.length * MINUTES_PER_STOP,
    );
    legs.push({ stop, km: toTenths(legKm), eta });
    here = stop;
  }
  // The totals end at the last stop, with no drive back, and the minutes leave out the time spent
  // at stops.
  return { legs, omitted: left, km: toTenths(km), minutes: drivingMinutes(km) };
}

function encodeStep(step: number): string {
  // The sign moves into the lowest bit: 1 becomes 2, and -1 becomes 1.
  let bits = step < 0 ? ~(step << 1) : step << 1;
  let text = '';
  // Five bits go out at a time, lowest first, with 0x20 marking that more follow. Step 20 becomes
  // 40, which gives 40 + 63 = 103, "g", and then 1 + 63 = 64, "@".
  for (; bits >= 0x20; bits >>= 5) text += String.fromCharCode((0x20 | (bits & 0x1f)) + 63);
  return text + String.fromCharCode(bits + 63);
}

/** The encoded polyline format at precision 1e5: each coordinate as its step from the one before. */
export function encodePolyline(points: LatLng[]): string {
  const coordinates = points
    .flatMap(({ lat, lng }) => [lat, lng])
    .map((degrees) => Math.round(degrees * 1e5));
  // Latitudes and longitudes alternate, so the earlier value of the same kind lies two places
  // back. Rounding comes before the subtraction, which keeps rounding errors from adding up along
  // the line.
  return coordinates
    .map((value, index) => encodeStep(value - (coordinates[index - 2] ?? 0)))
    .join('');
}
