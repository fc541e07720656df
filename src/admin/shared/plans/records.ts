import { field, record, type RecordOf } from '@/core/backend/fields';
import { ACCOUNT_TYPES } from '@/core/identity/account';

/** `subscriptions/{subId}` as staff read it: keys that this version does not know are kept, to be shown. */
export const planRecord = record('subId', {
  subId: field.text(),
  userUid: field.text(),
  /** For want of the account's own type, and shown only with a label. */
  userType: field.maybeOneOf(ACCOUNT_TYPES),
  plan: field.text(),
  status: field.text(),
  expiresAt: field.maybeDate(),
  expectedAmountMnt: field.number(),
  source: field.maybeText(),
  grantedReason: field.maybeText(),
});
export type Plan = RecordOf<typeof planRecord>;

/** An account with its current plan: what the plan actions work on. */
export interface PlanHolder {
  userUid: string;
  userName: string;
  sub: Plan | null;
}
