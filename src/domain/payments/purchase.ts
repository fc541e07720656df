import type { Checkout } from './checkout';

/**
 * One that is over was cancelled, has run out or is forgotten by the provider, and may be bought anew.
 * Money that still comes for it is given back.
 */
export type Ending = 'paid' | 'over';

/** The last purchase of something, as far as it is known. */
export interface Purchase extends Checkout {
  /** A text by which to tell what was ordered. */
  order: string;
  ending?: Ending;
}

const PAID =
  /^(active|grace|paid|fulfilled|confirmed|open|claimed|awaiting_verification|completed)$/;
const OVER = /^(cancelled|expired|refund)/;

/** How a record's status says that its purchase has ended. Each means the same in every collection. */
export function endingOf(status = ''): Ending | undefined {
  if (PAID.test(status)) return 'paid';
  return OVER.test(status) ? 'over' : undefined;
}

/** What the amount of a record is called: only what has arrived was paid. */
export const amountLabel = (status: string) =>
  endingOf(status) === 'paid' ? 'Төлсөн дүн' : 'Нийт';

/**
 * What a press on "pay" does, given the purchase that was still open before it and how that stands, if
 * anybody can tell: "charge" for a new order, "resume" the last one, "replace" the last one, which is
 * certainly unpaid, "warn" that it may be paid, or nothing, when it is "done". Who pays on after the
 * warning is believed.
 */
export function nextStep(
  last: Purchase | undefined,
  order: string,
  standing?: Ending | 'unpaid',
  warned = false,
) {
  if (!last || standing === 'over') return 'charge';
  if (standing === 'paid') return 'done';
  // After a restart its record is found, but not the page on which it is paid.
  const resumable = last.checkoutUrl || last.mock || last.activated;
  if (resumable && last.order === order) return 'resume';
  if (standing === 'unpaid') return 'replace';
  return warned ? 'charge' : 'warn';
}
