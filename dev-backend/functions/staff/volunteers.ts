import type * as calls from '@/admin/operations/volunteers/calls';
import { VOLUNTEER_DECISIONS } from '@/admin/operations/volunteers/records';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { applications } from '../volunteers';
import { staffFunction } from './staff-function';

export const volunteerTriageFunctions: Handlers<typeof calls> = {
  // The console always offers all three statuses, so setting one again is no error.
  adminUpdateVolunteerApplication: staffFunction(({ applicationId, status }) => {
    if (!VOLUNTEER_DECISIONS.includes(status)) refuse('invalid-argument', 'Төлөв буруу байна.');
    applications.update(applicationId, { status });
  }),
};
