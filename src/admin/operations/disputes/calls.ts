import { serverFunction } from '@/core/backend/server-function';
import type { SettlementItem } from '@/domain/settlement/records';

export type DisputeOutcome = 'uphold_center' | 'uphold_producer' | 'split' | 'void';

export type AdjustedItem = Omit<SettlementItem, 'lineTotalMnt' | 'variantLabel'> & {
  variantLabel?: string;
};

export interface DisputeDecision {
  disputeId: string;
  outcome: DisputeOutcome;
  /** The settlement's lines in their order, as re-weighed. Only with "uphold_producer" and "split". */
  adjustedItems?: AdjustedItem[];
  resolutionNote: string;
  /** The party at fault. Only with "void". */
  strikeUid?: string;
}

export const adminResolveDispute = serverFunction<DisputeDecision>('adminResolveDispute');
