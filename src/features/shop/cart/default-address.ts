import type { Address } from '@/core/identity/account';
import { addressPoint } from '@/domain/addresses/address-point';
import type { DeliveryAddress } from '@/domain/shop/records';

/** Where goods go unless the buyer picks a place: the personal address, else the main one. */
export function defaultDeliveryAddress(saved: {
  personalAddress: Address | null;
  address: Address | null;
}): DeliveryAddress | undefined {
  const address = [saved.personalAddress, saved.address].find((each) => each?.formatted);
  if (!address?.formatted) return undefined;
  const point = addressPoint(address);
  return { formatted: address.formatted, lat: point?.lat, lng: point?.lng };
}
