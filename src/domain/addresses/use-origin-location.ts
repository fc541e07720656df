import { pointOf, type LatLng } from '@/core/geo';

import { useMyAddress } from './queries';
import { useGeolocation, type Geolocation } from './use-geolocation';

interface Origin {
  origin: LatLng;
  /** Null when the origin is a saved address. */
  source: Geolocation['source'] | null;
}

/** Where "nearby" is measured from: the main address, else the personal one, else the device. */
export function useOriginLocation(): Origin {
  const { address, personalAddress } = useMyAddress();
  const { location, source } = useGeolocation();
  const saved = pointOf(address ?? personalAddress);
  return saved ? { origin: saved, source: null } : { origin: location, source };
}
