import { geohashQueryBounds } from 'geofire-common';

import { readStoredRows } from '@/core/backend/fields';
import { UnreachableError, type Source } from '@/core/backend/run-source';
import { querySource } from '@/core/backend/sources';
import type { LatLng } from '@/core/geo';
import { readCache, pruneCache, writeCache } from '@/core/offline-cache';

import { nearbyCacheName, nearestCenters } from './nearby';
import {
  cachedCenterRecord,
  centerRecord,
  isLocated,
  type Center,
  type NearbyCenter,
} from './records';

/** Once this many other places are stored, a new one takes the place of them all. */
const MOST_OTHER_PLACES = 6;

/** How far one nearby search has come. */
export interface NearbySearch {
  /** The merge of the ranges that have loaded; null before the first. */
  live: NearbyCenter[] | null;
  /** What the last settled search around here found, if anything. */
  cached: NearbyCenter[] | null;
  /** Every range has responded, failed or found the database out of reach. */
  settled: boolean;
  error: Error | null;
}

/** One live query per geohash range that covers the circle, merged after every result. */
export function nearbySource(origin: LatLng, radiusKm: number): Source<NearbySearch> {
  return {
    key: `${origin.lat}|${origin.lng}|${radiusKm}`,
    open(sink) {
      const cacheName = nearbyCacheName(origin, radiusKm);
      const ranges = geohashQueryBounds([origin.lat, origin.lng], radiusKm * 1000);
      const answers = new Map<number, Center[]>();
      // A range that is out of reach has not loaded: it must not wipe the cached rows.
      const stalls = new Set<number>();
      const confirmed = new Set<number>();
      let failure: Error | null = null;
      let live: NearbyCenter[] | null = null;
      let cached: NearbyCenter[] | null = null;
      let closed = false;

      function publish() {
        const settled = answers.size + stalls.size === ranges.length;
        const error = failure ?? (stalls.size > 0 ? new UnreachableError() : null);
        sink.answer({ live, cached, settled, error }, confirmed.size === ranges.length);
      }

      function receive(range: number, centers: Center[], isConfirmed: boolean) {
        stalls.delete(range);
        if (isConfirmed) confirmed.add(range);
        else confirmed.delete(range);
        answers.set(range, centers);
        live = nearestCenters([...answers.values()].flat(), origin, radiusKm);
        if (answers.size === ranges.length && live.length > 0) {
          writeCache(cacheName, live);
          void pruneCache(cacheName, MOST_OTHER_PLACES);
        }
        publish();
      }

      void readCache(cacheName).then((stored) => {
        const rows = readStoredRows(cachedCenterRecord, stored).filter(isLocated);
        if (closed || live || rows.length === 0) return;
        cached = rows;
        publish();
      });

      const stops = ranges.map((between, range) =>
        querySource(centerRecord, { from: ['centers'], orderBy: ['geohash', 'asc'], between }).open(
          {
            answer: (centers, isConfirmed) => receive(range, centers, isConfirmed),
            fail(error) {
              failure ??= error;
              receive(range, [], false);
            },
            stall() {
              stalls.add(range);
              publish();
            },
          },
        ),
      );

      return () => {
        closed = true;
        for (const stop of stops) stop();
      };
    },
  };
}
