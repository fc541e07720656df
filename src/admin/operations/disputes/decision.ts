/*
 * Turns what staff chose about a dispute into the invoice amount on show and the decision for the
 * server. Both go by the same test of the outcome, so the amount matches the lines that are sent.
 * The case carries the dispute, its settlement if there is one, and the lines as re-weighed; the
 * ruling carries the choices made in the dialog.
 */
import type { Dispute } from '@/admin/shared/dispute-record';
import { lookup } from '@/core/lookup';
import { PRODUCER_FIELD, type Settlement } from '@/domain/settlement/records';

import type { AdjustedItem, DisputeDecision, DisputeOutcome } from './calls';
import { linesTotalMnt } from './weighing';

const OUTCOME_LABEL: Record<DisputeOutcome, string> = {
  uphold_center: 'Цэгийн талд шийдэх',
  uphold_producer: 'Иргэний талд шийдэх',
  split: 'Хуваах',
  void: 'Цуцлах',
};

/** A missing outcome reads as "void", and an unknown one as its key. */
export const outcomeLabel = (outcome: string | undefined) =>
  outcome ? (lookup(OUTCOME_LABEL, outcome) ?? outcome) : OUTCOME_LABEL.void;

/**
 * The ids form the `StrikeTarget` type, so a new target also needs a branch in `strikeUidOf`.
 */
export const STRIKE_TARGETS = [
  { id: 'none', label: 'Хэнд ч үгүй' },
  { id: 'center', label: 'Дахивар нөөцийн цэг' },
  { id: 'producer', label: 'Иргэн' },
] as const;

export type StrikeTarget = (typeof STRIKE_TARGETS)[number]['id'];

/** What staff decide on. */
export interface DisputeCase {
  dispute: Dispute;
  /**
   * Null while there is no settlement to go by. The amount then comes from the dispute, and a
   * strike finds no account.
   */
  settlement: Settlement | null;
  /** The settlement's lines, as re-weighed. */
  lines: readonly AdjustedItem[];
}

export interface Ruling {
  outcome: DisputeOutcome;
  note: string;
  strike: StrikeTarget;
}

export const isDecided = ({ status }: Dispute) => status === 'resolved';

/**
 * The two outcomes under which the edits to the lines count. Under the others the edits are
 * neither invoiced nor sent.
 */
const usesAdjustedLines = (outcome: DisputeOutcome) =>
  outcome === 'uphold_producer' || outcome === 'split';

/**
 * A settlement total of 0 also gives way to the dispute's own total, and 0 remains when that is
 * missing as well.
 */
export const initialAmountMnt = ({ dispute, settlement }: DisputeCase) =>
  settlement?.totalMnt || (dispute.totalMnt ?? 0);

/** What the buying point is invoiced under any outcome but "void". */
export const invoiceMnt = (disputeCase: DisputeCase, outcome: DisputeOutcome) =>
  usesAdjustedLines(outcome) ? linesTotalMnt(disputeCase.lines) : initialAmountMnt(disputeCase);

/** The account that a strike would go to, when the settlement names it. */
export function strikeUidOf({ dispute, settlement }: DisputeCase, target: StrikeTarget) {
  if (target === 'none') return undefined;
  // The field that names the producer depends on the dispute's scope. An empty uid becomes
  // undefined, so it is not sent as an account.
  return (
    settlement?.[target === 'center' ? 'centerId' : PRODUCER_FIELD[dispute.scope]] || undefined
  );
}

/**
 * Copies field by field, because a settlement's own items also fit this type and would bring their
 * stored `lineTotalMnt` along. An empty variant label is left out.
 */
function toAdjustedItem(line: AdjustedItem): AdjustedItem {
  const { materialId, materialName, quantity, unit, rateSnapshotMnt, variantLabel } = line;
  const variant = variantLabel ? { variantLabel } : {};
  return { materialId, materialName, quantity, unit, rateSnapshotMnt, ...variant };
}

/**
 * Expects a ruling that has been checked: an empty note passes through as it is.
 */
export function toDecision(
  disputeCase: DisputeCase,
  { outcome, note, strike }: Ruling,
): DisputeDecision {
  return {
    disputeId: disputeCase.dispute.disputeId,
    outcome,
    adjustedItems: usesAdjustedLines(outcome) ? disputeCase.lines.map(toAdjustedItem) : undefined,
    resolutionNote: note.trim(),
    strikeUid: outcome === 'void' ? strikeUidOf(disputeCase, strike) : undefined,
  };
}
