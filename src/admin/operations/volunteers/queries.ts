import { useLiveQuery } from '@/core/backend/live';
import { lastCreatedFirst } from '@/core/format/calendar';
import { useSorted } from '@/core/use-sorted';

import { applicantRecord } from './records';

/** Every application, newest first. A failure keeps the rows already received. */
export function useVolunteers() {
  const { rows, ...read } = useLiveQuery(
    applicantRecord,
    { from: ['volunteerApplications'] },
    { keepOnError: true },
  );
  return { rows: useSorted(rows, lastCreatedFirst), ...read };
}
