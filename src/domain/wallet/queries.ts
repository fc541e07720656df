import { useMemo, useState } from 'react';

import { combineReads, useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { StreamPool, useStream, type Source } from '@/core/backend/stream';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useUid } from '@/core/identity/use-auth';
import { useSorted } from '@/core/use-sorted';

import { latestWeekFirst } from './payout-reports';
import {
  bankAccountRecord,
  EMPTY_WALLET,
  payoutReportRecord,
  pointsEntryRecord,
  transactionRecord,
  walletRecord,
  type Transaction,
} from './records';

const TRANSACTIONS_PAGE = 20;
const POINTS_LEDGER_LIMIT = 100;

/** The account's wallet document. After a failed read it keeps what was last received. */
export function useWalletRecord() {
  const { data, ...status } = useLiveDoc(walletRecord, ['wallets', useUid()], {
    keepOnError: true,
  });
  return { wallet: data ?? EMPTY_WALLET, received: data !== null, ...status };
}

/** The account's money. With an `error` the amounts are zeros that must not be shown as real. */
export function useWallet() {
  const { data, ...status } = useLiveDoc(walletRecord, ['wallets', useUid()]);
  const wallet = data ?? EMPTY_WALLET;
  return {
    balance: wallet.balanceMnt,
    lifetimeEarned: wallet.lifetimeEarnedMnt,
    lifetimePaidOut: wallet.lifetimePaidOutMnt,
    lifetimePaid: wallet.lifetimePaidMnt,
    pendingPayout: wallet.pendingPayoutAmountMnt,
    pendingPayoutReportId: wallet.pendingPayoutReportId,
    isPayoutPending: Boolean(wallet.pendingPayoutReportId),
    updatedAt: wallet.updatedAt,
    ...status,
  };
}

/** The account's transactions, newest first, in a window that `loadMore` widens. */
export function useTransactions() {
  const uid = useUid();
  const [widened, setWidened] = useState({ uid, size: TRANSACTIONS_PAGE });
  const size = widened.uid === uid ? widened.size : TRANSACTIONS_PAGE;
  const { rows, ...status } = useLiveQuery(
    transactionRecord,
    { from: ['wallets', uid, 'transactions'], orderBy: ['createdAt', 'desc'], limit: size },
    { keepOnError: true, keepWithin: uid },
  );

  // Until a wider window has answered, the rows are those of a narrower one that was full.
  const answered = !status.loading && !status.error;
  const hasMore = answered
    ? rows.length === size
    : rows.length > 0 && rows.length % TRANSACTIONS_PAGE === 0;

  function loadMore() {
    if (hasMore) setWidened({ uid, size: size + TRANSACTIONS_PAGE });
  }

  return { transactions: rows, hasMore, loadMore, ...status };
}

/** The points balance alone, for the screens that have no use for the ledger. 0 until known. */
export const usePointsBalance = () => useWalletRecord().wallet.pointsBalance;

/** The account's points and their latest entries. `error` means a read failed with nothing to show. */
export function useMyPoints() {
  const { wallet, received, ...walletRead } = useWalletRecord();
  const { rows, ...ledgerRead } = useLiveQuery(
    pointsEntryRecord,
    {
      from: ['wallets', useUid(), 'pointsLedger'],
      orderBy: ['createdAt', 'desc'],
      limit: POINTS_LEDGER_LIMIT,
    },
    { keepOnError: true },
  );
  const ledger = useSorted(rows, lastCreatedFirst);

  return {
    balance: wallet.pointsBalance,
    lifetimeEarned: wallet.lifetimePointsEarned,
    lifetimeSpent: wallet.lifetimePointsSpent,
    ledger,
    ...combineReads(walletRead, ledgerRead),
    error: (received ? null : walletRead.error) ?? (rows.length > 0 ? null : ledgerRead.error),
  };
}

/** The account's bank accounts, oldest first. `useBankAccounts` adds the writes. */
export function useBankAccountList() {
  const { rows, ...status } = useLiveQuery(
    bankAccountRecord,
    { from: ['users', useUid(), 'bankAccounts'], orderBy: ['createdAt', 'asc'] },
    { keepOnError: true },
  );
  return { accounts: rows, ...status };
}

/** The account's payout reports, latest week first. */
export function useMyPayoutReports() {
  const { rows, ...status } = useLiveQuery(payoutReportRecord, {
    from: ['payoutReports'],
    where: [['userUid', '==', useUid()]],
  });
  const reports = useMemo(() => latestWeekFirst(rows), [rows]);
  return { reports, ...status };
}

/** One payout report; null when there is none, or none in a state that this app knows. */
export function usePayoutReport(reportId: string | undefined) {
  const { data, ...status } = useLiveDoc(payoutReportRecord, ['payoutReports', reportId]);
  return { report: data?.status ? data : null, ...status };
}

const transactionSets = new StreamPool<Transaction[]>();

function transactionSet(uid: string, ids: readonly string[]): Source<Transaction[]> {
  const readOne = (id: string) =>
    fetchDoc(transactionRecord, ['wallets', uid, 'transactions', id]).catch(() => null);

  return {
    key: JSON.stringify([uid, ids]),
    open(sink) {
      void Promise.all(ids.map(readOne)).then((rows) =>
        sink.answer(
          rows.filter((row) => row !== null),
          true,
        ),
      );
      // A stream without readers has left its pool, so a late answer reaches nobody.
      return () => {};
    },
  };
}

/** These of the account's transactions, read once and in this order, less any that cannot be read. */
export function useTransactionsById(ids: readonly string[]) {
  const uid = useUid();
  const source = uid && ids.length > 0 ? transactionSet(uid, ids) : null;
  const { value = [], loading } = useStream(transactionSets, source);
  return { transactions: value, loading };
}
