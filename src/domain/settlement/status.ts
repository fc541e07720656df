import { lookup } from '@/core/lookup';
import type { StatusLook } from '@/domain/orders/status';

/** The statuses of both kinds of settlement. */
export const VERIFICATION_STATUS = {
  pending: { label: 'Уншуулахыг хүлээж буй', tone: 'amber' },
  locked: { label: 'Шалгаж байна', tone: 'blue' },
  awaiting_center_payment: { label: 'Төлбөр хүлээж буй', tone: 'amber' },
  completed: { label: 'Дууссан', tone: 'green' },
  disputed: { label: 'Маргаантай', tone: 'red' },
  auto_credited: { label: 'Автоматаар олгосон', tone: 'teal' },
  expired: { label: 'Хүчингүй болсон', tone: 'neutral' },
  payment_failed: { label: 'Төлбөр төлөгдөөгүй', tone: 'red' },
  cancelled_by_dispute: { label: 'Маргаанаар цуцлагдсан', tone: 'red' },
  cancelled_by_center: { label: 'Цэгээс цуцалсан', tone: 'red' },
} as const satisfies Record<string, StatusLook>;

export type SettlementStatus = keyof typeof VERIFICATION_STATUS;

/** Undefined for a status that this version of the app does not know. */
export const settlementStatusLook = (status: string): StatusLook | undefined =>
  lookup(VERIFICATION_STATUS, status);

/** Tests a stored status against keys that the compiler checks. */
export function hasSettlementStatus(
  settlement: { status: string },
  ...statuses: readonly SettlementStatus[]
): boolean {
  return statuses.some((status) => status === settlement.status);
}
