import { useEffect, useState } from 'react';

import { searchAddress } from '@/domain/addresses/geocoding';
import type { Place } from '@/domain/addresses/picked-address';

export const TYPING_PAUSE_MS = 600;

/** Places that match the typed text, asked for once the typing pauses. */
export function useSuggestions() {
  const [query, setQuery] = useState<string | null>(null);
  const [places, setPlaces] = useState<Place[]>([]);

  useEffect(() => {
    if (query === null) return;
    const request = new AbortController();
    const timer = setTimeout(async () => {
      const found = await searchAddress(query, { limit: 6, signal: request.signal });
      if (!request.signal.aborted) setPlaces(found);
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [query]);

  function dismiss() {
    setQuery(null);
    setPlaces([]);
  }

  return { places, search: setQuery, dismiss };
}
