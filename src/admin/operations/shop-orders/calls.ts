/*
 * Wraps the server function that fulfils one order, named by its id.
 */
import { serverFunction } from '@/core/backend/server-function';

export const adminFulfillProductOrder = serverFunction<{ orderId: string }>(
  'adminFulfillProductOrder',
);
