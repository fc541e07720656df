import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { videoRecord } from '@/domain/media/records';

/** Every video, hidden ones included, in the staff's order. */
export function useAllVideos() {
  const { rows, ...status } = useLiveQuery(videoRecord, { from: ['videos'] });
  return { rows: useSorted(rows, byOrderThenTitle), ...status };
}

export const videoWrites = recordWrites((id) =>
  fetchDoc(videoRecord, ['videos', id], { confirmed: true }),
);
