import { useMemo, useState } from 'react';

import { pointOf } from '@/core/geo';
import { useMyAddress } from '@/domain/addresses/queries';
import { useGeolocation } from '@/domain/addresses/use-geolocation';

/** Where the goods are: at the main address, or where the device is. */
export function useOrderOrigin() {
  const { address, addressId, loaded } = useMyAddress();
  const device = useGeolocation();
  const [preferDevice, setPreferDevice] = useState(false);
  const saved = useMemo(() => pointOf(address), [address]);
  const atAddress = saved !== null && !preferDevice;

  return {
    addressId,
    /** False until the main address has been read: `point` is only a guess before that. */
    known: loaded,
    point: atAddress ? saved : device.location,
    /** The main address, while it is the origin. */
    address: atAddress ? address : null,
    /** False while the city centre stands in for where the goods are. */
    located: atAddress || device.source === 'gps',
    canSwitch: saved !== null,
    toggle: () => setPreferDevice(!preferDevice),
  };
}

export type OrderOrigin = ReturnType<typeof useOrderOrigin>;
