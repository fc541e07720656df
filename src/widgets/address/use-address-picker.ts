import { useEffect, useEffectEvent, useState } from 'react';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { useSettled } from '@/core/use-settled';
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
  /** Receives null while a place is searched for, or its name looked up. */
  onChange: (value: PickedAddress | null) => void;
}

/**
 * One address picker: its draft, and what each input does to it. The form owns the address, and a
 * value that comes from elsewhere starts a new draft.
 */
export function useAddressPicker({ value, onChange }: AddressPickerProps) {
  const t = useT();
  const suggestions = useSuggestions();
  const [draft, setDraft] = useState(() => draftOf(value));
  if (!hasLedTo(draft, value)) setDraft(draftOf(value, draft.place ? undefined : draft));

  function change(next: AddressDraft) {
    setDraft(next);
    // An area alone is no answer yet: the form may still fill in the place.
    if (draft.place || next.place || next.typed) onChange(addressOf(next));
  }

  /** For an input that settles on a place, which ends the search. */
  function settle(next: AddressDraft) {
    suggestions.dismiss();
    change(next);
  }

  const mapLocation = t('Газрын зураг дээрх байршил');

  // The map and the lookup of a point's name wait for a pause in the typing of its coordinates.
  const shown = useSettled(draft.place, draft.coordinates ? TYPING_PAUSE_MS : 0);
  const unnamed = draft.naming === 'running' && shown === draft.place ? shown : null;
  // Under `memo`, React 19.2 leaves an effect event as it first was, so no picker may be wrapped in it.
  const onNamed = useEffectEvent((found: Place | null) => change(named(draft, found)));

  useEffect(() => {
    if (!unnamed) return;
    let awaited = true;
    void reverseGeocode(unnamed.lat, unnamed.lng).then((found) => {
      if (awaited) onNamed(found);
    });
    return () => {
      awaited = false;
    };
  }, [unnamed]);

  return {
    draft,
    shown,
    suggestions: suggestions.places,

    type(typed: string) {
      if (typed.trim()) suggestions.search(typed);
      else suggestions.dismiss();
      change({ ...draft, typed, before: undefined });
    },
    choose: (found: Place) => settle(chosen(draft, found)),
    mark: (point: LatLng) => settle(marked(draft, point, mapLocation)),
    keep: () => settle(kept(draft)),
    locate: (point: LatLng) => settle(located(draft, point, mapLocation)),
    typeCoordinates: (texts: CoordinateTexts) => settle(withCoordinates(draft, texts, mapLocation)),
    changeArea: (part: AreaChoice) => change(withArea(draft, part)),
  };
}
