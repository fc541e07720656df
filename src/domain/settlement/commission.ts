import { COMMISSION_RATE } from '@/domain/platform/constants';

/** What a settlement leaves in the producer's wallet, in whole tögrög. */
export function creditedMnt(totalMnt: number, commissionRate = COMMISSION_RATE): number {
  return Math.round(totalMnt * (1 - commissionRate));
}
