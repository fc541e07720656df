import { serverFunction } from '@/core/backend/server-function';
import type { SubscriptionPlan } from '@/domain/platform/plans';

export type PlanChange =
  | { action: 'grant'; plan: SubscriptionPlan }
  | { action: 'setExpiry'; expiresAtMs: number }
  | { action: 'cancel' };

/** A grant extends a plan that is still valid. `reactivated`: it also let a lapsed account back in. */
export const adminSetSubscription = serverFunction<
  PlanChange & { userUid: string; reason: string },
  { reactivated?: boolean } | null
>('adminSetSubscription');
