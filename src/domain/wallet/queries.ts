import { useMemo, useState } from 'react';

import {
  combineReads,
  isAnswered,
  unlessDenied,
  useLiveDoc,
  useLiveQuery,
} from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { useFetched } from '@/core/backend/use-fetched';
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
} from './records';

const TRANSACTIONS_PAGE = 20;
const POINTS_LEDGER_LIMIT = 100;

/** The account's wallet document. After a failed read it keeps what was last received. */
export function useWalletRecord() {
  const { data, ...status } = useLiveDoc(walletRecord, ['wallets', useUid()], {
    keepOnError: true,
  });
  return { wallet: data ?? EMPTY_WALLET, known: data !== null || isAnswered(status), ...status };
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

  // Until a wider window has loaded, the rows are those of a narrower one that was full.
  const hasMore = isAnswered(status)
    ? rows.length === size
    : rows.length > 0 && rows.length % TRANSACTIONS_PAGE === 0;

  function loadMore() {
    if (hasMore) setWidened({ uid, size: size + TRANSACTIONS_PAGE });
  }

  return { transactions: rows, hasMore, loadMore, ...status };
}

/** The points balance alone, for the screens that have no use for the ledger; undefined until known. */
export function usePointsBalance(): number | undefined {
  const { wallet, known } = useWalletRecord();
  return known ? wallet.pointsBalance : undefined;
}

/** The account's points and their latest entries. `error` means a read failed with nothing to show. */
export function useMyPoints() {
  const { wallet, known, ...walletRead } = useWalletRecord();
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
    balanceKnown: known,
    balance: wallet.pointsBalance,
    lifetimeEarned: wallet.lifetimePointsEarned,
    lifetimeSpent: wallet.lifetimePointsSpent,
    ledger,
    ...combineReads(walletRead, ledgerRead),
    error: (known ? null : walletRead.error) ?? (rows.length > 0 ? null : ledgerRead.error),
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

async function fetchTransactions(uid: string | undefined, ids: readonly string[]) {
  const failures: Error[] = [];
  const readOne = (id: string) =>
    fetchDoc(transactionRecord, ['wallets', uid, 'transactions', id], { confirmed: true }).catch(
      (error: Error) => void (unlessDenied(error) && failures.push(error)),
    );
  const found = (await Promise.all(ids.map(readOne))).flatMap((row) => row ?? []);
  // One that fails hides no other, but when nothing could be read, that is not "none".
  if (found.length === 0 && failures[0]) throw failures[0];
  return found;
}

/** These of the account's transactions, read once and in this order, less any that cannot be read. */
export function useTransactionsById(ids: readonly string[]) {
  const uid = useUid();
  const key = JSON.stringify([uid, ids]);
  const { data = [], ...status } = useFetched(key, () => fetchTransactions(uid, ids));
  return { transactions: data, ...status };
}
