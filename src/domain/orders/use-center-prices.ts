import { useMemo } from 'react';

import { combineReads, isAnswered } from '@/core/backend/live';
import { useUserProfile } from '@/core/identity/use-auth';
import { useCurrentRates } from '@/domain/materials/queries';

import { centerBuyPrices, type CenterPrices } from './prices';

/**
 * The prices of the signed-in buying point. There are none until both the catalogue and its own buy
 * list have been read, since every figure rests on both.
 */
export function useCenterPrices() {
  const { materials, rates, known, ...catalogueRead } = useCurrentRates();
  const { profile: account, ...accountRead } = useUserProfile();
  const { error, retry } = combineReads(catalogueRead, accountRead);
  const buyList = account?.profile.buyList;
  const complete = known && isAnswered(accountRead);

  const prices = useMemo(
    (): CenterPrices | undefined =>
      complete ? { materials, rates, ownPrices: centerBuyPrices(buyList) } : undefined,
    [complete, materials, rates, buyList],
  );
  return { prices, loading: !prices, error: prices ? null : error, retry };
}
