import { serverFunction } from '@/core/backend/server-function';

/** The statuses that staff can give a batch; a new one is "pending". */
export type BatchMark = 'completed' | 'partial' | 'failed';

export const adminGenerateSettlementBatch = serverFunction<{ weekOf: string }>(
  'adminGenerateSettlementBatch',
);

export const adminMarkSettlementBatch = serverFunction<{ id: string; status: BatchMark }>(
  'adminMarkSettlementBatch',
);
