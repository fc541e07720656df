import { useMemo, useState } from 'react';

import { pointOf } from '@/core/geo';
import { useMyAddress } from '@/domain/addresses/queries';
import { useGeolocation } from '@/domain/addresses/use-geolocation';

/** Where the goods are: at the main address, or where the device is. */
export function useOrderOrigin() {
  const { address, addressId, loaded } = useMyAddress();
  const [preferDevice, setPreferDevice] = useState(false);
  // The form can stay open while its user moves on, so each switch to the device asks anew.
  const [switches, setSwitches] = useState(0);
  const device = useGeolocation(switches);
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
    toggle() {
      setPreferDevice(!preferDevice);
      if (!preferDevice) setSwitches(switches + 1);
    },
  };
}

export type OrderOrigin = ReturnType<typeof useOrderOrigin>;
