import { serverFunction } from '@/core/backend/server-function';
import type { BuyListEntry } from '@/core/identity/account';

/** Replaces the buying point's whole list of own prices. */
export const setCenterBuyList = serverFunction<{ buyList: BuyListEntry[] }>(
  'setCenterBuyList',
  'save',
);
