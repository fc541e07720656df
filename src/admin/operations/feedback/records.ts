import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';
import { feedbackFields } from '@/domain/feedback/records';

/** `feedback/{feedbackId}` as staff see it, with its sender and its attachments. */
export const reportRecord = record('feedbackId', {
  ...feedbackFields,
  /** Kept as text: an unknown status looks like a new one, but is not counted as such. */
  status: field.text(),
  name: field.maybeText(),
  phone: field.maybeText(),
  email: field.maybeText(),
  role: field.maybeText(),
  /** Keys of the object storage. */
  photos: field.list(v.string()),
  appVersion: field.maybeText(),
  platform: field.maybeText(),
  screen: field.maybeText(),
});
export type FeedbackReport = RecordOf<typeof reportRecord>;
