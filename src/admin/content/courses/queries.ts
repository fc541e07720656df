import { useMemo } from 'react';

import { staffCollection } from '@/admin/kit';
import { fetchInTime, fetchRows } from '@/core/backend/read-once';
import { useFetched } from '@/core/backend/use-fetched';
import { byOrderThenTitle } from '@/core/format/collator';
import { courseRecord, lessonSourceRecord } from '@/domain/courses/records';

import type { WholeCourse } from './course-rules';

const useCollection = staffCollection(courseRecord, 'courses', byOrderThenTitle);

const sourcesOf = (courseId: string | null) => ({ from: ['courses', courseId, 'content'] });

/**
 * Every course, hidden ones included, in the staff's order. The open one is whole once the server has
 * given its lessons' videos and handouts. Until then they are undefined: an empty list means "none".
 */
export function useCourses(openId: string | null) {
  const { list, fetch, idOf } = useCollection();
  const { data: sources, refresh } = useFetched(openId, () =>
    fetchRows(lessonSourceRecord, sourcesOf(openId)),
  );

  const rows = useMemo(
    () =>
      list.rows.map((course): WholeCourse =>
        course.courseId === openId ? { ...course, sources } : course,
      ),
    [list.rows, openId, sources],
  );

  async function fetchWhole(id: string): Promise<WholeCourse | null> {
    const course = await fetch(id);
    if (!course || id !== openId || !sources) return course;
    return { ...course, sources: await fetchInTime(lessonSourceRecord, sourcesOf(id)) };
  }

  return { list: { ...list, rows }, fetch: fetchWhole, idOf, reloadSources: refresh };
}
