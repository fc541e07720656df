import { serverFunction } from '@/core/backend/server-function';

export const adminMarkPayoutComplete = serverFunction<{
  reportId: string;
  bankTransactionRef?: string;
  note?: string;
}>('adminMarkPayoutComplete');

export const adminMarkPayoutFailed = serverFunction<{ reportId: string; reason: string }>(
  'adminMarkPayoutFailed',
);
