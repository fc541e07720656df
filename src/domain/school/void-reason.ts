const MIN_REASON_LENGTH = 3;

/** Whether a typed text says enough to void a hand-in for. */
export function isVoidReason(reason: string): boolean {
  return reason.trim().length >= MIN_REASON_LENGTH;
}
