import { useEffect, useEffectEvent, useState } from 'react';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { reverseGeocode } from '@/domain/addresses/geocoding';
import {
  typedPoint,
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
  marked,
  named,
  typed,
  withArea,
  withCoordinates,
  type AddressDraft,
} from './address-draft';
import { useSuggestions } from './use-suggestions';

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
  const mark = (point: LatLng) => settle(marked(draft, point, mapLocation));

  // A marked point's name is looked up until it is found, or until any other input replaces the point.
  const unnamed = draft.naming === 'running' ? draft.place : null;
  const onNamed = useEffectEvent((found: Place | null) => change(named(draft, found)));

  useEffect(() => {
    if (!unnamed) return;
    let awaited = true;
    void reverseGeocode(unnamed.lat, unnamed.lng).then((found) => awaited && onNamed(found));
    return () => {
      awaited = false;
    };
  }, [unnamed]);

  return {
    draft,
    suggestions: suggestions.places,

    type(text: string) {
      if (text.trim()) suggestions.search(text);
      else suggestions.dismiss();
      change(typed(draft, text));
    },
    choose: (found: Place) => settle(chosen(draft, found)),
    keep: () => settle(kept(draft)),
    mark,
    /** The device is where it is, whatever was searched for. */
    markDevice: (point: LatLng) => settle(marked({ ...draft, words: '' }, point, mapLocation)),
    typeCoordinates: (texts: CoordinateTexts) => settle(withCoordinates(draft, texts, mapLocation)),
    /** Only now is the point's name worth a lookup. */
    endCoordinates() {
      const point = draft.coordinates && typedPoint(draft.coordinates);
      if (point) mark(point);
    },
    changeArea: (part: AreaChoice) => change(withArea(draft, part)),
  };
}
