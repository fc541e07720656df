import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** A "verification" settles a claimed order; a "dropoff" settles a walk-in. */
export const SETTLEMENT_SCOPES = ['verification', 'dropoff'] as const;
export type SettlementScope = (typeof SETTLEMENT_SCOPES)[number];

/** The scope that a text from outside names, if any. */
export const settlementScopeOf = (text: string | undefined): SettlementScope | undefined =>
  SETTLEMENT_SCOPES.find((scope) => scope === text);

export const SETTLEMENT_COLLECTION = {
  verification: 'verifications',
  dropoff: 'dropoffs',
} as const satisfies Record<SettlementScope, string>;

/** The field in which each kind names its producer. */
export const PRODUCER_FIELD = {
  verification: 'requesterId',
  dropoff: 'userId',
} as const satisfies Record<SettlementScope, string>;

const settlementItemSchema = v.object({
  materialId: field.text(),
  /** As the material was named at the time. */
  materialName: field.text(),
  unit: field.text('kg'),
  quantity: field.number(),
  variantLabel: field.maybeText(),
  rateSnapshotMnt: field.number(),
  lineTotalMnt: field.number(),
});
/** One line, as the server priced it. */
export type SettlementItem = v.InferOutput<typeof settlementItemSchema>;

/** One settlement, of either kind. Only the server writes it. */
export const settlementRecord = record('verifId', {
  verifId: field.text(),
  /** A key of `VERIFICATION_STATUS`, or one that a newer server knows. */
  status: field.text(),
  orderId: field.maybeText(),
  requesterId: field.maybeText(),
  userId: field.maybeText(),
  centerId: field.text(),
  producerName: field.text(),
  producerPhone: field.maybeText(),
  items: field.list(settlementItemSchema),
  /** Storage keys, one per line and in the lines' order. */
  evidencePhotos: field.list(v.string()),
  totalMnt: field.number(),
  qrToken: field.maybeText(),
  qrExpiresAt: field.maybeDate(),
  scannedAt: field.maybeDate(),
  paymentUrl: field.maybeText(),
  chargeId: field.maybeText(),
  createdAt: field.maybeDate(),
  completedAt: field.maybeDate(),
  autoCreditedAt: field.maybeDate(),
});
export type Settlement = RecordOf<typeof settlementRecord>;
