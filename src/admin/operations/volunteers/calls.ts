/*
 * Types the server call that decides on an application; `status` cannot be 'new'.
 */
import { serverFunction } from '@/core/backend/server-function';

import type { VolunteerDecision } from './records';

export const adminUpdateVolunteerApplication = serverFunction<{
  applicationId: string;
  status: VolunteerDecision;
}>('adminUpdateVolunteerApplication');
