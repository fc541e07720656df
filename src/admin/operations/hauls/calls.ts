import { serverFunction } from '@/core/backend/server-function';

export const adminRefundHaulOrder = serverFunction<{ orderId: string; note?: string }>(
  'adminRefundHaulOrder',
);

export const adminDeclineHaulRefund = serverFunction<{ orderId: string; reason: string }>(
  'adminDeclineHaulRefund',
);
