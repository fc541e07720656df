import type { LandingStats } from '@/domain/platform/records';

/** How a purchase is paid: all in money, or with as many points as it allows and the rest in money. */
export type PayMode = 'money' | 'points';

type Settings = Pick<
  LandingStats,
  'pointsEnabled' | 'maxPointsRedemptionPercent' | 'pointsRedemptionValueMnt'
>;

/** The most points that may go towards a price. */
export function redeemablePoints(priceMnt: number, balance: number, settings: Settings): number {
  if (!settings.pointsEnabled) return 0;
  const share = Math.floor((priceMnt * settings.maxPointsRedemptionPercent) / 100);
  const capMnt = Math.min(priceMnt, share);
  return Math.max(0, Math.min(balance, Math.floor(capMnt / settings.pointsRedemptionValueMnt)));
}

/** Splits a price into points and money. A preview only: the server prices the purchase itself. */
export function splitPayment(priceMnt: number, balance: number, mode: PayMode, settings: Settings) {
  const maxRedeemable = redeemablePoints(priceMnt, balance, settings);
  const pointsToRedeem = mode === 'points' ? maxRedeemable : 0;
  const discountMnt = pointsToRedeem * settings.pointsRedemptionValueMnt;
  return {
    maxRedeemable,
    pointsToRedeem,
    discountMnt,
    dueMnt: Math.max(0, priceMnt - discountMnt),
  };
}
