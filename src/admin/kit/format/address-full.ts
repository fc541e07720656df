import { commaJoined } from '@/core/format/join';
import type { Address } from '@/core/identity/account';
import { CAPITAL, districtName } from '@/domain/platform/geography';

/** "Улаанбаатар, Сүхбаатар дүүрэг, 4-р хороо", in both languages. */
export function addressFull(address: Partial<Address> | null | undefined): string {
  const { aimag, district, soum, khoroo, detail, formatted } = address ?? {};
  const line = commaJoined(
    aimag || (district && CAPITAL.name),
    district ? `${districtName(district)} дүүрэг` : soum,
    khoroo ? `${khoroo}-р хороо` : undefined,
    detail,
  );
  return line || formatted || '—';
}
