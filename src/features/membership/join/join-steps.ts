import { roleGroupOf } from '@/core/navigation/role-groups';

import type { BusinessRole } from '../business-role';

export const JOIN_STEP_COUNT = { org: 5, center: 6 } as const;

export const JOIN_FAILURE = 'Алдаа гарлаа. Дахин оролдоно уу.';

/** "/join/ctr-plan" */
export const joinPath = (role: BusinessRole, step: 'plan' | 'payment' | 'address' | 'kyc') =>
  `/join/${roleGroupOf(role)}-${step}`;
