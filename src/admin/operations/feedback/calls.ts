import { serverFunction } from '@/core/backend/server-function';
import type { FeedbackStatus } from '@/domain/feedback/records';

export const adminSetFeedbackStatus = serverFunction<{
  feedbackId: string;
  status: FeedbackStatus;
}>('adminSetFeedbackStatus');
