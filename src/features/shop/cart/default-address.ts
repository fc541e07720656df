import { pointOf } from '@/core/geo';
import type { Address } from '@/core/identity/account';
import type { DeliveryAddress } from '@/domain/shop/records';

/** A delivery address while it can still be edited, with the building and flat kept apart. */
export interface DeliveryPlace extends DeliveryAddress {
  detail?: string;
}

/** An order has one line for its address, so the building and flat go at the end of it. */
export function withDetailAppended({
  formatted,
  lat,
  lng,
  detail,
}: DeliveryPlace): DeliveryAddress {
  return { formatted: detail ? `${formatted}, ${detail}` : formatted, lat, lng };
}

/** Where goods go unless the buyer picks a place: the personal address, else the main one. */
export function defaultDeliveryAddress(saved: {
  personalAddress: Address | null;
  address: Address | null;
}): DeliveryPlace | undefined {
  const address = [saved.personalAddress, saved.address].find((each) => each?.formatted);
  if (!address?.formatted) return undefined;
  const point = pointOf(address);
  return { formatted: address.formatted, lat: point?.lat, lng: point?.lng, detail: address.detail };
}
