import type { Checkout } from './checkout';

/** One that is over was cancelled, or forgotten by the provider. Money that still comes is given back. */
export type Ending = 'paid' | 'over';

/** The last purchase of something, as far as it is known. */
export interface Purchase extends Checkout {
  /** A text by which to tell what was ordered. */
  order: string;
  ending?: Ending;
  /** Only its record is known, as after a restart, and not the page on which it is paid. */
  recalled?: true;
}

const PAID = /^(active|grace|paid|fulfilled|confirmed|open|claimed|completed)$/;

/** How a record's status says that its purchase has ended, if it has. */
export function endingOf(status = ''): Ending | undefined {
  if (PAID.test(status)) return 'paid';
  return /^(cancelled|expired)/.test(status) ? 'over' : undefined;
}

/**
 * What a press on "pay" does, given the purchase that was still open before it: "charge" for a new
 * order, "resume" the last one, "warn" that the last may be paid, or nothing, when it is "done".
 * `warned` is whether the buyer has read that warning.
 */
export function nextStep(last: Purchase | undefined, order: string, warned: boolean) {
  if (!last || last.ending === 'over') return 'charge';
  if (last.ending === 'paid') return 'done';
  if (last.order === order && !last.recalled) return 'resume';
  return warned ? 'charge' : 'warn';
}
