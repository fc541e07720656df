import { serverFunction } from '@/core/backend/server-function';

/** Asks for the whole balance to be paid out; success shows as the wallet's pending payout. */
export const requestPayout = serverFunction<Record<string, never>>('requestPayout');
