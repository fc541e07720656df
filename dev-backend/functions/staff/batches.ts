/*
 * Gathers the credits that wallets received for sold loads into one settlement batch a week, which
 * staff open and later mark with its outcome. `soldLoads` derives its rows from the wallets'
 * transactions, and `openBatch` sums those of one week into a stored record. The totals are fixed
 * when the batch is opened, and marking it changes the status alone.
 */
import type * as calls from '@/admin/operations/batches/calls';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import { sumBy } from '@/core/format/numbers';

import { mondayOf, now } from '../../engine/clock';
import { collection, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { transactionsOf, wallets } from '../../ledger';
import { staffFunction } from './staff-function';

/**
 * Leaves out 'pending', so a batch that has been marked cannot be put back to its first state.
 */
const MARKS: calls.BatchMark[] = ['completed', 'partial', 'failed'];

/** Keyed by the week, so that a week has one batch at most. */
export const settlementBatches =
  collection<Stored<SettlementBatch, 'batchId'>>('settlementBatches');

/** Every wallet's credits for loads sold, each with its week and the fees that were kept of it. */
export const soldLoads = () =>
  wallets
    .all()
    .flatMap(({ id }) => transactionsOf(id).all())
    .filter(({ type }) => type === 'order_credit' || type === 'dropoff_credit')
    .map(({ createdAt = now(), platformFeeMnt = 0, bylFeeMnt = 0, ...credit }) => ({
      ...credit,
      weekOf: mondayOf(createdAt),
      feeMnt: platformFeeMnt + bylFeeMnt,
    }));

/**
 * Checks neither the day nor whether the week already has a batch, so a caller must do both first.
 * The wallet holds the amount after fees, so the gross adds them back: a credit of 9000 with fees
 * of 1000 counts as 10000 gross and 1000 commission.
 */
export function openBatch(weekOf: string, createdAt = now()) {
  const loads = soldLoads().filter((load) => load.weekOf === weekOf);

  return settlementBatches.set(weekOf, {
    weekOf,
    status: 'pending',
    totalGrossMnt: sumBy(loads, ({ amountMnt, feeMnt }) => amountMnt + feeMnt),
    totalCommissionMnt: sumBy(loads, ({ feeMnt }) => feeMnt),
    centerCount: new Set(loads.map(({ counterpartyName }) => counterpartyName)).size,
    loadCount: loads.length,
    producerCount: new Set(loads.map(({ walletUid }) => walletUid)).size,
    createdAt,
  });
}

/**
 * A Wednesday fails because `mondayOf` gives the Monday before it. The comparison is with the
 * exact text, so a Monday written in another format fails too.
 */
function isMonday(day: string) {
  const date = new Date(day);
  return !Number.isNaN(Number(date)) && mondayOf(date) === day;
}

export const batchFunctions: Handlers<typeof calls> = {
  adminGenerateSettlementBatch: staffFunction(({ weekOf }, staff) => {
    if (!isMonday(weekOf)) refuse('invalid-argument', 'Долоо хоног даваа гарагаас эхэлнэ.');
    if (settlementBatches.find({ weekOf })) {
      refuse('already-exists', 'Энэ долоо хоногийн багц үүссэн байна.');
    }
    staff.describe({ targetType: 'settlementBatch', targetId: openBatch(weekOf).id });
  }, 'settlement.generate'),

  adminMarkSettlementBatch: staffFunction(({ id, status }, staff) => {
    if (!MARKS.includes(status)) refuse('invalid-argument', 'Төлөв буруу байна.');
    // Only 'completed' is final. A batch marked 'partial' or 'failed' can still be marked again.
    if (settlementBatches.require(id, 'Багц олдсонгүй.').status === 'completed') {
      refuse('failed-precondition', 'Энэ багц дууссан байна.');
    }
    settlementBatches.update(id, { status });
    staff.describe({ targetType: 'settlementBatch', targetId: id, meta: { status } });
  }, 'settlement.mark'),
};
