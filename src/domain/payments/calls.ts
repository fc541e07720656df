import { serverFunction } from '@/core/backend/server-function';

/** What is being paid: a shop order, a waste haul or a course booking. */
export type PaymentKind = 'order' | 'haul' | 'booking';

export const confirmPendingPayment = serverFunction<
  { kind: PaymentKind; id: string },
  { paid: boolean }
>('confirmPendingPayment', 'ask');
