import type { SubscriptionPlan } from '@/domain/platform/plans';

/** The values that a number setting accepts, as they are stored, and the message for any other. */
export interface Range {
  min: number;
  max: number;
  whole: boolean;
  message: string;
}

const whole = (min: number, max: number, message: string): Range => ({
  min,
  max,
  whole: true,
  message,
});
const decimal = (min: number, max: number, message: string): Range => ({
  min,
  max,
  whole: false,
  message,
});

export const RANGES = {
  platformFee: decimal(0, 0.2, '0–20 хооронд тоо оруулна уу.'),
  haulCommission: decimal(0, 0.5, '0–50 хооронд тоо оруулна уу.'),
  planPrice: whole(1, 100_000_000, 'Эерэг бүхэл тоо оруулна уу.'),
  version: whole(1, 100_000, '1–100000 хооронд бүхэл тоо.'),
  percent: decimal(0, 100, '0–100 хооронд тоо оруулна уу.'),
  wholePercent: whole(0, 100, '0–100 хооронд бүхэл тоо.'),
  pointValue: decimal(0, 1_000_000, '0–1,000,000 хооронд тоо.'),
  deliveryFee: decimal(0, Infinity, '0-ээс дээш тоо оруулна уу.'),
  haulFee: whole(0, 10_000_000, '0–10,000,000 хооронд бүхэл тоо.'),
  freeRadius: decimal(0, 1000, '0–1000 хооронд тоо.'),
  centerRadius: whole(1, 1000, '1–1000 хооронд бүхэл тоо.'),
  minutes: whole(1, 1440, '1–1440 хооронд бүхэл тоо.'),
  hours: whole(1, 720, '1–720 хооронд бүхэл тоо.'),
  holdDays: whole(0, 365, '0–365 хооронд бүхэл тоо.'),
  graceDays: whole(0, 90, '0–90 хооронд бүхэл тоо.'),
  leadDays: whole(0, 30, '0–30 хооронд бүхэл тоо.'),
  payoutThreshold: whole(0, 1_000_000, '0–1,000,000 хооронд бүхэл тоо.'),
};

export function inRange(value: number, range: Range): boolean {
  const isNumber = range.whole ? Number.isInteger(value) : Number.isFinite(value);
  return isNumber && value >= range.min && value <= range.max;
}

/** A `ratio` is typed and shown as a percent. `mnt` is whole tögrög; `exactMnt` keeps its fraction. */
export type Unit =
  'ratio' | 'percent' | 'mnt' | 'exactMnt' | 'km' | 'minutes' | 'hours' | 'days' | 'none';

export type SectionKey =
  | 'fee'
  | 'plans'
  | 'regularPlans'
  | 'points'
  | 'delivery'
  | 'haulFee'
  | 'limits'
  | 'contact'
  | 'social'
  | 'security';

export interface Labelled {
  label: string;
  hint: string;
}

/** `fallback`, here and below, is in force while the document lacks the key. */
export interface NumberSetting extends Labelled {
  kind: 'number';
  fallback: number;
  range: Range;
  unit: Unit;
  /** If set, typing the fallback counts as no change. Otherwise it is stored explicitly. */
  fallbackCountsAsStored?: boolean;
}

/** A map from plan to price, which the server merges entry by entry. */
export interface PricesSetting {
  kind: 'prices';
  fallback: Partial<Record<SubscriptionPlan, number>>;
  range: Range;
  hint: string;
  testPlanHint?: string;
}

export type Setting = { section: SectionKey; historyLabel?: string } & (
  | NumberSetting
  | PricesSetting
  | ({ kind: 'switch'; fallback: boolean } & Labelled)
  | ({ kind: 'plan'; fallback: SubscriptionPlan } & Labelled)
  | ({ kind: 'place' } & Labelled)
  // A map of free texts, which the server replaces whole.
  | { kind: 'texts'; members: Record<string, Labelled> }
);
