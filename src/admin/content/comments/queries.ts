import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';

import { anyCommentRecord } from './records';

const MOST_COMMENTS = 500;

/** The comments on articles and courses, newest first. The limit picks by path, not by age. */
export function useAllComments() {
  const { rows, ...status } = useLiveQuery(anyCommentRecord, {
    from: { group: 'comments' },
    limit: MOST_COMMENTS,
  });
  return { rows: useSorted(rows, lastCreatedFirst), ...status };
}
