/** What a role needs, beside a primary bank account, before it may ask for a payout. */
export interface WithdrawRule {
  needsCompleteProfile: boolean;
  /** The least balance that is paid out. Without one, anything above zero is. */
  thresholdMnt?: number;
}

export const householdRule = (thresholdMnt: number): WithdrawRule => ({
  needsCompleteProfile: true,
  thresholdMnt,
});

export const ORG_RULE: WithdrawRule = { needsCompleteProfile: true };

export const CENTER_RULE: WithdrawRule = { needsCompleteProfile: false };

export interface WithdrawFacts {
  profileComplete: boolean;
  hasPrimaryAccount: boolean;
  balance: number;
}

export type WithdrawObstacle =
  | { kind: 'profile' | 'bank-account' | 'no-balance' }
  | { kind: 'below-threshold'; thresholdMnt: number };

/** The first thing that stands in the way of a payout, or null when nothing does. */
export function withdrawObstacle(
  { needsCompleteProfile, thresholdMnt }: WithdrawRule,
  { profileComplete, hasPrimaryAccount, balance }: WithdrawFacts,
): WithdrawObstacle | null {
  if (needsCompleteProfile && !profileComplete) return { kind: 'profile' };
  if (!hasPrimaryAccount) return { kind: 'bank-account' };
  if (thresholdMnt === undefined) return balance > 0 ? null : { kind: 'no-balance' };
  return balance >= thresholdMnt ? null : { kind: 'below-threshold', thresholdMnt };
}
