import { staffCollection } from '@/admin/kit';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { byOrderThenTitle } from '@/core/format/collator';
import { courseRecord, lessonSourceRecord } from '@/domain/courses/records';

/** Every course, hidden ones included, in the staff's order. */
export const useCourses = staffCollection(courseRecord, 'courses', byOrderThenTitle);

/** A course's videos and handouts, from the server only: an empty cache would look like "none". */
export function useLessonSources(courseId: string | null) {
  return useFetchedRows(
    lessonSourceRecord,
    courseId ? { from: ['courses', courseId, 'content'] } : null,
  );
}
