import type { LatLng } from '@/core/geo';
import {
  pickedAddress,
  typedPoint,
  withDistrictOf,
  type AreaChoice,
  type CoordinateTexts,
  type PickedAddress,
  type Place,
} from '@/domain/addresses/picked-address';

/** An address while it is being picked. */
export interface AddressDraft {
  /** What the search box holds: the name of the place, or a search for another one. */
  text: string;
  place: Place | null;
  area: AreaChoice;
  /** The area was chosen by hand, and no longer follows the text. */
  areaByHand?: boolean;
  /** The text is in the user's own words. They go with the marker, as no other name does. */
  ownWords?: boolean;
  /** The coordinates while they are being typed. */
  coordinates?: CoordinateTexts;
  /** How the lookup of a marked point's name stands. The point counts without it. */
  naming?: 'running' | 'failed';
}

export const draftOf = (value: PickedAddress | null): AddressDraft => ({
  text: value?.formatted ?? '',
  place: value,
  area: value ?? {},
});

/** The place that the text names; null while the text is only a search. */
export const namedPlace = ({ text, place }: AddressDraft): Place | null =>
  place?.formatted.trim() === text.trim() ? place : null;

export function addressOf(draft: AddressDraft): PickedAddress | null {
  const place = namedPlace(draft);
  return place && pickedAddress(place, draft.area);
}

function withText(draft: AddressDraft, text: string): AddressDraft {
  const area = draft.areaByHand ? draft.area : withDistrictOf(text, draft.area);
  return { ...draft, text, area, naming: undefined };
}

/** Typing renames the place that was picked. Without one, or if `searchOnly`, it searches. */
export function typed(draft: AddressDraft, text: string, searchOnly: boolean): AddressDraft {
  const { place } = draft;
  const formatted = text.trim();
  const renamed = place && formatted && !searchOnly ? { ...place, formatted } : place;
  return { ...withText(draft, text), place: renamed, ownWords: true };
}

export function chosen(draft: AddressDraft, place: Place): AddressDraft {
  return { ...withText(draft, place.formatted), place, ownWords: false, coordinates: undefined };
}

/** Puts the marker on a point, whose name is then looked up. */
export function marked(draft: AddressDraft, { lat, lng }: LatLng, label: string): AddressDraft {
  const words = draft.ownWords ? draft.text.trim() : '';
  const formatted = words || `${label} (${lat.toFixed(5)}, ${lng.toFixed(5)})`;
  return { ...chosen(draft, { formatted, lat, lng }), ownWords: words !== '', naming: 'running' };
}

/** On a phone a tap on "save" does not end the typing, so every digit moves the marker. */
export function withCoordinates(
  draft: AddressDraft,
  coordinates: CoordinateTexts,
  label: string,
): AddressDraft {
  const point = typedPoint(coordinates);
  return { ...(point ? marked(draft, point, label) : draft), coordinates, naming: undefined };
}

export const withArea = (draft: AddressDraft, change: AreaChoice): AddressDraft => ({
  ...draft,
  area: { ...draft.area, ...change },
  areaByHand: draft.areaByHand || 'aimagKey' in change || 'district' in change,
});
