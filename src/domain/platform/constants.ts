/**
 * The platform's business defaults. The server holds the binding values; a screen that reads a
 * published setting uses it first and falls back to the constant here.
 * Amounts are whole tögrög, rates are fractions, percents are plain numbers.
 */

export { HAUL_COMMISSION_RATE, PAYOUT_BYL_FEE_RATE } from '@/dictionary/operator/fees';

/** The two parts of the commission on a settlement. */
export const BYL_FEE_RATE = 0.01;
export const PLATFORM_FEE_RATE = 0.04;
/** The least balance a household may withdraw; organisations may withdraw any. */
export const REGULAR_USER_PAYOUT_THRESHOLD_MNT = 10_000;

export const QR_TOKEN_TTL_MINUTES = 30;
export const LOCK_TTL_MINUTES = 5;
export const AUTO_CREDIT_HOURS = 72;
export const RATING_HOLD_DAYS = 7;
export const DISPUTE_SLA_HOURS = 72;
export const PICKUP_ORDER_EXPIRY_HOURS = 48;
export const SUBSCRIPTION_GRACE_DAYS = 3;
export const SUBSCRIPTION_AUTORENEW_LEAD_DAYS = 3;

export const POINTS_ENABLED = true;
export const POINTS_EARN_RATE_PERCENT = 1;
export const POINTS_REDEMPTION_VALUE_MNT = 1;
export const MAX_POINTS_REDEMPTION_PERCENT = 100;

export const HAUL_FEE_BASE_MNT = 5_000;
export const HAUL_FEE_PER_KM_MNT = 500;
export const HAUL_FEE_PER_UNIT_MNT = 0;
export const HAUL_FEE_FREE_RADIUS_KM = 3;
export const HAUL_FEE_MIN_MNT = 3_000;
export const HAUL_FEE_MAX_MNT = 100_000;
export const HAUL_MAX_CENTER_RADIUS_KM = 50;

/** The current version of the platform agreement and of the household terms of service. */
export const CONTRACT_TERMS_VERSION = 1;
export const KYC_MAX_FILE_BYTES = 10 * 1024 * 1024;
/** The document types that must be uploaded before the KYC form can be sent. */
export const REQUIRED_KYC_DOCS: Readonly<Record<'org' | 'center', readonly string[]>> = {
  org: [],
  center: [],
};
