import type { ReadStatus } from '@/core/backend/live';
import { pointOf, type LatLng } from '@/core/geo';

import { useMyAddress } from './queries';
import { useGeolocation, type Geolocation } from './use-geolocation';

export interface Origin {
  origin: LatLng;
  /** Null when the origin is a saved address. */
  source: Geolocation['source'] | null;
  /** Of the saved addresses. Until it is answered the device stands in, and no distance is stated. */
  read: ReadStatus;
}

/** Where "nearby" is measured from: the main address, else the personal one, else the device. */
export function useOriginLocation(): Origin {
  const { address, personalAddress, ...read } = useMyAddress();
  const { location, source } = useGeolocation();
  const saved = pointOf(address ?? personalAddress);
  return saved ? { origin: saved, source: null, read } : { origin: location, source, read };
}
