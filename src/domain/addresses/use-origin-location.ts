import { useMemo } from 'react';

import type { ReadStatus } from '@/core/backend/live';
import { pointOf, type LatLng } from '@/core/geo';

import { useMyAddress } from './queries';
import { useGeolocation, type Geolocation } from './use-geolocation';

interface Origin {
  /** Null until the saved addresses have been read: the device may be far from them. */
  origin: LatLng | null;
  /** Null when the origin is a saved address, or still unknown. */
  source: Geolocation['source'] | null;
  /** Of the saved addresses. */
  read: ReadStatus;
}

/** Where "nearby" is measured from: the main address, else the personal one, else the device. */
export function useOriginLocation(): Origin {
  const { address, personalAddress, loaded, ...read } = useMyAddress();
  const { location, source } = useGeolocation();
  const { lat, lng } = address ?? personalAddress ?? {};
  const saved = useMemo(() => pointOf({ lat, lng }), [lat, lng]);
  return loaded && !saved
    ? { origin: location, source, read }
    : { origin: saved, source: null, read };
}
