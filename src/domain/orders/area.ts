import { commaJoined } from '@/core/format/join';
import {
  CAPITAL,
  deriveDistrictKey,
  districtName,
  districtShort,
  isDistrictKey,
  type DistrictKey,
} from '@/domain/platform/geography';

import type { PickupOrder } from './records';

type Placed = Partial<Pick<PickupOrder, 'addressFormatted' | 'addressArea'>>;

// "хороолол" is a housing estate, not a khoroo.
const KHOROO_IN_TEXT = /(\d{1,2})\s*-?\s*р?\s*хороо(?!лол)/;

export const orderAddressLine = (order: Placed): string => order.addressFormatted?.trim() ?? '';

/** The capital district that the order's address text names. */
export const orderDistrict = (order: Placed): DistrictKey | null =>
  deriveDistrictKey(order.addressFormatted);

/** "District, khoroo" in the capital and "aimag, soum" elsewhere; the address text fills what the area lacks. */
export function orderAreaLabel(order: Placed, { short = false } = {}): string {
  const area = order.addressArea;
  const storedDistrict = isDistrictKey(area?.district) ? area.district : null;

  if (area?.aimag && area.aimag !== CAPITAL.name && !storedDistrict) {
    return commaJoined(`${area.aimag} аймаг`, area.soum && `${area.soum} сум`);
  }

  const district = storedDistrict ?? orderDistrict(order);
  const khoroo =
    area?.khoroo ?? Number(KHOROO_IN_TEXT.exec(order.addressFormatted ?? '')?.[1] ?? 0);
  return commaJoined(
    district && (short ? districtShort(district) : `${districtName(district)} дүүрэг`),
    khoroo > 0 && `${khoroo}-р хороо`,
  );
}
