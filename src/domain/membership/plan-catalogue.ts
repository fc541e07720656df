import {
  RECOMMENDED_SUBSCRIPTION_PLAN,
  REGULAR_SUBSCRIPTION_PLAN_PRICES_MNT,
  SUBSCRIPTION_PLAN_LABELS,
  SUBSCRIPTION_PLAN_MONTHS,
  SUBSCRIPTION_PLAN_PRICES_MNT,
  SUBSCRIPTION_PLANS,
  type SubscriptionPlan,
} from '@/domain/platform/plans';
import type { LandingStats } from '@/domain/platform/records';

/** Whose price list applies: households', or that of organisations and buying points. */
export type PlanAudience = 'household' | 'business';

type Settings = Pick<LandingStats, 'packagePrices' | 'regularPlanPrices' | 'testPlanEnabled'>;

export interface PlanOption {
  id: SubscriptionPlan;
  label: string;
  priceMnt: number;
  monthlyMnt: number;
  recommended: boolean;
}

/** A plan's price. The test plan costs the same for everyone and cannot be overridden. */
export function planPriceMnt(
  plan: SubscriptionPlan,
  audience: PlanAudience,
  settings: Settings,
): number {
  if (plan === 'test') return SUBSCRIPTION_PLAN_PRICES_MNT.test;
  return audience === 'household'
    ? (settings.regularPlanPrices[plan] ?? REGULAR_SUBSCRIPTION_PLAN_PRICES_MNT[plan])
    : (settings.packagePrices[plan] ?? SUBSCRIPTION_PLAN_PRICES_MNT[plan]);
}

/** The plans on offer, in display order. */
export function planOptions(audience: PlanAudience, settings: Settings): PlanOption[] {
  return SUBSCRIPTION_PLANS.filter((id) => id !== 'test' || settings.testPlanEnabled).map((id) => {
    const priceMnt = planPriceMnt(id, audience, settings);
    return {
      id,
      label: SUBSCRIPTION_PLAN_LABELS[id],
      priceMnt,
      monthlyMnt: Math.round(priceMnt / SUBSCRIPTION_PLAN_MONTHS[id]),
      recommended: id === RECOMMENDED_SUBSCRIPTION_PLAN,
    };
  });
}
