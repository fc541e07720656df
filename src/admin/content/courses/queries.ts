import { staffCollection } from '@/admin/kit';
import { fetchInTime } from '@/core/backend/read-once';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { byOrderThenTitle } from '@/core/format/collator';
import { courseRecord, lessonSourceRecord } from '@/domain/courses/records';

/** Every course, hidden ones included, in the staff's order. */
export const useCourses = staffCollection(courseRecord, 'courses', byOrderThenTitle);

const sourcesOf = (courseId: string) => ({ from: ['courses', courseId, 'content'] });

/** A course's videos and handouts, from the server only: an empty cache would look like "none". */
export const useLessonSources = (courseId: string | null) =>
  useFetchedRows(lessonSourceRecord, courseId ? sourcesOf(courseId) : null);

export const fetchLessonSources = (courseId: string) =>
  fetchInTime(lessonSourceRecord, sourcesOf(courseId));
