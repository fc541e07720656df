import { staffCollection } from '@/admin/kit';
import { byOrderThenTitle } from '@/core/format/collator';
import { videoRecord } from '@/domain/media/records';

/** Every video, hidden ones included, in the staff's order. */
export const useVideos = staffCollection(videoRecord, 'videos', byOrderThenTitle);
