import { staffCollection } from '@/admin/kit';
import { fetchInTime } from '@/core/backend/read-once';
import { byOrderThenTitle } from '@/core/format/collator';
import { articleRecord } from '@/domain/news/records';

/** Every article, hidden ones included, in the staff's order. */
export const useArticles = staffCollection(articleRecord, 'news', byOrderThenTitle);

export const fetchPinned = () =>
  fetchInTime(articleRecord, { from: ['news'], where: [['pinned', '==', true]] });
