import { useMemo } from 'react';

import { accountName, accountRecord } from '@/admin/shared/account-record';
import { planRecord, type PlanHolder } from '@/admin/shared/plans/records';
import { lastCreatedFirst, newestFirst } from '@/core/format/calendar';
import { combineReads, useLiveDoc, useLiveQuery, type ReadStatus } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchRecord } from '@/core/backend/read-once';
import { EMPTY_WALLET, walletRecord } from '@/domain/wallet/records';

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

export function usePoints(uid: string) {
  const { data: wallet, ...read } = useLiveDoc(walletRecord, ['wallets', uid]);
  return { points: (wallet ?? EMPTY_WALLET).pointsBalance, ...read };
}

/** An account with its current plan. Staff and deleted accounts have no such holder. */
export function usePlanHolder(user: AdminUserRow | undefined) {
  const member = user && !user.archive && user.type !== 'admin' ? user : undefined;
  const { data: sub, ...status } = useLiveDoc(planRecord, [
    'subscriptions',
    member?.currentSubscriptionId,
  ]);
  const holder: PlanHolder | undefined = member && {
    userUid: member.uid,
    userName: accountName(member),
    sub,
  };
  return { holder, ...status };
}
