import { confirmPendingPayment, type PaymentKind } from './calls';
import { pollUntil, type PollOptions } from './poll';

const confirmPaymentOnce = async (kind: PaymentKind, id: string) =>
  (await confirmPendingPayment({ kind, id })).paid === true;

/** Asks the server a bounded number of times whether a payment has arrived. Never rejects. */
export function confirmPayment(
  kind: PaymentKind,
  id: string,
  { attempts = 10, delayMs = 3000, isAlive }: Partial<PollOptions> = {},
): Promise<boolean> {
  return pollUntil(() => confirmPaymentOnce(kind, id), { attempts, delayMs, isAlive });
}
