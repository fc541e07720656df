import type { PickupOrder } from '@/domain/orders/records';
import { isRefunded, isRefundPending } from '@/domain/orders/refund';
import { hasOrderStatus, orderStatusLook } from '@/domain/orders/status';

export type HaulState = Pick<PickupOrder, 'status' | 'refundState' | 'paidAt' | 'feeMnt'>;

export const haulFeeOf = ({ feeMnt = 0 }: HaulState) => feeMnt;

export const isAwaitingCenter = (haul: HaulState) => hasOrderStatus(haul, 'open', 'claimed');

/** The requester asked for the fee back, or it is owed without a request. */
const isRefundRequested = (haul: HaulState) => isRefundPending(haul) || haul.refundState === 'owed';

const isCompleted = (haul: HaulState) => hasOrderStatus(haul, 'completed');

export type HaulTab = 'refund' | 'active' | 'done' | 'closed';

export const HAUL_TABS: readonly { value: HaulTab; label: string }[] = [
  { value: 'refund', label: 'Буцаалт хүссэн' },
  { value: 'active', label: 'Хүлээгдэж буй' },
  { value: 'done', label: 'Дууссан' },
  { value: 'closed', label: 'Хаагдсан' },
];

export const IS_IN_TAB: Record<HaulTab, (haul: HaulState) => boolean> = {
  refund: isRefundRequested,
  active: (haul) => !isRefundRequested(haul) && isAwaitingCenter(haul),
  done: isCompleted,
  closed: (haul) => !isRefundRequested(haul) && !isAwaitingCenter(haul) && !isCompleted(haul),
};

const wasNeverPaid = (haul: HaulState) =>
  hasOrderStatus(haul, 'pending_payment') ||
  (hasOrderStatus(haul, 'cancelled') && !haul.paidAt && !haul.refundState);

/** Whether the platform holds a fee that it has neither earned nor returned. */
export const offersRefund = (haul: HaulState) =>
  !wasNeverPaid(haul) && !isCompleted(haul) && !isRefunded(haul);

export const offersDecline = (haul: HaulState) =>
  offersRefund(haul) && haul.refundState === 'requested';

/** Why a refund is due that nobody asked for. In Mongolian in both languages. */
export function owedNote({ refundState, refundOwedReason }: PickupOrder): string | null {
  if (refundState !== 'owed') return null;
  return refundOwedReason === 'paid_after_cancel'
    ? 'Цуцлагдсаны дараа төлбөр ирсэн — хэрэглэгч өөрөө буцаалт хүсэх боломжгүй.'
    : 'Буцаалт өртэй.';
}

export const haulSearchTexts = (haul: PickupOrder) => [
  haul.requesterName,
  haul.requesterPhone,
  haul.wasteCategory,
  haul.claimedByCenterName,
  haul.orderId,
  orderStatusLook(haul.status)?.label,
];
