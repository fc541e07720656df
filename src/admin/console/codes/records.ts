import * as v from 'valibot';

import { field } from '@/core/backend/fields';

const deliverySchema = v.object({
  id: field.text(),
  otpId: field.text(),
  email: field.text(),
  purpose: field.text(),
  /** The mail transport accepted the message. */
  ok: field.flag(),
  /** Nothing was sent, because no transport is configured. */
  skipped: field.flag(),
  error: field.maybeText(),
  createdAtMs: field.number(),
});

/** One attempt to mail a code. It never holds the code. */
export type OtpDelivery = v.InferOutput<typeof deliverySchema>;

const responseSchema = field.map({ rows: field.list(deliverySchema) });

export const readDeliveries = (response: unknown) => v.parse(responseSchema, response).rows;
