import type { Checkout, Standing } from './checkout';

/** What is known of the last purchase of something. */
export interface Purchase extends Checkout {
  /** A text by which to tell what was ordered. */
  order: string;
  standing: Standing;
  /** It was found on record after a restart, so the page on which to pay for it is not known. */
  recalled?: boolean;
}

/** The purchase, unless it has ended: nothing that is learnt later changes that. */
export const ifOpen = (last: Purchase | undefined) =>
  last?.standing === 'paid' || last?.standing === 'over' ? undefined : last;

/** How a record says that its purchase has ended, if it has. */
export function endingOf(status: string | undefined, paidStatuses: readonly string[]) {
  if (!status) return undefined;
  if (paidStatuses.includes(status)) return 'paid';
  return /^(cancelled|expired)/.test(status) ? 'over' : undefined;
}

/**
 * What a press on "pay" does, given how the purchase that was still open before it stands by now:
 * "charge" for a new order, "resume" the last one, "warn" that the last may be paid, or nothing, when
 * that turns out to be "done". `warned` is whether the buyer has read that warning.
 */
export function nextStep(last: Purchase | undefined, order: string, warned: boolean) {
  if (!last || last.standing === 'over') return 'charge';
  if (last.standing === 'paid') return 'done';
  if (!last.recalled) {
    if (last.standing === 'unclear') return 'warn';
    if (last.order === order) return 'resume';
  }
  return warned ? 'charge' : 'warn';
}
