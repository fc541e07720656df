import type * as calls from '@/admin/operations/batches/calls';
import type { SettlementBatch } from '@/admin/shared/batch-record';
import { sumBy } from '@/core/format/numbers';
import { SETTLEMENT_SCOPES } from '@/domain/settlement/records';

import { mondayOf, now } from '../../engine/clock';
import { collection, type Stored } from '../../engine/collection';
import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { transactionsOf } from '../../ledger';
import { creditKeyOf } from '../settlement/charges';
import { asHandover, settlementsOf, type Handover } from '../settlement/store';
import { staffFunction } from './staff-function';

const MARKS: calls.BatchMark[] = ['completed', 'partial', 'failed'];

/** Keyed by the week, so that each has one. */
export const settlementBatches =
  collection<Stored<SettlementBatch, 'batchId'>>('settlementBatches');

/** What was kept of the credit at the time, whatever the rates are now. */
function commissionMnt(load: Handover): number {
  const credit = transactionsOf(load.producerId).find({ dedupeKey: creditKeyOf(load) });
  return credit ? load.totalMnt - credit.amountMnt : 0;
}

/** Reports the settlements that buying points paid in a week. */
export function openBatch(weekOf: string, createdAt = now()) {
  const loads = SETTLEMENT_SCOPES.flatMap((scope) =>
    settlementsOf(scope)
      .where(({ completedAt }) => completedAt !== undefined && mondayOf(completedAt) === weekOf)
      .map((row) => asHandover(scope, row)),
  );
  const distinct = (party: keyof Handover) => new Set(loads.map((load) => load[party])).size;

  return settlementBatches.set(weekOf, {
    weekOf,
    status: 'pending',
    totalGrossMnt: sumBy(loads, ({ totalMnt }) => totalMnt),
    totalCommissionMnt: sumBy(loads, commissionMnt),
    centerCount: distinct('centerId'),
    loadCount: loads.length,
    producerCount: distinct('producerId'),
    createdAt,
  });
}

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
    if (settlementBatches.require(id, 'Багц олдсонгүй.').status === 'completed') {
      refuse('failed-precondition', 'Энэ багц дууссан байна.');
    }
    settlementBatches.update(id, { status });
    staff.describe({ targetType: 'settlementBatch', targetId: id, meta: { status } });
  }, 'settlement.mark'),
};
