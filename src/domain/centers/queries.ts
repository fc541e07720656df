import { useMemo, useState } from 'react';

import { useLiveDoc, type ReadStatus } from '@/core/backend/live';
import { StreamPool, useStream } from '@/core/backend/stream';
import { pointOf, type LatLng } from '@/core/geo';

import { acceptingAny, NEARBY_CENTER_RADIUS_KM } from './nearby';
import { nearbySource, type NearbySearch } from './nearby-source';
import { centerRecord, type NearbyCenter } from './records';

interface NearbyOptions {
  center: Partial<LatLng> | null | undefined;
  radiusKm?: number;
  /** Keeps the points that buy any of these. It filters the rows and reopens nothing. */
  materialIds?: readonly string[];
}

const NO_CENTERS: readonly NearbyCenter[] = [];

const searches = new StreamPool<NearbySearch>();

/** The buying points around a position, nearest first. Old rows stay while a new position loads. */
export function useNearbyCenters({
  center,
  radiusKm = NEARBY_CENTER_RADIUS_KM,
  materialIds,
}: NearbyOptions): ReadStatus & { centers: readonly NearbyCenter[] } {
  const origin = pointOf(center);
  const search = useStream(searches, origin && nearbySource(origin, radiusKm));
  const { live, cached, settled = false } = search.value ?? {};
  const error = search.value?.error ?? search.error;

  const [shown, setShown] = useState(NO_CENTERS);
  // The cache fills an empty screen, and stands in when no live result can be had.
  const rows = live ?? (shown === NO_CENTERS || error ? cached : null) ?? shown;
  if (rows !== shown) setShown(rows);

  const centers = useMemo(() => acceptingAny(rows, materialIds), [rows, materialIds]);
  const loading = origin !== null && !search.error && (search.loading || !settled);
  return { centers, loading, error, confirmed: search.confirmed, retry: search.retry };
}

/** One buying point; null when there is none or it cannot be read. */
export function useCenter(centerId: string | undefined) {
  const { data: center, ...status } = useLiveDoc(centerRecord, ['centers', centerId]);
  return { center, ...status };
}
