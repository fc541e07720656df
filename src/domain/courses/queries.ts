import { useMemo } from 'react';

import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { byOrderThenTitle } from '@/core/format/collator';
import { useUid } from '@/core/identity/use-auth';
import { useSorted } from '@/core/use-sorted';
import { commentRecord } from '@/domain/comments/records';

import { bookingRecord, courseRecord, lessonSourceRecord } from './records';

const KEEP = { keepOnError: true };

/** Sorted here, since an ordered query would leave out the documents that have no time. */
function useNewestFirst<Row extends { createdAt?: Date }>(rows: readonly Row[]) {
  return useSorted(rows, lastCreatedFirst);
}

/** The published courses in the staff's order, ties by title. */
export function useCourses() {
  const { rows, ...status } = useLiveQuery(
    courseRecord,
    { from: ['courses'], where: [['published', '==', true]] },
    KEEP,
  );
  const courses = useSorted(rows, byOrderThenTitle);
  return { courses, ...status };
}

/** One course, published or not; null when it is missing or cannot be read. */
export function useCourse(courseId: string | undefined) {
  const { data: course, ...status } = useLiveDoc(courseRecord, ['courses', courseId], KEEP);
  return { course, ...status };
}

/** The videos and files of a course, by lesson id. Only a confirmed booking may ask for them. */
export function useCourseContent(courseId: string) {
  const { rows, ...status } = useLiveQuery(
    lessonSourceRecord,
    { from: ['courses', courseId, 'content'] },
    KEEP,
  );
  const sources = useMemo(() => new Map(rows.map((source) => [source.id, source])), [rows]);
  return { sources, ...status };
}

/** Every comment on a course, newest first. */
export function useCourseComments(courseId: string) {
  const { rows, ...status } = useLiveQuery(
    commentRecord,
    { from: ['courses', courseId, 'comments'] },
    KEEP,
  );
  return { comments: useNewestFirst(rows), ...status };
}

/** The signed-in account's bookings, newest first. */
export function useMyBookings() {
  const { rows, ...status } = useLiveQuery(
    bookingRecord,
    { from: ['bookings'], where: [['userUid', '==', useUid()]] },
    KEEP,
  );
  return { bookings: useNewestFirst(rows), ...status };
}
