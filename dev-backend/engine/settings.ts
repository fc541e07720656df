import type { MediaSettings, SettingsPatch } from '@/admin/shared/settings-calls';
import { inForce, settingsRecord, type StoredSettings } from '@/admin/shared/settings-record';
import type { SettingKey } from '@/admin/shared/settings-table';

import { collection } from './collection';
import { isFields, type Fields } from './values';

const config = collection<Fields>('config');
const published = collection<Fields>('public');

export const MEDIA_KEYS: string[] = [
  'bannerImageUrl',
  'bannerImageMode',
  'aboutImageUrl',
  'introMedia',
  'introAutoPlayEnabled',
] satisfies (keyof MediaSettings)[];

/** What every client may know. `planPrices` is published too, as `packagePrices`. */
const PUBLIC_KEYS: string[] = [
  'platformFeeRate',
  'regularPlanPrices',
  'testPlanEnabled',
  'bizPlanRequiredUpfront',
  'subscriptionGraceDays',
  'subscriptionAutorenewLeadDays',
  'regularUserPayoutThresholdMnt',
  'userLoginOtpEnabled',
  'regularAccessDisabled',
  'kycDocsEnabled',
  'shopDeliveryEnabled',
  'shopDeliveryFeeMnt',
  'shopPickupAddress',
  'pointsEnabled',
  'pointsRedemptionValueMnt',
  'maxPointsRedemptionPercent',
  'contact',
  'social',
] satisfies SettingKey[];

/** The maps that a patch changes entry by entry. */
const MERGED_KEYS = ['planPrices', 'regularPlanPrices', 'introMedia'];

function fieldsOf(row: Fields | undefined): Fields {
  const { id: _, ...fields } = row ?? {};
  return fields;
}

/** `config/platform` as it is stored. */
export const settingsDocument = () => fieldsOf(config.get('platform'));

const storedSettings = (): StoredSettings => settingsRecord.read('platform', settingsDocument());

/** A fee, rate or limit in force: what staff have saved, else its default. */
export const setting = (key: SettingKey<'number'>) => inForce(storedSettings(), key);

export const isSwitchedOn = (key: SettingKey<'switch'>) => inForce(storedSettings(), key);

/** Stores these as the whole settings, and republishes the public ones in `landingStats`. */
export function replaceSettings(settings: Fields): void {
  config.set('platform', settings);
  published.set('landingStats', {
    ...fieldsOf(published.get('landingStats')),
    ...Object.fromEntries([...PUBLIC_KEYS, ...MEDIA_KEYS].map((key) => [key, settings[key]])),
    packagePrices: settings.planPrices,
  });
}

/** Changes the keys given; null or `undefined` removes one. Records no version. */
export function changeSettings(patch: SettingsPatch): void {
  replaceSettings(merged(settingsDocument(), patch));
}

function merged(stored: unknown, patch: Fields): Fields {
  const before = isFields(stored) ? stored : {};
  const changes = Object.entries(patch).map(([key, value]) => [
    key,
    MERGED_KEYS.includes(key) && isFields(value)
      ? merged(before[key], value)
      : (value ?? undefined),
  ]);
  return { ...before, ...Object.fromEntries(changes) };
}
