import type { Translate } from '@/core/language/translate';
import { SUBSCRIPTION_PLAN_LABELS, type SubscriptionPlan } from '@/domain/platform/plans';

/** "3 сар"; a dash for a plan that this version of the app does not know. */
export const planLabel = (t: Translate, plan: SubscriptionPlan | undefined) =>
  plan ? t(SUBSCRIPTION_PLAN_LABELS[plan]) : '—';
