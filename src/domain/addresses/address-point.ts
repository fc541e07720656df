import { pointOf, type LatLng } from '@/core/geo';
import type { Address } from '@/core/identity/account';

/** Where a stored address lies. Some carry their point only as `location`. */
export function addressPoint(address: Partial<Address> | null | undefined): LatLng | null {
  const location = address?.location;
  return pointOf(address) ?? pointOf({ lat: location?.latitude, lng: location?.longitude });
}
