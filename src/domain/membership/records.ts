import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { ACCOUNT_TYPES } from '@/core/identity/account';
import { SUBSCRIPTION_PLANS } from '@/domain/platform/plans';

const SUBSCRIPTION_STATUSES = [
  'pending_payment',
  'active',
  'grace',
  'expired',
  'cancelled',
] as const;
export type SubscriptionStatus = (typeof SUBSCRIPTION_STATUSES)[number];

/** `subscriptions/{subId}`: one purchase, grant or renewal of a plan. */
export const subscriptionRecord = record('subId', {
  subId: field.text(),
  userUid: field.text(),
  userType: field.maybeOneOf(ACCOUNT_TYPES),
  plan: field.maybeOneOf(SUBSCRIPTION_PLANS),
  status: field.maybeOneOf(SUBSCRIPTION_STATUSES),
  expectedAmountMnt: field.number(),
  amountTotalMnt: field.maybeNumber(),
  expiresAt: field.maybeDate(),
  /** Only a record that has it counts as payment history. */
  paidAt: field.maybeDate(),
  createdAt: field.maybeDate(),
  bylCheckoutId: field.maybe(v.pipe(v.union([v.string(), v.number()]), v.transform(String))),
  autoRenew: field.flag(),
  /** "admin_grant" for a plan that staff gave. */
  source: field.maybeText(),
  grantedReason: field.maybeText(),
});
export type Subscription = RecordOf<typeof subscriptionRecord>;

/** `contracts/{contractId}`: one signing of the cooperation agreement. */
export const contractRecord = record('contractId', {
  contractId: field.text(),
  userUid: field.text(),
  userType: field.text(),
  version: field.number(),
  signedAt: field.maybeDate(),
  /** An SVG drawing: an object-storage key, or a web address. */
  signatureUrl: field.maybeText(),
});
export type Contract = RecordOf<typeof contractRecord>;

/** `contractTemplates/{templateId}`: an agreement text that staff have published. */
export const contractTemplateRecord = record('templateId', {
  templateId: field.text(),
  audience: field.maybeOneOf(['org', 'center', 'member']),
  version: field.number(),
  title: field.text(),
  body: field.text(),
  /** Signers are offered only a template that says true. */
  active: field.maybeFlag(),
});
export type ContractTemplate = RecordOf<typeof contractTemplateRecord>;

export type KycDocType =
  'business_registration' | 'org_charter' | 'center_license' | 'national_id' | 'other';

/** `kycDocs/{docId}`: one uploaded image. A new image adds a record; the older ones stay. */
export const kycDocRecord = record('docId', {
  docId: field.text(),
  userUid: field.text(),
  /** A `KycDocType`, or a kind that this version of the app does not know. */
  docType: field.text(),
  /** An object-storage key, not a link. */
  fileUrl: field.text(),
  status: field.oneOf(['pending', 'approved', 'rejected'], 'pending'),
  uploadedAt: field.maybeDate(),
});
export type KycDoc = RecordOf<typeof kycDocRecord>;
