import { useEffect, useEffectEvent, useState } from 'react';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { reverseGeocode } from '@/domain/addresses/geocoding';
import {
  type AreaChoice,
  type CoordinateTexts,
  type PickedAddress,
  type Place,
} from '@/domain/addresses/picked-address';

import {
  addressOf,
  chosen,
  draftOf,
  hasLedTo,
  kept,
  located,
  marked,
  named,
  withArea,
  withCoordinates,
  type AddressDraft,
} from './address-draft';
import { TYPING_PAUSE_MS, useSuggestions } from './use-suggestions';

export interface AddressPickerProps {
  value: PickedAddress | null;
  /** Receives null while the text is only a search. */
  onChange: (value: PickedAddress | null) => void;
}

/**
 * One address picker: its draft, and what each input does to it. The form owns the address. It hears
 * of every change of the draft, and a value that comes from elsewhere starts a new draft.
 */
export function useAddressPicker({ value, onChange }: AddressPickerProps) {
  const t = useT();
  const suggestions = useSuggestions();
  const [draft, setDraft] = useState(() => draftOf(value));
  if (!hasLedTo(draft, value)) setDraft(draftOf(value));

  function change(next: AddressDraft) {
    setDraft(next);
    onChange(addressOf(next));
  }

  /** For an input that settles on a place, which ends the search. */
  function settle(next: AddressDraft) {
    suggestions.dismiss();
    change(next);
  }

  const mapLocation = t('Газрын зураг дээрх байршил');

  // A point's name is looked up once it stands, until it is found or another place is taken.
  const unnamed = draft.naming === 'running' ? draft.place : null;
  // Under `memo`, React 19.2 leaves an effect event as it first was, so no picker may be wrapped in it.
  const onNamed = useEffectEvent((found: Place | null) => change(named(draft, found)));

  useEffect(() => {
    if (!unnamed) return;
    let awaited = true;
    const timer = setTimeout(async () => {
      const found = await reverseGeocode(unnamed.lat, unnamed.lng);
      if (awaited) onNamed(found);
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      awaited = false;
    };
  }, [unnamed]);

  return {
    draft,
    suggestions: suggestions.places,

    type(text: string) {
      if (text.trim()) suggestions.search(text);
      else suggestions.dismiss();
      change({ ...draft, text });
    },
    choose: (found: Place) => settle(chosen(draft, found)),
    mark: (point: LatLng) => settle(marked(draft, point, mapLocation)),
    keep: () => settle(kept(draft)),
    locate: (point: LatLng) => settle(located(draft, point, mapLocation)),
    typeCoordinates: (texts: CoordinateTexts) => settle(withCoordinates(draft, texts, mapLocation)),
    changeArea: (part: AreaChoice) => change(withArea(draft, part)),
  };
}
