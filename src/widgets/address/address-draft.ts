import { distanceKm, type LatLng } from '@/core/geo';
import {
  areaNamedIn,
  pickedAddress,
  typedPoint,
  type AreaChoice,
  type CoordinateTexts,
  type PickedAddress,
  type Place,
} from '@/domain/addresses/picked-address';

/** An address while it is being picked. */
export interface AddressDraft {
  /** The place on the map. */
  place: Place | null;
  /** Where the place was that came with the form, as long as its area and flat are still in use. */
  saved?: LatLng;
  /** Its area was changed, and the place has yet to be marked again. */
  leftBehind?: boolean;
  /** The place was marked on the map or by its coordinates. */
  byHand?: boolean;
  /** What was typed since. It renames a place marked by hand; over any other it is a search. */
  typed?: string;
  area: AreaChoice;
  /** The area was chosen by hand, and no longer follows the place. */
  areaByHand?: boolean;
  /** The detail was typed here, and goes along to another place. */
  detailByHand?: boolean;
  /** The coordinates while they are being typed. */
  coordinates?: CoordinateTexts;
  /** What stood before that typing. Coordinates that make no point lead back to it. */
  before?: AddressDraft;
  /** How the lookup of the place's name stands. */
  naming?: 'running' | 'failed';
}

/** Starts from the form's address, with what was entered before the form had one. */
export const draftOf = (value: PickedAddress | null, entered?: AddressDraft): AddressDraft => ({
  ...entered,
  before: undefined,
  place: value,
  saved: value ?? undefined,
  typed: undefined,
  area: { ...value, ...entered?.area },
});

/** Null during a search, for a place that was left behind, and while it may yet get another name. */
export function addressOf({ place, leftBehind, byHand, typed, area, naming }: AddressDraft) {
  if (!place || leftBehind || naming === 'running') return null;
  const formatted = typed?.trim() ?? place.formatted;
  const isName = formatted === place.formatted || (byHand && formatted);
  return isName ? pickedAddress({ ...place, formatted }, area) : null;
}

/** False once the form holds another place than the draft has led to. */
export function hasLedTo(draft: AddressDraft, value: PickedAddress | null): boolean {
  const own = addressOf(draft);
  return own?.formatted === value?.formatted && own?.lat === value?.lat && own?.lng === value?.lng;
}

/** What the search box holds. */
export const textOf = ({ typed, place }: AddressDraft) => typed ?? place?.formatted ?? '';

/** What the coordinate fields hold. */
export const coordinatesOf = ({ coordinates, place }: AddressDraft): CoordinateTexts =>
  coordinates ?? { lat: String(place?.lat ?? ''), lng: String(place?.lng ?? '') };

const areaOf = ({ area, areaByHand }: AddressDraft, name: string) =>
  areaByHand ? area : areaNamedIn(name, area);

/** Leaves the place for another. The khoroo or soum and the flat that came with it stay behind. */
const leaving = (draft: AddressDraft): AddressDraft => ({
  ...draft,
  area: {
    ...draft.area,
    ...(!draft.areaByHand && { khoroo: undefined, soum: undefined }),
    ...(!draft.detailByHand && { detail: undefined }),
  },
});

/** Takes a place from the list of suggestions. */
export const chosen = (draft: AddressDraft, place: Place): AddressDraft => ({
  place,
  area: areaOf(leaving(draft), place.formatted),
  areaByHand: draft.areaByHand,
  detailByHand: draft.detailByHand,
});

/** Nothing, or coordinates, alone or at the end of a text: no name to keep for another point. */
const NO_NAME = /^$|(^|\()-?\d+(\.\d+)?, *-?\d+(\.\d+)?\)?$/;

/** How far a saved place can be corrected. Farther away lies another. */
const CORRECTION_KM = 1;

/**
 * Takes a point on the map. Unless its name is found, the text in the box and the area stay. Only a
 * search, or a point far from the saved one, makes it another place, which leaves the old name and
 * flat behind.
 */
export function marked(draft: AddressDraft, { lat, lng }: LatLng, label: string): AddressDraft {
  const { saved, leftBehind, typed, byHand, areaByHand, detailByHand } = draft;
  // Changing the area of a saved place empties the box too.
  const isSearch = !byHand && (leftBehind ? typed?.trim() : typed !== undefined);
  const isAnother = isSearch || (saved && distanceKm(saved, { lat, lng }) > CORRECTION_KM);
  const text = (isAnother ? (typed ?? '') : textOf(draft)).trim();
  const formatted = NO_NAME.test(text) ? `${label} (${lat.toFixed(5)}, ${lng.toFixed(5)})` : text;
  const { area } = isAnother ? leaving(draft) : draft;
  const typedArea = areaOf({ ...draft, area }, typed ?? '');
  return {
    place: { formatted, lat, lng },
    saved: isAnother ? undefined : saved,
    byHand: true,
    area: typedArea.aimagKey ? typedArea : area,
    areaByHand,
    detailByHand,
    naming: 'running',
  };
}

/** Takes the device's position. Neither a search nor the old address names it. */
export const located = (draft: AddressDraft, point: LatLng, label: string): AddressDraft => ({
  ...marked({ ...leaving(draft), saved: undefined, typed: '' }, point, label),
  byHand: false,
});

/** Takes the place on the map for what was typed, as if it had been marked there. */
export const kept = (draft: AddressDraft): AddressDraft => ({
  ...draft,
  leftBehind: false,
  typed: draft.typed?.trim() || undefined,
  byHand: true,
});

/** Ends the lookup of a place's name. Without one, only a marked place keeps the area it had. */
export const named = (draft: AddressDraft, found: Place | null): AddressDraft =>
  found
    ? { ...draft, place: found, area: areaOf(draft, found.formatted), naming: undefined }
    : { ...draft, area: draft.byHand ? draft.area : areaOf(draft, ''), naming: 'failed' };

/** On a phone a tap on "save" does not end the typing, so every digit moves the marker. */
export function withCoordinates(
  draft: AddressDraft,
  coordinates: CoordinateTexts,
  label: string,
): AddressDraft {
  const { before = draft } = draft;
  const point = typedPoint(coordinates);
  return { ...(point ? marked(before, point, label) : before), coordinates, before };
}

/** Whether a change replaces a part of the area, and does not just add what was missing. */
const isMove = ({ area }: AddressDraft, { detail, ...change }: AreaChoice) =>
  Object.entries(change).some(([part, value]) => {
    const old = area[part as keyof AreaChoice];
    return old !== undefined && old !== value;
  });

/** Another area does not move a saved place along: it is searched for or marked anew. */
export const withArea = (draft: AddressDraft, change: AreaChoice): AddressDraft => ({
  ...draft,
  ...(draft.saved &&
    !draft.byHand &&
    isMove(draft, change) && { leftBehind: true, typed: addressOf(draft) ? '' : draft.typed }),
  area: { ...draft.area, ...change },
  areaByHand: draft.areaByHand || 'aimagKey' in change || 'district' in change,
  detailByHand: draft.detailByHand || 'detail' in change,
  before: undefined,
});
