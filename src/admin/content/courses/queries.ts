import { recordWrites } from '@/admin/kit';
import { useLiveQuery } from '@/core/backend/live';
import { fetchDoc } from '@/core/backend/read-once';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';
import { courseRecord, lessonSourceRecord } from '@/domain/courses/records';

/** Every course, hidden ones included, in the staff's order. */
export function useAllCourses() {
  const { rows, ...status } = useLiveQuery(courseRecord, { from: ['courses'] });
  return { rows: useSorted(rows, byOrderThenTitle), ...status };
}

export const courseWrites = recordWrites((id) =>
  fetchDoc(courseRecord, ['courses', id], { confirmed: true }),
);

/** A course's videos and handouts, from the server only: an empty cache would look like "none". */
export function useLessonSources(courseId: string | null) {
  return useFetchedRows(
    lessonSourceRecord,
    courseId ? { from: ['courses', courseId, 'content'] } : null,
  );
}
