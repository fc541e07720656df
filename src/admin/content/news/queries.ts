import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { articleRecord } from '@/domain/news/records';

/** Every article, hidden ones included, in the staff's order. */
export function useAllArticles() {
  const { rows, ...status } = useLiveQuery(articleRecord, { from: ['news'] });
  return { rows: useSorted(rows, byOrderThenTitle), ...status };
}

export const articleWrites = recordWrites((id) =>
  fetchDoc(articleRecord, ['news', id], { confirmed: true }),
);
