import { serverFunction } from '@/core/backend/server-function';

import type { FeedbackKind } from './records';

export interface FeedbackReport {
  kind: FeedbackKind;
  message: string;
  /** Object-storage keys, in the order they were attached. */
  photos: string[];
  appVersion?: string;
  platform: 'android';
}

/** Files a report. The server adds the sender's name, contacts and role from the account. */
export const submitFeedback = serverFunction<FeedbackReport>('submitFeedback');
