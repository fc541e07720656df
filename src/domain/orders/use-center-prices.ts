import { useMemo } from 'react';

import { useUserProfile } from '@/core/identity/use-auth';

import { centerBuyPrices } from './prices';

/** The signed-in buying point's own prices. Until they are read, every price looks like the platform's. */
export function useCenterPrices() {
  const { profile: account, ...status } = useUserProfile();
  const buyList = account?.profile.buyList;
  const ownPrices = useMemo(() => centerBuyPrices(buyList), [buyList]);
  return { ownPrices, ...status };
}
