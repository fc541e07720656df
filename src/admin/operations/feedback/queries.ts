import { useLiveQuery } from '@/core/backend/live';

import { reportRecord } from './records';

/** The newest 200 reports of every status. */
export const useAdminFeedback = () =>
  useLiveQuery(reportRecord, { from: ['feedback'], orderBy: ['createdAt', 'desc'], limit: 200 });
