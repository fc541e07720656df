import type { SettlementBatch } from '@/admin/shared/batch-record';
import { dayKey, parseDayKey, startOfDay } from '@/core/format/calendar';
import { spaced } from '@/core/format/join';
import { lookup } from '@/core/lookup';
import type { StatusLook } from '@/domain/orders/status';

import type { BatchMark } from './calls';

const BATCH_STATUS: Record<BatchMark | 'pending', StatusLook & { word?: string }> = {
  pending: { label: 'Хүлээгдэж', tone: 'amber', word: 'хүлээгдэж' },
  completed: { label: 'Дууссан', tone: 'green' },
  partial: { label: 'Хэсэгчилсэн', tone: 'blue', word: 'хэсэгчилсэн' },
  failed: { label: 'Амжилтгүй', tone: 'red', word: 'амжилтгүй' },
};

export const BATCH_MARKS = (['completed', 'partial', 'failed'] as const).map((value) => ({
  value,
  label: BATCH_STATUS[value].label,
}));

/** The pill of a status, and the word that follows the settled amount until it is completed. */
export const batchLook = (status: string): (typeof BATCH_STATUS)['pending'] =>
  lookup(BATCH_STATUS, status) ?? { ...BATCH_STATUS.pending, label: status, tone: 'neutral' };

export const isCompleted = ({ status }: SettlementBatch) => status === 'completed';

/** Of batches sorted newest first: the latest that is still open, else the latest. */
export const headlineBatch = (batches: readonly SettlementBatch[]) =>
  batches.find(({ status }) => status === 'pending') ?? batches.at(0);

/** One text, so that a search may run on from one value into the next. */
export function batchSearchTexts(batch: SettlementBatch): string[] {
  const { weekOf, batchId, status, totalGrossMnt, totalCommissionMnt, centerCount, loadCount } =
    batch;
  const figures = [totalGrossMnt, totalCommissionMnt, centerCount, loadCount];
  return [spaced(weekOf, batchId, batchLook(status).label, ...figures.map((n) => n?.toString()))];
}

/** The Monday that follows a week; undefined when the text is no day of the calendar. */
export function closingDay(weekOf: string): Date | undefined {
  const monday = parseDayKey(weekOf);
  return monday && dayKey(monday) === weekOf ? startOfDay(monday, 7) : undefined;
}
