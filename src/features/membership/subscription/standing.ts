import type { Translate } from '@/core/language/translate';
import type { PillTone } from '@/design-system';
import { daysUntil, isRunningStatus } from '@/domain/membership/active-plan';
import type { Subscription, SubscriptionStatus } from '@/domain/membership/records';
import { planLabel } from '@/domain/membership/plan-label';

export const STATUS_LOOKS: Record<SubscriptionStatus, { label: string; tone: PillTone }> = {
  pending_payment: { label: 'Төлбөр хүлээгдэж байна', tone: 'neutral' },
  active: { label: 'Идэвхтэй', tone: 'green' },
  grace: { label: 'Сунгах шаардлагатай', tone: 'amber' },
  expired: { label: 'Хугацаа дууссан', tone: 'red' },
  cancelled: { label: 'Цуцлагдсан', tone: 'neutral' },
};

/** The record that the profile points at, whatever its status; else the newest that is running. */
export function currentSubscription(
  newestFirst: readonly Subscription[],
  currentId: string | undefined,
): Subscription | undefined {
  return (
    newestFirst.find(({ subId }) => subId === currentId) ??
    newestFirst.find(({ status }) => isRunningStatus(status))
  );
}

/** "3 сар багц" */
export const planTitle = (t: Translate, { plan }: Subscription) =>
  `${t(planLabel(plan))} ${t('багц')}`;

/** The days left, a begun day counting as one, or the whole days overdue. */
export function daysLeftLabel(t: Translate, expiresAt: Date | undefined, now: number): string {
  if (!expiresAt) return '—';
  const left = daysUntil(expiresAt, now);
  const days = Math.abs(left);
  return `${days} ${left < 0 ? t('өдөр хэтэрсэн', days) : t('өдөр', days)}`;
}
