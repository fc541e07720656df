import type { SearchTexts } from '@/admin/kit';
import { userTypeLabel } from '@/admin/shared/account-labels';
import type { Account } from '@/admin/shared/account-record';
import { commaJoined, spaced } from '@/core/format/join';
import type { Address } from '@/core/identity/account';
import { lookup } from '@/core/lookup';
import type { PillTone } from '@/design-system';
import { districtName } from '@/domain/platform/geography';

import { addressesOf, aimagOf } from './areas';

const USER_STATUS_LABEL = {
  active: 'Идэвхтэй',
  pending: 'Хүлээгдэж',
  suspended: 'Түдгэлзсэн',
  deleted: 'Устгасан',
};

const USER_STATUS_TONE: Record<string, PillTone> = {
  active: 'green',
  pending: 'amber',
  suspended: 'red',
};

/** In Mongolian; the raw key for a status without a label. */
export const userStatusLabel = (status: string) => lookup(USER_STATUS_LABEL, status) ?? status;

export const userStatusTone = (status: string) => lookup(USER_STATUS_TONE, status) ?? 'neutral';

export const isSuspended = ({ status }: Account) => status === 'suspended';

function flagsOf(account: Account) {
  const { kycRejectionCount, disputeStrikeCount, kycStatus } = account;
  return [
    kycRejectionCount > 0 && `${kycRejectionCount} татгалзал`,
    disputeStrikeCount > 0 && `${disputeStrikeCount} анхааруулга`,
    isSuspended(account) && 'Түдгэлзсэн',
    kycStatus === 'rejected' && 'KYC татгалзсан',
  ];
}

/** What staff should know about an account, in both languages; empty when there is nothing. */
export const warningsOf = (account: Account) => commaJoined(...flagsOf(account));

function addressText(address: Address): string {
  const { formatted, soum, district, khoroo } = address;
  return spaced(
    formatted,
    aimagOf(address),
    soum,
    districtName(district),
    khoroo ? `${khoroo} хороо` : '',
  );
}

/** One text, so that a search may run from one field into the next. */
export const userSearchTexts: SearchTexts<Account> = (account) => [
  spaced(
    account.displayName,
    account.email,
    account.phone,
    account.uid,
    userTypeLabel(account.type),
    userStatusLabel(account.status),
    ...flagsOf(account),
    ...addressesOf(account).map(addressText),
  ),
];
