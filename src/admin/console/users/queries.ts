import { useMemo } from 'react';

import { accountName, accountRecord } from '@/admin/shared/account-record';
import { planRecord, type PlanHolder } from '@/admin/shared/plans/records';
import { lastCreatedFirst, newestFirst } from '@/core/format/calendar';
import {
  combineReads,
  isAnswered,
  useLiveDoc,
  useLiveQuery,
  type ReadStatus,
} from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchRecord } from '@/core/backend/read-once';
import { EMPTY_WALLET, walletRecord, type Wallet } from '@/domain/wallet/records';

import { archivedRow, archiveRecord, type AdminUserRow, type Archive } from './records';

const MAX_ROWS = 200;

export const USER_FILTERS = [
  { value: 'all', label: 'Бүгд' },
  { value: 'org', label: 'Байгууллага' },
  { value: 'center', label: 'Дахивар нөөцийн цэг' },
  { value: 'regular', label: 'Хувь хүн' },
  { value: 'child', label: 'Сурагч' },
  { value: 'collector', label: 'Бүртгэгч' },
  { value: 'suspended', label: 'Түдгэлзсэн' },
  { value: 'deleted', label: 'Устгасан' },
] as const;
export type UserFilter = (typeof USER_FILTERS)[number]['value'];

export type UserList = ReadStatus & { rows: readonly AdminUserRow[] };

function accountsOf(filter: Exclude<UserFilter, 'deleted'>): QuerySpec {
  const all = { from: ['users'], limit: MAX_ROWS } satisfies QuerySpec;
  if (filter === 'all') return all;
  return { ...all, where: [[filter === 'suspended' ? 'status' : 'type', '==', filter]] };
}

const lastDeletedFirst = newestFirst((archive: Archive) => archive.deletedAt);

/** The accounts or archives of one filter, newest first. They are sorted here: a query's order would leave out the undated. */
export function useUserList(filter: UserFilter): UserList {
  const deleted = filter === 'deleted';
  const accounts = useLiveQuery(accountRecord, deleted ? null : accountsOf(filter), {
    keepOnError: true,
  });
  const archives = useLiveQuery(
    archiveRecord,
    deleted ? { from: ['deletedUsers'], limit: MAX_ROWS } : null,
  );

  const rows = useMemo(
    () =>
      deleted
        ? [...archives.rows].sort(lastDeletedFirst).map(archivedRow)
        : [...accounts.rows].sort(lastCreatedFirst),
    [deleted, accounts.rows, archives.rows],
  );
  return { ...combineReads(accounts, archives), rows };
}

export const fetchAccount = (uid: string): Promise<AdminUserRow | null> =>
  fetchRecord(accountRecord, ['users', uid]);

export type Balances = Pick<Wallet, 'balanceMnt' | 'pointsBalance'>;

/** A live account's money and points; absent until they have been read. */
export function useBalances(user: AdminUserRow | undefined) {
  const uid = user?.archive ? undefined : user?.uid;
  const { data: wallet, ...status } = useLiveDoc(walletRecord, ['wallets', uid]);
  const balances: Balances | undefined = isAnswered(status) ? (wallet ?? EMPTY_WALLET) : undefined;
  return { balances, ...status };
}

/** An account with its current plan. Staff and deleted accounts have no such holder. */
export function usePlanHolder(user: AdminUserRow | undefined) {
  const member = user && !user.archive && user.type !== 'admin' ? user : undefined;
  // Read separately: a grant can take the account off the suspended list, and its row then goes
  // stale.
  const { data: account } = useLiveDoc(accountRecord, ['users', member?.uid]);
  const subId = (account ?? member)?.currentSubscriptionId;
  const { data: sub, ...status } = useLiveDoc(planRecord, ['subscriptions', subId]);
  const holder: PlanHolder | undefined = member && {
    userUid: member.uid,
    userName: accountName(member),
    subId,
    sub,
  };
  return { holder, ...status };
}
