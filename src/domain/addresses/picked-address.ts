import { pointOf, type LatLng } from '@/core/geo';
import type { Address } from '@/core/identity/account';
import { AIMAGS, CAPITAL, deriveDistrictKey } from '@/domain/platform/geography';

/** A text with its point on the map. */
export interface Place extends LatLng {
  formatted: string;
}

/** What the address picker's area fields hold. */
export interface AreaChoice {
  aimagKey?: string;
  district?: string;
  khoroo?: number;
  soum?: string;
  detail?: string;
}

/** The address picker's value. Parts that are empty are absent. */
export interface PickedAddress extends Place, AreaChoice {
  aimag?: string;
}

/** What `setMainAddress` and `setPersonalAddress` take. */
export type AddressArgument = Omit<PickedAddress, 'aimagKey'>;

/** True once the area is known down to the khoroo in the capital, or to the soum elsewhere. */
export function isGeographyComplete(value: AreaChoice | null): boolean {
  if (!value?.aimagKey) return false;
  return Boolean(value.aimagKey === CAPITAL.key ? value.district && value.khoroo : value.soum);
}

/** Joins a place with the parts of the choice that belong to its area. */
export function pickedAddress({ formatted, lat, lng }: Place, choice: AreaChoice): PickedAddress {
  const { district, khoroo, soum } = choice;
  const aimag = AIMAGS.find(({ key }) => key === choice.aimagKey);
  const detail = choice.detail?.trim();
  return {
    formatted,
    lat,
    lng,
    ...(aimag && { aimagKey: aimag.key, aimag: aimag.name }),
    ...(aimag === CAPITAL && district && { district }),
    ...(aimag === CAPITAL && khoroo && { khoroo }),
    ...(aimag && aimag !== CAPITAL && soum && { soum }),
    ...(detail && { detail }),
  };
}

/** The area that a place's name tells, with what was chosen within it before. */
export function areaNamedIn(place: string, before: AreaChoice): AreaChoice {
  // The last part counts, for a soum may share another aimag's name. "Сүхбаатар" means the district.
  const aimag = place
    .split(',')
    .map((part) => part.trim().replace(/ аймаг$/, ''))
    .map((part) => AIMAGS.find(({ name }) => name === part && !deriveDistrictKey(name)))
    .findLast(Boolean);
  const elsewhere = aimag && aimag !== CAPITAL;
  const district = elsewhere ? undefined : (deriveDistrictKey(place) ?? undefined);
  const aimagKey = district ? CAPITAL.key : aimag?.key;
  if (aimagKey === before.aimagKey && district === before.district) return before;
  return { aimagKey, district, detail: before.detail };
}

/** A saved address as the picker's value; null without a point to show. */
export function editableAddress(saved: Address | null): PickedAddress | null {
  const point = pointOf(saved);
  if (!saved || !point) return null;
  const aimag = saved.district ? CAPITAL : AIMAGS.find(({ name }) => name === saved.aimag);
  const place = { formatted: saved.formatted ?? '', ...point };
  return pickedAddress(place, { ...saved, aimagKey: aimag?.key });
}

/** The value as the server takes it, without the picker's own key. */
export const addressArgument = ({ aimagKey, ...address }: PickedAddress): AddressArgument =>
  address;

export type CoordinateTexts = Record<keyof LatLng, string>;

/** The number in a coordinate field, with a point or a comma; NaN for anything else. */
const degreesIn = (text: string) => (text.trim() ? Number(text.replace(',', '.')) : NaN);

/** The point typed into the coordinate fields; null unless both hold a number in range. */
export const typedPoint = ({ lat, lng }: CoordinateTexts): LatLng | null =>
  pointOf({ lat: degreesIn(lat), lng: degreesIn(lng) });
