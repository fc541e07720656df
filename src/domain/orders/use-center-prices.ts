import { useMemo } from 'react';

import { useUserProfile } from '@/core/identity/use-auth';

import { centerBuyPrices, type PriceMap } from './prices';

/** The signed-in buying point's own prices. */
export function useCenterPrices(): PriceMap {
  const buyList = useUserProfile().profile?.profile.buyList;
  return useMemo(() => centerBuyPrices(buyList), [buyList]);
}
