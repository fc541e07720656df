import type { LatLng } from '@/core/geo';
import {
  areaNamedIn,
  pickedAddress,
  typedPoint,
  type AreaChoice,
  type CoordinateTexts,
  type PickedAddress,
  type Place,
} from '@/domain/addresses/picked-address';

/**
 * An address while it is being picked. What is typed is only a search: it leads nowhere until the
 * user chooses a place for it, from the list or on the map.
 */
export interface AddressDraft {
  /** What the search box holds. */
  text: string;
  /** The place on the map. It is the address only while the text is its name. */
  place: Place | null;
  area: AreaChoice;
  /** The area was chosen by hand, and no longer follows the place. */
  areaByHand?: boolean;
  /** What the user has typed. It names a point that has no name of its own. */
  words?: string;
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

/** Null while the text is a search. */
export function addressOf({ text, place, area }: AddressDraft): PickedAddress | null {
  return place?.formatted.trim() === text.trim() ? pickedAddress(place, area) : null;
}

/** False once the form holds another place than the draft has led to. */
export function hasLedTo(draft: AddressDraft, value: PickedAddress | null): boolean {
  const own = addressOf(draft);
  return own?.formatted === value?.formatted && own?.lat === value?.lat && own?.lng === value?.lng;
}

/** What the coordinate fields hold. */
export const coordinatesOf = ({ coordinates, place }: AddressDraft): CoordinateTexts =>
  coordinates ?? { lat: String(place?.lat ?? ''), lng: String(place?.lng ?? '') };

const areaOf = ({ area, areaByHand }: AddressDraft, name: string) =>
  areaByHand ? area : areaNamedIn(name, area);

export const typed = (draft: AddressDraft, text: string): AddressDraft => ({
  ...draft,
  text,
  words: text.trim(),
  naming: undefined,
});

/** Takes a place that was found, with its name. */
export const chosen = (draft: AddressDraft, place: Place): AddressDraft => ({
  text: place.formatted,
  place,
  area: areaOf(draft, place.formatted),
  areaByHand: draft.areaByHand,
});

/** Puts the marker on a point, whose name is then looked up. */
export function marked(draft: AddressDraft, { lat, lng }: LatLng, label: string): AddressDraft {
  const formatted = draft.words || `${label} (${lat.toFixed(5)}, ${lng.toFixed(5)})`;
  const place = { formatted, lat, lng };
  return { ...draft, text: formatted, place, coordinates: undefined, naming: 'running' };
}

/** Ends the lookup of a marked point's name. */
export const named = (draft: AddressDraft, found: Place | null): AddressDraft =>
  found ? chosen(draft, found) : { ...draft, area: areaOf(draft, draft.text), naming: 'failed' };

/** Keeps the place on the map, under the name that was typed if there is one. */
export function kept(draft: AddressDraft): AddressDraft {
  if (!draft.place) return draft;
  const formatted = draft.words || draft.place.formatted;
  return { ...draft, text: formatted, place: { ...draft.place, formatted } };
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
