/** The membership plans, in the order the pickers offer them. */
export const SUBSCRIPTION_PLANS = ['1m', '3m', '6m', '12m', 'test'] as const;

export type SubscriptionPlan = (typeof SUBSCRIPTION_PLANS)[number];

/** The plans that staff can grant or recommend. */
export const FULL_PLANS: readonly SubscriptionPlan[] = SUBSCRIPTION_PLANS.filter(
  (plan) => plan !== 'test',
);

type PerPlan<Value> = Readonly<Record<SubscriptionPlan, Value>>;

export const SUBSCRIPTION_PLAN_LABELS: PerPlan<string> = {
  '1m': '1 сар',
  '3m': '3 сар',
  '6m': '6 сар',
  '12m': '12 сар',
  test: 'Тест',
};

export const SUBSCRIPTION_PLAN_MONTHS: PerPlan<number> = {
  '1m': 1,
  '3m': 3,
  '6m': 6,
  '12m': 12,
  test: 1,
};

/** Default prices for organisations and buying points. */
export const SUBSCRIPTION_PLAN_PRICES_MNT: PerPlan<number> = {
  '1m': 20_000,
  '3m': 30_000,
  '6m': 50_000,
  '12m': 100_000,
  test: 100,
};

/** Default prices for households, whose test plan costs what the organisations' does. */
export const REGULAR_SUBSCRIPTION_PLAN_PRICES_MNT: Omit<PerPlan<number>, 'test'> = {
  '1m': 1_000,
  '3m': 2_500,
  '6m': 4_500,
  '12m': 8_000,
};

/** The plan that every picker selects first and marks as recommended. */
export const RECOMMENDED_SUBSCRIPTION_PLAN: SubscriptionPlan = '3m';
