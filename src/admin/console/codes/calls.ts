import { serverFunction } from '@/core/backend/server-function';

import type { OtpDelivery } from './records';

/** The newest deliveries; given an `email` in lower case, those of its whole history. */
export const adminListOtpDeliveries = serverFunction<
  { limit: number; email?: string },
  { rows?: Partial<OtpDelivery>[] }
>('adminListOtpDeliveries', 'ask');
