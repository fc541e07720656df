/*
 * Joins live bookings with live courses and separately read profiles into the rows of the booking
 * list. Rows appear at once and gain names and titles as those arrive.
 */
import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';
import { bookingRecord, courseRecord } from '@/domain/courses/records';

import type { CourseRegistration } from './records';
import { usePeople } from './use-people';

const KEEP = { keepOnError: true };

/** Up to 500 bookings, newest first. Only their own read can fail the list. */
export function useRegistrations() {
  const read = useLiveQuery(bookingRecord, { from: ['bookings'], limit: 500 }, KEEP);
  const { rows: courses } = useLiveQuery(courseRecord, { from: ['courses'] }, KEEP);
  const bookings = useSorted(read.rows, lastCreatedFirst);
  // Takes the sorted bookings, so the people of the newest ones are read first.
  const people = usePeople(bookings);

  // The memo keeps the row objects stable between renders, which the memoised cards depend on.
  const rows = useMemo(() => {
    const titles = new Map(courses.map(({ courseId, title }) => [courseId, title]));
    return bookings.map((booking): CourseRegistration => ({
      ...booking,
      person: people.get(booking.userUid),
      currentTitle: titles.get(booking.courseId),
    }));
  }, [bookings, courses, people]);

  return { ...read, rows };
}
