import type { AccountType } from '@/core/identity/account';

/** The account types that keep each of the two saved addresses. */
export const ADDRESS_OWNERS = {
  work: ['org', 'center'],
  personal: ['regular', 'child', 'collector', 'org'],
} as const satisfies Record<string, readonly AccountType[]>;

export type AddressKind = keyof typeof ADDRESS_OWNERS;
