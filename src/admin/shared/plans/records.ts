import { field, record, type RecordOf } from '@/core/backend/fields';

/** `subscriptions/{subId}` as staff read it: keys that this version does not know are kept, to be shown. */
export const planRecord = record('subId', {
  subId: field.text(),
  userUid: field.text(),
  userType: field.maybeText(),
  plan: field.text(),
  status: field.text(),
  expiresAt: field.maybeDate(),
  expectedAmountMnt: field.number(),
  source: field.maybeText(),
  grantedReason: field.maybeText(),
});
export type Plan = RecordOf<typeof planRecord>;

export interface CurrentPlan {
  /** The id that the account names. It is known before `sub` has been read. */
  subId: string | undefined;
  sub: Plan | null;
}

/** An account with its current plan: what the plan actions work on. */
export interface PlanHolder extends CurrentPlan {
  userUid: string;
  userName: string;
}
