/*
 * Lists recent code deliveries for staff, newest first, for one email or for all.
 */
import type * as calls from '@/admin/console/codes/calls';

import { ago } from '../../engine/clock';
import type { Handlers } from '../../engine/handlers';
import { codeDeliveries } from '../credentials';
import { staffFunction } from './staff-function';

/**
 * Applied on reading: older deliveries are left out of the list, not deleted here.
 */
const RETENTION = { days: 30 };

export const codeLogFunctions: Handlers<typeof calls> = {
  adminListOtpDeliveries: staffFunction(({ limit, email }) => ({
    rows: codeDeliveries
      .where(email ? { email } : {})
      .filter(({ createdAtMs }) => createdAtMs >= ago(RETENTION).getTime())
      .sort((a, b) => b.createdAtMs - a.createdAtMs)
      .slice(0, limit),
  })),
};
