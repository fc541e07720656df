import type { Course } from './records';

/** The seats still open, never below 0; undefined for a course without a limit. */
export function seatsLeft(course: Partial<Pick<Course, 'capacity' | 'confirmedCount'>>) {
  const { capacity, confirmedCount = 0 } = course;
  return capacity === undefined ? undefined : Math.max(0, capacity - confirmedCount);
}
