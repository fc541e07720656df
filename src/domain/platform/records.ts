import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

import {
  MAX_POINTS_REDEMPTION_PERCENT,
  PLATFORM_FEE_RATE,
  POINTS_ENABLED,
  POINTS_REDEMPTION_VALUE_MNT,
  REGULAR_USER_PAYOUT_THRESHOLD_MNT,
  SUBSCRIPTION_GRACE_DAYS,
} from './constants';

const introMediaItemSchema = v.object({
  kind: field.maybeOneOf(['video', 'image']),
  url: field.text(),
  title: field.maybeText(),
  durationLabel: field.maybeText(),
  poster: field.maybeText(),
});
export type IntroMediaItem = v.InferOutput<typeof introMediaItemSchema>;

const planPrices = field.table(v.pipe(v.number(), v.finite()));

/** `public/landingStats`: the platform's settings as every client sees them, defaults filled in. */
export const landingStatsRecord = record('id', {
  id: field.text(),
  regularAccessDisabled: field.flag(),
  userLoginOtpEnabled: field.flag(true),
  bizPlanRequiredUpfront: field.flag(),
  kycDocsEnabled: field.flag(true),
  testPlanEnabled: field.flag(true),
  platformFeeRate: field.number(PLATFORM_FEE_RATE),
  packagePrices: planPrices,
  regularPlanPrices: planPrices,
  subscriptionGraceDays: v.pipe(field.number(SUBSCRIPTION_GRACE_DAYS), v.toMinValue(0)),
  subscriptionAutorenewLeadDays: field.maybeNumber(),
  bannerImageMode: field.oneOf(['full', 'split'], 'split'),
  bannerImageUrl: field.maybeText(),
  aboutImageUrl: field.maybeText(),
  introMedia: field.table(introMediaItemSchema),
  introAutoPlayEnabled: field.flag(true),
  pointsEnabled: field.flag(POINTS_ENABLED),
  pointsRedemptionValueMnt: v.fallback(
    v.pipe(v.number(), v.finite(), v.gtValue(0)),
    POINTS_REDEMPTION_VALUE_MNT,
  ),
  maxPointsRedemptionPercent: field.number(MAX_POINTS_REDEMPTION_PERCENT),
  shopPickupAddress: field.maybe(
    v.object({ formatted: field.text(), lat: field.maybeNumber(), lng: field.maybeNumber() }),
  ),
  shopDeliveryFeeMnt: field.number(),
  shopDeliveryEnabled: field.flag(),
  regularUserPayoutThresholdMnt: field.number(REGULAR_USER_PAYOUT_THRESHOLD_MNT),
  contact: field.map({ phone: field.text(), email: field.text(), address: field.text() }),
  social: field.map({
    facebook: field.text(),
    instagram: field.text(),
    messenger: field.text(),
    youtube: field.text(),
  }),
});
export type LandingStats = RecordOf<typeof landingStatsRecord>;

/** What holds while the document is loading, missing or unreadable. */
export const DEFAULT_LANDING_STATS = landingStatsRecord.read('landingStats', {});
