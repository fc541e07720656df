import { useLiveQuery } from '@/core/backend/live';
import { byOrder } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';

import { videoRecord } from './records';

/** The published videos in the staff's order. The database would leave out those that have none. */
export function usePublishedVideos() {
  const { rows, ...status } = useLiveQuery(videoRecord, {
    from: ['videos'],
    where: [['published', '==', true]],
  });
  const videos = useSorted(rows, byOrder);
  return { videos, ...status };
}
