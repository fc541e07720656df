import { useMemo } from 'react';

import { staffCollection } from '@/admin/kit';
import { fetchInTime } from '@/core/backend/read-once';
import { useFetchedRows } from '@/core/backend/use-fetched';
import { byOrderThenTitle } from '@/core/format/collator';
import { courseRecord, lessonSourceRecord } from '@/domain/courses/records';

import type { WholeCourse } from './course-rules';

const useCollection = staffCollection(courseRecord, 'courses', byOrderThenTitle);

const sourcesOf = (courseId: string) => ({ from: ['courses', courseId, 'content'] });

/**
 * Every course, hidden ones included, in the staff's order. The open one is whole once the server has
 * given its lessons' videos and handouts: an empty cache would look like "none".
 */
export function useCourses(openId: string | null) {
  const { list, fetch, idOf } = useCollection();
  const read = useFetchedRows(lessonSourceRecord, openId ? sourcesOf(openId) : null);
  const { rows: sources, refresh } = read;
  const wholeId = read.confirmed ? openId : null;

  const rows = useMemo(
    () =>
      list.rows.map((course): WholeCourse =>
        course.courseId === wholeId ? { ...course, sources } : course,
      ),
    [list.rows, wholeId, sources],
  );

  async function fetchWhole(id: string): Promise<WholeCourse | null> {
    const course = await fetch(id);
    if (!course || id !== wholeId) return course;
    return { ...course, sources: await fetchInTime(lessonSourceRecord, sourcesOf(id)) };
  }

  return { list: { ...list, rows }, fetch: fetchWhole, idOf, reloadSources: refresh };
}
