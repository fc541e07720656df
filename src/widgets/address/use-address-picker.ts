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
  marked,
  namedPlace,
  typed,
  withArea,
  withCoordinates,
  type AddressDraft,
} from './address-draft';
import { useSuggestions } from './use-suggestions';

export interface AddressPickerProps {
  /** Shown until the user changes anything; to start over, mount a new picker. */
  value: PickedAddress | null;
  /** Receives null while the text is a search that has led to no place. */
  onChange: (value: PickedAddress | null) => void;
  /** For a place to drive to this once: another text is another place, never a new name. */
  searchOnly?: boolean;
}

/** The state of one address picker, and what each input does to it. */
export function useAddressPicker({ value, onChange, searchOnly = false }: AddressPickerProps) {
  const t = useT();
  const suggestions = useSuggestions();
  const [edited, setEdited] = useState<AddressDraft>();
  const draft = edited ?? draftOf(value);
  const mapLocation = t('Газрын зураг дээрх байршил');

  function change(next: AddressDraft) {
    setEdited(next);
    onChange(addressOf(next));
  }

  function settle(next: AddressDraft) {
    suggestions.dismiss();
    change(next);
  }

  const mark = (point: LatLng) => settle(marked(draft, point, mapLocation));

  const unnamed = draft.naming === 'running' ? draft.place : null;
  const onNamed = useEffectEvent((found: Place | null) =>
    change(found ? chosen(draft, found) : { ...draft, naming: 'failed' }),
  );

  useEffect(() => {
    if (!unnamed) return;
    let awaited = true;
    void reverseGeocode(unnamed.lat, unnamed.lng).then((found) => awaited && onNamed(found));
    return () => {
      awaited = false;
    };
  }, [unnamed]);

  return {
    text: draft.text,
    suggestions: suggestions.places,
    place: namedPlace(draft),
    area: draft.area,
    coordinates: draft.coordinates ?? {
      lat: String(draft.place?.lat ?? ''),
      lng: String(draft.place?.lng ?? ''),
    },
    nameUnresolved: draft.naming === 'failed' && !searchOnly,

    type(text: string) {
      if (text.trim()) suggestions.search(text);
      else suggestions.dismiss();
      change(typed(draft, text, searchOnly));
    },
    choose: (found: Place) => settle(chosen(draft, found)),
    mark,
    /** The device is where it is, whatever was searched for. */
    markDevice: (point: LatLng) => settle(marked({ ...draft, text: '' }, point, mapLocation)),
    typeCoordinates: (texts: CoordinateTexts) => settle(withCoordinates(draft, texts, mapLocation)),
    endCoordinates() {
      const point = draft.coordinates && typedPoint(draft.coordinates);
      if (point) mark(point);
    },
    changeArea: (part: AreaChoice) => change(withArea(draft, part)),
  };
}
