import { useEffect, useState } from 'react';

import { readPosition, requestLocationAccess } from '@/core/device/location';
import type { LatLng } from '@/core/geo';
import { withinLimit } from '@/core/time-limit';
import { UB_DEFAULT_LOCATION } from '@/domain/platform/geography';

export interface Geolocation {
  /** The city centre unless the source is "gps": enough for maps and distances, but nobody's place. */
  location: LatLng;
  /** "pending" until the device responds; "default" when it will not. */
  source: 'pending' | 'gps' | 'default';
  /** Why the reading failed; null also when permission was refused. */
  error: string | null;
}

/** A device that has no fix by then, such as deep indoors, may never get one. */
const FIX_WAIT_MS = 15_000;

const PENDING: Geolocation = { location: UB_DEFAULT_LOCATION, source: 'pending', error: null };
const REFUSED: Geolocation = { ...PENDING, source: 'default' };

/**
 * Asks the device for its position when the calling screen is first shown, and anew for each `occasion`.
 * One that comes after the wait still counts.
 */
export function useGeolocation(occasion = 0): Geolocation {
  const [answer, setAnswer] = useState({ occasion, position: PENDING });

  useEffect(() => {
    let shown = true;
    let limit: ReturnType<typeof setTimeout> | undefined;
    const setPosition = (position: Geolocation) => setAnswer({ occasion, position });

    async function locate(): Promise<Geolocation> {
      try {
        if (!(await requestLocationAccess()) || !shown) return REFUSED;
        limit = setTimeout(setPosition, FIX_WAIT_MS, REFUSED);
        return { location: await readPosition(), source: 'gps', error: null };
      } catch (failure) {
        const error = (failure instanceof Error && failure.message) || String(failure);
        return { ...REFUSED, error };
      }
    }

    void locate().then((found) => {
      clearTimeout(limit);
      if (shown) setPosition(found);
    });
    return () => {
      clearTimeout(limit);
      shown = false;
    };
  }, [occasion]);

  return answer.occasion === occasion ? answer.position : PENDING;
}

/** Where the device is now; null when it does not say. A form can stay open while its user moves on. */
export const locateDevice = (): Promise<LatLng | null> =>
  withinLimit(FIX_WAIT_MS, async () =>
    (await requestLocationAccess()) ? readPosition() : null,
  ).catch(() => null);
