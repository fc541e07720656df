import { BYL_FEE_RATE } from '@/domain/platform/constants';

/** What a settlement leaves in the producer's wallet, in whole tögrög. */
export function creditedMnt(totalMnt: number, platformFeeRate: number): number {
  return Math.round(totalMnt * (1 - (BYL_FEE_RATE + platformFeeRate)));
}
