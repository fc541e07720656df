/*
 * Stores seeded settlements and takes each to the ending its story names, mostly through the app's
 * own settlement functions. The settlement that raiseSettlement returns, tagged with its scope, is
 * what concludeSettlement expects. The endings build on one another: scanning locks the row,
 * confirming raises a charge on the scanned row, and later endings settle, cancel or expire that
 * charge. Times come from the engine clock, which a caller can move for the length of one
 * callback.
 */
import { AUTO_CREDIT_HOURS } from '@/domain/platform/constants';
import type { SettlementScope } from '@/domain/settlement/records';

import { advanceClock, now, type Span, spanMs } from '../../engine/clock';
import {
  autoCredit,
  cancelCharge,
  expireCharge,
  raiseCharge,
  settleCharge,
} from '../../functions/settlement/charges';
import { openDispute, resolveDispute } from '../../functions/settlement/disputes';
import { newSettlement } from '../../functions/settlement/intake';
import { rate } from '../../functions/settlement/ratings';
import {
  withScope,
  disputes,
  settlementsOf,
  updateSettlement,
  type ScopedSettlement,
} from '../../functions/settlement/store';
import { callerFor } from '../../engine/handlers';
import { uidOf, type Who } from '../accounts';
import { storePicture } from '../pictures';
import { settlementIdFor } from './ids';
import type { Line, Outcome, WalkInStory } from './stories';

export const accountOf = (who: Who) => callerFor(uidOf(who)).require();

/** Runs `work` with the clock moved, so that the real rules stamp the times of a past event. */
export function shifted<Result>(span: Span, work: () => Result): Result {
  // A span of two hours becomes 7200 seconds forward and the same 7200 back in `finally`, so a
  // throw leaves the clock where it was. Moves are relative, so nested calls add up. `work` must
  // finish synchronously, as a promise would go on after the clock has returned.
  const seconds = spanMs(span) / 1000;
  advanceClock({ seconds });
  try {
    return work();
  } finally {
    advanceClock({ seconds: -seconds });
  }
}

const scan = (settlement: ScopedSettlement) =>
  updateSettlement(settlement, { status: 'locked', scannedAt: now() });
const confirm = (settlement: ScopedSettlement) => raiseCharge(scan(settlement));

/**
 * Returns the updated dispute, whose id the `cancelled_by_dispute` ending needs to resolve it.
 */
function dispute(settlement: ScopedSettlement) {
  const { id } = openDispute(
    scan(settlement),
    'quantity_mismatch',
    'Манай жингээр 20 кг илүү гарсан.',
  );
  const photo = `evidence/${settlement.producerId}/${settlement.id}.svg`;
  return disputes.update(id, { evidence: [storePicture(photo, { emoji: '🧾', tone: 'coral' })] });
}

/**
 * Keyed by every settlement status, so a new status fails the type check until it has an ending
 * here.
 */
const ENDINGS: Record<Outcome['settled'], (settlement: ScopedSettlement) => unknown> = {
  pending: () => {},
  expired: (settlement) => updateSettlement(settlement, { status: 'expired' }),
  locked: scan,
  awaiting_center_payment: confirm,
  completed: (settlement) => settleCharge(confirm(settlement)),
  cancelled_by_center: (settlement) =>
    cancelCharge(confirm(settlement), 'Материал чийгтэй, ангилаагүй байсан.'),
  payment_failed: (settlement) => expireCharge(confirm(settlement)),
  disputed: dispute,
  // The scan is stamped before the clock moves, so the credit runs exactly AUTO_CREDIT_HOURS after
  // it.
  auto_credited(settlement) {
    const scanned = scan(settlement);
    shifted({ hours: AUTO_CREDIT_HOURS }, () => autoCredit(scanned));
  },
  cancelled_by_dispute: (settlement) =>
    resolveDispute({
      disputeId: dispute(settlement).id,
      outcome: 'void',
      resolutionNote: 'Жингийн зураг ачаатай таарахгүй байна.',
      strikeUid: settlement.centerId,
    }),
};

/**
 * Gives one evidence picture per line, keyed by story and material: a metal and a tyre line make
 * two. Two lines of one material in a story would share a key.
 */
function intakeOf(story: string, centerId: string, lines: Line[]) {
  return {
    items: lines.map(([materialId, quantity, variantLabel]) => ({
      materialId,
      quantity,
      variantLabel,
    })),
    evidencePhotoUrls: lines.map(([materialId]) =>
      storePicture(`evidence/${centerId}/${story}-${materialId}.svg`, { emoji: '⚖️' }),
    ),
  };
}

/** Stores a pending settlement: an order's when given its id, else a walk-in. */
export function raiseSettlement(
  story: string,
  { by, center, lines }: Pick<WalkInStory, 'by' | 'center' | 'lines'>,
  orderId?: string,
) {
  const scope: SettlementScope = orderId ? 'verification' : 'dropoff';
  const row = settlementsOf(scope).set(settlementIdFor(story), {
    ...newSettlement(accountOf(center), accountOf(by), intakeOf(story, uidOf(center), lines)),
    ...(orderId ? { orderId, requesterId: uidOf(by) } : { userId: uidOf(by) }),
  });
  return withScope(scope, row);
}

export function concludeSettlement(
  settlement: ScopedSettlement,
  { settled, stars }: Outcome,
): void {
  ENDINGS[settled](settlement);
  // Rated only after the ending has run; a story without stars leaves no rating.
  if (stars) rate(settlement, settlement.producerId, stars, 'Цагтаа ирсэн, Зөв жинлэсэн');
}
