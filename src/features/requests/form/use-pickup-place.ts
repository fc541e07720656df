import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { editableAddress, type PickedAddress } from '@/domain/addresses/picked-address';
import { useMyAddress } from '@/domain/addresses/queries';
import { useGeolocation } from '@/domain/addresses/use-geolocation';

/** The saved address, else the device's position; undefined while neither is known. */
function useStartingPlace(): PickedAddress | undefined {
  const t = useT();
  const { address, personalAddress, loaded } = useMyAddress();
  const { location, source } = useGeolocation();

  // A household can save no other than a personal address.
  const saved = editableAddress(address ?? personalAddress);
  if (saved) return saved;
  return loaded && source === 'gps' ? { ...location, formatted: t('Миний байршил') } : undefined;
}

/** Where a request is collected. It is filled in once, and never over the requester's own choice. */
export function usePickupPlace() {
  const startingPlace = useStartingPlace();
  // Undefined until decided; null while the requester searches for another.
  const [location, setLocation] = useState<PickedAddress | null | undefined>(startingPlace);
  if (location === undefined && startingPlace) setLocation(startingPlace);

  return { location: location ?? null, setLocation };
}
