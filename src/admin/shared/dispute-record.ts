import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `disputes/{disputeId}`: a producer's complaint about one settlement. */
export const disputeRecord = record('disputeId', {
  disputeId: field.text(),
  status: field.text(),
  /** With `relatedId`, names the settlement. */
  scope: field.oneOf(['verification', 'dropoff'], 'dropoff'),
  relatedId: field.text(),
  reason: field.text(),
  comment: field.maybeText(),
  /** Storage keys of the opener's photos. */
  evidence: field.list(v.string()),
  openerId: field.text(),
  openerName: field.text(),
  centerName: field.text(),
  totalMnt: field.maybeNumber(),
  createdAt: field.maybeDate(),
  outcome: field.maybeText(),
  /** The note stored with the decision. */
  resolution: field.maybeText(),
});
export type Dispute = RecordOf<typeof disputeRecord>;
