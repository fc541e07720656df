/** What a role needs, beside a primary bank account, before it may ask for a payout. */
export interface WithdrawRule {
  needsCompleteProfile: boolean;
  /** Whether the platform's minimum payout applies. Otherwise anything above zero is paid out. */
  hasThreshold?: boolean;
}

export const HOUSEHOLD_RULE: WithdrawRule = { needsCompleteProfile: true, hasThreshold: true };

export const ORG_RULE: WithdrawRule = { needsCompleteProfile: true };

export const CENTER_RULE: WithdrawRule = { needsCompleteProfile: false };

/** What has not been read yet is undefined. */
export interface WithdrawFacts {
  profileComplete: boolean | undefined;
  hasPrimaryAccount: boolean | undefined;
  balance: number;
  thresholdMnt: number | undefined;
}

export type WithdrawObstacle =
  | { kind: 'profile' | 'bank-account' | 'no-balance' | 'unknown' }
  | { kind: 'below-threshold'; thresholdMnt: number };

/** The first thing that stands in the way of a payout, or null when nothing does. */
export function withdrawObstacle(
  { needsCompleteProfile, hasThreshold }: WithdrawRule,
  { profileComplete, hasPrimaryAccount, balance, thresholdMnt }: WithdrawFacts,
): WithdrawObstacle | null {
  if (needsCompleteProfile && profileComplete === false) return { kind: 'profile' };
  const profileUnread = needsCompleteProfile && profileComplete === undefined;
  if (profileUnread || hasPrimaryAccount === undefined) return { kind: 'unknown' };
  if (!hasPrimaryAccount) return { kind: 'bank-account' };
  if (!hasThreshold) return balance > 0 ? null : { kind: 'no-balance' };
  if (thresholdMnt === undefined) return { kind: 'unknown' };
  return balance >= thresholdMnt ? null : { kind: 'below-threshold', thresholdMnt };
}
