import type { Commission } from '@/admin/shared/commissions';
import { sumBy } from '@/core/format/numbers';
import { redeemablePoints } from '@/domain/payments/points';
import { isDebit, type PointsEntryType } from '@/domain/wallet/ledger-entries';
import {
  EMPTY_WALLET,
  type PointsEntry,
  type Transaction,
  type Wallet,
} from '@/domain/wallet/records';

import { now } from './engine/clock';
import { collection, type Stored } from './engine/collection';
import { addToCollected, landingStats } from './engine/platform';
import { refuse } from './engine/refusal';
import { isSwitchedOn, setting } from './engine/settings';

type StoredWallet = Stored<Wallet, 'uid'>;
type Total = {
  [Name in keyof StoredWallet]-?: StoredWallet[Name] extends number ? Name : never;
}[keyof StoredWallet];

type Booking = Omit<Stored<Transaction, 'txId' | 'documentPath' | 'walletUid'>, 'type'> & {
  type: 'order_credit' | 'dropoff_credit' | 'haul_credit' | 'payout' | 'commission' | 'adjustment';
};

type PointsBooking = Stored<PointsEntry, 'entryId'> & { type: PointsEntryType };

export const wallets = collection<StoredWallet>('wallets');

export const commissions = collection<Stored<Commission, 'commissionId'>>('commissions');

export const transactionsOf = (uid: string) =>
  collection<Stored<Transaction, 'txId' | 'documentPath'>>(`wallets/${uid}/transactions`);

const changeMnt = (booking: Pick<Transaction, 'type' | 'amountMnt'>) =>
  Math.abs(booking.amountMnt) * (isDebit(booking) ? -1 : 1);

/** The accounts whose balance is not the sum of their transactions. There must never be one. */
export const unbalancedWallets = () =>
  wallets
    .where(({ id, balanceMnt }) => balanceMnt !== sumBy(transactionsOf(id).all(), changeMnt))
    .map(({ id }) => id);

/** An account's wallet, which is opened on first use. */
export function walletOf(uid: string) {
  const { uid: _, ...empty } = EMPTY_WALLET;
  return { ...empty, ...(wallets.get(uid) ?? wallets.set(uid, empty)) };
}

/** Adds to a wallet's running totals. The two balances change only through their ledgers. */
export function addToTotals(uid: string, amounts: Partial<Record<Total, number>>): void {
  const wallet = walletOf(uid);
  const sums = Object.entries(amounts).map(([name, amount]) => [
    name,
    Number(Reflect.get(wallet, name)) + amount,
  ]);
  wallets.update(uid, { ...Object.fromEntries(sums), updatedAt: now() });
}

/**
 * Moves money and writes its transaction, whose id it returns. `amountMnt` is positive, but for an
 * adjustment that takes money out. A `dedupeKey` is booked only once. Fees that were kept of a
 * credit go into `commissions`.
 */
export function bookMoney(uid: string, booking: Booking): string {
  const { dedupeKey, platformFeeMnt, bylFeeMnt = 0, createdAt = now() } = booking;
  const earlier = dedupeKey && transactionsOf(uid).find({ dedupeKey });
  if (earlier) return earlier.id;

  const change = changeMnt(booking);
  if (walletOf(uid).balanceMnt + change < 0) {
    refuse('failed-precondition', 'Үлдэгдэл хүрэлцэхгүй байна.');
  }
  const earned = booking.type.endsWith('_credit') ? change : 0;
  addToTotals(uid, { balanceMnt: change, lifetimeEarnedMnt: earned });
  if (earned > 0) addToCollected('totalPaidMnt', earned);
  if (platformFeeMnt !== undefined) {
    commissions.add({ platformFee: platformFeeMnt, bylFee: bylFeeMnt, createdAt });
  }
  return transactionsOf(uid).add({ ...booking, walletUid: uid, createdAt }).id;
}

/** Moves points (negative to spend) and writes their entry. A refund undoes spending. */
export function bookPoints(uid: string, entry: PointsBooking): void {
  const { type, points, createdAt = now() } = entry;
  if (points === 0) return;
  if (walletOf(uid).pointsBalance + points < 0) {
    refuse('failed-precondition', 'Оноо хүрэлцэхгүй байна.');
  }
  const spending = points < 0 || type === 'refund';
  addToTotals(uid, {
    pointsBalance: points,
    ...(spending ? { lifetimePointsSpent: -points } : { lifetimePointsEarned: points }),
  });
  collection(`wallets/${uid}/pointsLedger`).add({ ...entry, createdAt });
}

/** Grants the points that a transaction of this amount earns, and returns how many. */
export function awardPoints(
  uid: string,
  { amountMnt, ...entry }: Omit<PointsBooking, 'points'> & { amountMnt: number },
): number {
  if (!isSwitchedOn('pointsEnabled')) return 0;
  const points = Math.floor((amountMnt * setting('pointsEarnRatePercent')) / 100);
  bookPoints(uid, { ...entry, points });
  return points;
}

/** Takes the points that a buyer puts towards a price, and returns the discount they give. */
export function redeemPoints(
  uid: string,
  { priceMnt, ...entry }: PointsBooking & { priceMnt: number },
): number {
  const settings = landingStats();
  const { points } = entry;
  const most = redeemablePoints(priceMnt, walletOf(uid).pointsBalance, settings);
  if (!Number.isInteger(points) || points < 0 || points > most) {
    refuse('failed-precondition', 'Ашиглах оноо хэтэрсэн байна.');
  }
  bookPoints(uid, { ...entry, points: -points });
  return Math.round(points * settings.pointsRedemptionValueMnt);
}
