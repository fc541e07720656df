import type { Account } from '@/admin/shared/account-record';
import { compareMn } from '@/core/format/collator';
import { dotted } from '@/core/format/join';
import type { Address } from '@/core/identity/account';
import type { SelectOption } from '@/design-system';
import { CAPITAL, districtName, districtShort } from '@/domain/platform/geography';

/** What the list is narrowed to. Each level counts only under the one before it. */
export interface Area {
  aimag?: string;
  /** "d:" and a district's key, or "s:" and a soum's name. */
  sub?: string;
  khoroo?: string;
}

export function addressesOf({ profile }: Account): Address[] {
  return [profile.address, profile.personalAddress].filter((address) => address !== undefined);
}

export const aimagOf = ({ aimag, district }: Address) => aimag || (district ? CAPITAL.name : '');

function subOf({ district, soum }: Address): string {
  if (district) return `d:${district}`;
  return soum ? `s:${soum}` : '';
}

const khorooOf = ({ khoroo }: Address) => (khoroo ? String(khoroo) : '');

const isDistrict = (sub: string | undefined) => sub?.startsWith('d:') ?? false;

const subLabel = (sub: string) => (isDistrict(sub) ? districtName(sub.slice(2)) : sub.slice(2));

const khorooLabel = (khoroo: string) => `${khoroo}-р хороо`;

function liesIn(address: Address, { aimag, sub, khoroo }: Area): boolean {
  return (
    aimagOf(address) === aimag &&
    (!sub || subOf(address) === sub) &&
    (!khoroo || khorooOf(address) === khoroo)
  );
}

/** One and the same address has to meet every level. */
export const matchesAddress = (account: Account, area: Area) =>
  !area.aimag || addressesOf(account).some((address) => liesIn(address, area));

/**
 * The chosen key stays an option when no row has it, so that the select shows the active filter.
 */
function optionsOf(keys: string[], chosen: string | undefined, labelOf: (key: string) => string) {
  const distinct = new Set([...keys, chosen ?? ''].filter(Boolean));
  return [...distinct].map((id): SelectOption => ({ id, label: labelOf(id) }));
}

const byLabel = (a: SelectOption, b: SelectOption) => compareMn(a.label, b.label);
const byNumber = (a: SelectOption, b: SelectOption) => Number(a.id) - Number(b.id);

/** What can be chosen at each level, given the levels above it. */
export function areaOptions(accounts: readonly Account[], { aimag, sub, khoroo }: Area) {
  const addresses = accounts.flatMap(addressesOf);
  const inAimag = addresses.filter((address) => liesIn(address, { aimag }));
  const inDistrict = isDistrict(sub) ? inAimag.filter((address) => subOf(address) === sub) : [];

  return {
    aimags: optionsOf(addresses.map(aimagOf), aimag, String).sort(byLabel),
    subs: optionsOf(inAimag.map(subOf), sub, subLabel).sort(byLabel),
    khoroos: optionsOf(inDistrict.map(khorooOf), khoroo, khorooLabel).sort(byNumber),
  };
}

/** "СБД · 4-р хороо", from the account's first address. */
export function areaLine(account: Account): string {
  const [address] = addressesOf(account);
  if (!address) return '—';

  const { district, soum, aimag, formatted } = address;
  const khoroo = khorooOf(address);
  const place = district ? districtShort(district) || districtName(district) : soum || aimag;
  return dotted(place, khoroo && khorooLabel(khoroo)) || formatted || '—';
}
