import { isHaul } from '@/domain/orders/haul';
import type { PickupOrder } from '@/domain/orders/records';
import { hasOrderStatus } from '@/domain/orders/status';

interface JobAmount {
  /** A Mongolian source text. */
  label: string;
  prefix: '+' | '~' | '';
  amountMnt: number;
}

/** Jobs that no vehicle is planned for need attention first; otherwise the order stays. */
export const unplannedFirst = (jobs: readonly PickupOrder[]): PickupOrder[] => [
  ...jobs.filter((job) => !job.assignedVehicleId),
  ...jobs.filter((job) => job.assignedVehicleId),
];

/** The amount on a job's card: a haul's income, a weighed order's total, else the estimate, if known. */
export function jobAmount(job: PickupOrder, estimateMnt: number | undefined): JobAmount | null {
  if (isHaul(job)) {
    const amountMnt = job.centerPayoutMnt ?? 0;
    return amountMnt > 0 ? { label: 'Танд орох орлого', prefix: '+', amountMnt } : null;
  }
  if (hasOrderStatus(job, 'awaiting_verification')) {
    const amountMnt = job.verificationTotalMnt;
    return amountMnt === undefined ? null : { label: 'Нийт төлбөр', prefix: '', amountMnt };
  }
  return estimateMnt === undefined
    ? null
    : { label: 'Тооцоолсон үнэ', prefix: '~', amountMnt: estimateMnt };
}
