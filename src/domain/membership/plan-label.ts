import { lookup } from '@/core/lookup';
import { SUBSCRIPTION_PLAN_LABELS } from '@/domain/platform/plans';

/** "3 сар", in Mongolian; the raw key for a plan without a label, and a dash for none. */
export const planLabel = (plan: string | undefined) =>
  lookup(SUBSCRIPTION_PLAN_LABELS, plan) ?? (plan || '—');
