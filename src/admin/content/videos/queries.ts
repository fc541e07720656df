import { useLiveQuery } from '@/core/backend/live';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { videoRecord } from '@/domain/media/records';

/** Every video, hidden ones included, in the staff's order. */
export function useAllVideos() {
  const { rows, ...status } = useLiveQuery(videoRecord, { from: ['videos'] });
  return { rows: useSorted(rows, byOrderThenTitle), ...status };
}
