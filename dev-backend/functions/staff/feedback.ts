/*
 * Lets staff move a piece of feedback from one status to another, in any direction.
 */
import type * as calls from '@/admin/operations/feedback/calls';
import { FEEDBACK_STATUSES } from '@/domain/feedback/records';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { feedback } from '../feedback';
import { staffFunction } from './staff-function';

export const feedbackTriageFunctions: Handlers<typeof calls> = {
  adminSetFeedbackStatus: staffFunction(({ feedbackId, status }) => {
    // The status arrives from the client, so its type alone does not prove that it is a known one.
    if (!FEEDBACK_STATUSES.includes(status)) refuse('invalid-argument', 'Төлөв буруу байна.');
    // Choosing the present status again is refused, not quietly accepted.
    if (feedback.require(feedbackId, 'Хүсэлт олдсонгүй.').status === status)
      refuse('failed-precondition', 'Хүсэлт аль хэдийн энэ төлөвт байна.');
    feedback.update(feedbackId, { status });
  }),
};
