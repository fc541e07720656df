/** A buying point that withdraws a charge must say why, in at least so many characters. */
export const MIN_CANCEL_REASON_LENGTH = 3;
