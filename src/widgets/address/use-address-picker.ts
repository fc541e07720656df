import { useEffect, useEffectEvent, useState } from 'react';

import type { LatLng } from '@/core/geo';
import { useT } from '@/core/language/use-t';
import { reverseGeocode } from '@/domain/addresses/geocoding';
import {
  fallbackLabel,
  pickedAddress,
  typedPoint,
  withDistrictOf,
  type AreaChoice,
  type PickedAddress,
  type Place,
} from '@/domain/addresses/picked-address';
import { UB_DEFAULT_LOCATION } from '@/domain/platform/geography';

import { useSuggestions } from './use-suggestions';

export interface AddressPickerProps {
  /** Seeds the fields once; to start over, mount a new picker. A bare `Place` will do. */
  value: PickedAddress | null;
  onChange: (value: PickedAddress | null) => void;
}

export type CoordinateTexts = Record<keyof LatLng, string>;

const asTexts = (point: LatLng | null): CoordinateTexts => ({
  lat: String(point?.lat ?? ''),
  lng: String(point?.lng ?? ''),
});

/** The state of one address picker, and what each input does to it. */
export function useAddressPicker({ value, onChange }: AddressPickerProps) {
  const t = useT();
  const suggestions = useSuggestions();
  const [text, setText] = useState(value?.formatted ?? '');
  const [area, setArea] = useState<AreaChoice>(value ?? {});
  const [chosenByHand, setChosenByHand] = useState(false);
  const [coordinates, setCoordinates] = useState(() => asTexts(value));
  const [nameUnresolved, setNameUnresolved] = useState(false);
  /** The picked point whose name is being looked up. Any newer input overtakes the lookup. */
  const [naming, setNaming] = useState<LatLng | null>(null);
  /** An emptied text takes the value away, but not the point that the next text will name. */
  const [lastPoint, setLastPoint] = useState<LatLng>(UB_DEFAULT_LOCATION);

  function emit(place: Place | null) {
    setNaming(null);
    if (!place) return onChange(null);
    const choice = chosenByHand ? area : withDistrictOf(place.formatted, area);
    setArea(choice);
    onChange(pickedAddress(place, choice));
  }

  function settle(place: Place) {
    setText(place.formatted);
    suggestions.dismiss();
    emit(place);
  }

  /** A point counts at once: the form may be sent before its name has come. */
  function mark(point: LatLng) {
    const current = value?.formatted ?? text.trim();
    settle({ ...point, formatted: fallbackLabel(current, point, t('Газрын зураг дээрх байршил')) });
  }

  function locate(point: LatLng) {
    mark(point);
    setNaming(point);
  }

  const onNamed = useEffectEvent((found: Place | null) => {
    setNameUnresolved(!found);
    if (found) settle(found);
  });

  useEffect(() => {
    if (!naming) return;
    let latest = true;
    void reverseGeocode(naming.lat, naming.lng).then((found) => latest && onNamed(found));
    return () => {
      latest = false;
    };
  }, [naming]);

  return {
    text,
    suggestions: suggestions.places,
    area,
    coordinates,
    nameUnresolved,

    type(typed: string) {
      const formatted = typed.trim();
      const { lat, lng } = value ?? lastPoint;
      setLastPoint({ lat, lng });
      setText(typed);
      if (formatted) suggestions.search(typed);
      else suggestions.dismiss();
      emit(formatted ? { formatted, lat, lng } : null);
    },

    choose(place: Place) {
      setNameUnresolved(false);
      setCoordinates(asTexts(place));
      settle(place);
    },

    pick({ lat, lng }: LatLng) {
      setCoordinates(asTexts({ lat, lng }));
      locate({ lat, lng });
    },

    /** On a phone a tap on "save" does not end the typing, so every change counts. */
    typeCoordinates(texts: CoordinateTexts) {
      setCoordinates(texts);
      const point = typedPoint(texts.lat, texts.lng);
      if (point) mark(point);
    },

    nameCoordinates() {
      const point = typedPoint(coordinates.lat, coordinates.lng);
      if (point) locate(point);
    },

    changeArea(change: AreaChoice) {
      const choice = { ...area, ...change };
      if ('aimagKey' in change || 'district' in change) setChosenByHand(true);
      setArea(choice);
      if (value) onChange(pickedAddress(value, choice));
    },
  };
}
