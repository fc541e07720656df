import { serverFunction } from '@/core/backend/server-function';

import type { VolunteerApplication } from './application';

/** Open to signed-out visitors too. `emailed` says that a confirmation went to the given address. */
export const submitVolunteerApplication = serverFunction<
  VolunteerApplication,
  { emailed?: boolean }
>('submitVolunteerApplication');
