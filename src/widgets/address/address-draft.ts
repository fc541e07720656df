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
 * An address while it is being picked. What is typed names a point that was marked on the map. Over
 * any other place it is a search, which leads nowhere until a place is chosen or marked for it.
 */
export interface AddressDraft {
  /** What the search box holds. */
  text: string;
  /** The place on the map, under the name that came with it. */
  place: Place | null;
  /** The place was marked on the map or by its coordinates. */
  byHand?: boolean;
  area: AreaChoice;
  /** The area was chosen by hand, and no longer follows the place. */
  areaByHand?: boolean;
  /** The coordinates while they are being typed. */
  coordinates?: CoordinateTexts;
  /** How the lookup of the place's name stands. The place counts without it. */
  naming?: 'running' | 'failed';
}

export const draftOf = (value: PickedAddress | null): AddressDraft => ({
  text: value?.formatted ?? '',
  place: value,
  area: value ?? {},
});

const isUnderItsName = ({ text, place }: AddressDraft) => text.trim() === place?.formatted.trim();

/** Null while the text is a search. */
export function addressOf(draft: AddressDraft): PickedAddress | null {
  const { place, byHand, area } = draft;
  const text = draft.text.trim();
  if (!place) return null;
  if (isUnderItsName(draft)) return pickedAddress(place, area);
  return byHand && text ? pickedAddress({ ...place, formatted: text }, area) : null;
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

/** Takes a place from the list of suggestions. */
export const chosen = (draft: AddressDraft, place: Place): AddressDraft => ({
  text: place.formatted,
  place,
  area: areaOf(draft, place.formatted),
  areaByHand: draft.areaByHand,
});

/** Takes the device's position, whatever was typed. Its name is then looked up. */
export function located(draft: AddressDraft, { lat, lng }: LatLng, label: string): AddressDraft {
  const text = `${label} (${lat.toFixed(5)}, ${lng.toFixed(5)})`;
  const { area, areaByHand } = draft;
  return { text, place: { formatted: text, lat, lng }, area, areaByHand, naming: 'running' };
}

/** Takes a point on the map, for what was typed if anything was. */
export function marked(draft: AddressDraft, point: LatLng, label: string): AddressDraft {
  const typed = isUnderItsName(draft) ? '' : draft.text.trim();
  const next = located(draft, point, label);
  return { ...next, text: typed || next.text, byHand: true };
}

/** Takes the place on the map for what was typed, as if it had been marked there. */
export const kept = (draft: AddressDraft): AddressDraft => ({
  ...draft,
  text: draft.text.trim() || (draft.place?.formatted ?? ''),
  byHand: true,
});

/** Ends the lookup of a place's name. Another name that was typed for it stays. */
export function named(draft: AddressDraft, found: Place | null): AddressDraft {
  if (!found) return { ...draft, area: areaOf(draft, draft.text), naming: 'failed' };
  const text = isUnderItsName(draft) ? found.formatted : draft.text;
  return { ...draft, text, place: found, area: areaOf(draft, found.formatted), naming: undefined };
}

/** On a phone a tap on "save" does not end the typing, so every digit moves the marker. */
export function withCoordinates(
  draft: AddressDraft,
  coordinates: CoordinateTexts,
  label: string,
): AddressDraft {
  const point = typedPoint(coordinates);
  return { ...(point ? marked(draft, point, label) : draft), coordinates };
}

export const withArea = (draft: AddressDraft, change: AreaChoice): AddressDraft => ({
  ...draft,
  area: { ...draft.area, ...change },
  areaByHand: draft.areaByHand || 'aimagKey' in change || 'district' in change,
});
