import { isAnswered } from '@/core/backend/live';
import { initialsOf } from '@/core/format/initials';
import { commaJoined } from '@/core/format/join';
import { distanceKm } from '@/core/geo';
import type { Translate } from '@/core/language/translate';
import type { Origin } from '@/domain/addresses/use-origin-location';
import { CAPITAL, deriveDistrictKey, districtName } from '@/domain/platform/geography';

import type { Center, LocatedCenter } from './records';

type Whereabouts = Pick<Center, 'district' | 'aimag' | 'soum' | 'address'>;

/** "250 м" below a kilometre, "1.4 км" from there on. */
export function formatDistance(km: number): string {
  return km < 1 ? `${Math.round(km * 1000)} м` : `${km.toFixed(1)} км`;
}

/** How far the account is from a buying point; "…" until it is known where to measure from. */
export const centerDistance = ({ address }: LocatedCenter, { origin, read }: Origin): string =>
  isAnswered(read) ? formatDistance(distanceKm(address, origin)) : '…';

/** The one or two capitals on a buying point's avatar. */
export const centerInitials = (name: string) => initialsOf(name, 'Т');

/** The address text may name a district's namesake elsewhere, so a stored aimag goes before it. */
const districtOf = ({ district, aimag, address }: Whereabouts) =>
  district || (aimag && aimag !== CAPITAL.name ? null : deriveDistrictKey(address?.formatted));

const provinceOf = (center: Whereabouts) => commaJoined(center.aimag, center.soum);

/** The area on a card and on the center's page, translated. */
export function centerDistrictLabel(center: Whereabouts, t: Translate): string {
  const district = districtOf(center);
  const province = provinceOf(center);
  if (!district && province) return t(province);
  return `${t(districtName(district) || CAPITAL.name)} ${t('дүүрэг')}`;
}

/** The place line on the map's card, in Mongolian. */
export function centerLocationLabel(center: Whereabouts): string {
  const district = districtOf(center);
  if (district) return `${districtName(district)} дүүрэг`;
  return provinceOf(center) || center.address?.formatted || CAPITAL.name;
}
