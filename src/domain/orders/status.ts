import { lookup } from '@/core/lookup';

/** How a status is shown: a Mongolian label, for the screen to translate, and a pill tone. */
export interface StatusLook {
  label: string;
  tone: 'blue' | 'teal' | 'amber' | 'green' | 'neutral' | 'red';
}

export const ORDER_STATUS = {
  open: { label: 'Нээлттэй', tone: 'blue' },
  claimed: { label: 'Захиалга хүлээн авсан', tone: 'teal' },
  awaiting_verification: { label: 'Баталгаажуулж буй', tone: 'amber' },
  completed: { label: 'Дууссан', tone: 'green' },
  expired: { label: 'Хугацаа дууссан', tone: 'neutral' },
  cancelled: { label: 'Цуцлагдсан', tone: 'red' },
  cancelled_by_payment_failure: { label: 'Төлбөр төлөгдөөгүй', tone: 'red' },
  cancelled_by_dispute: { label: 'Маргаанаар цуцлагдсан', tone: 'red' },
  cancelled_by_center: { label: 'Цэгээс цуцалсан', tone: 'red' },
  pending_payment: { label: 'Төлбөр хүлээгдэж буй', tone: 'amber' },
  refund_pending: { label: 'Буцаалт хүлээгдэж буй', tone: 'amber' },
  refunded: { label: 'Буцаагдсан', tone: 'neutral' },
} as const satisfies Record<string, StatusLook>;

export type OrderStatus = keyof typeof ORDER_STATUS;

export const CANCELLED_STATUSES: readonly OrderStatus[] = [
  'cancelled',
  'cancelled_by_payment_failure',
  'cancelled_by_dispute',
  'cancelled_by_center',
];

export const CLOSED_ORDER_STATUSES: readonly OrderStatus[] = [
  'completed',
  'expired',
  ...CANCELLED_STATUSES,
  'refunded',
];

/** Undefined for a status that this version of the app does not know. */
export const orderStatusLook = (status: string): StatusLook | undefined =>
  lookup(ORDER_STATUS, status);

/** Tests a stored status against keys that the compiler checks. */
export const hasOrderStatus = (
  order: { status: string },
  ...statuses: readonly OrderStatus[]
): boolean => statuses.some((status) => status === order.status);

/** Whether the status is final. An unpaid haul and a pending refund are not. */
export const isOrderClosed = (status: string): boolean =>
  hasOrderStatus({ status }, ...CLOSED_ORDER_STATUSES);

/** Whether the buying point that claimed the order has yet to collect or settle it. */
export const isOrderInHand = (order: { status: string }): boolean =>
  hasOrderStatus(order, 'claimed', 'awaiting_verification');

export const isOrderCancelled = (order: { status: string }): boolean =>
  hasOrderStatus(order, ...CANCELLED_STATUSES);
