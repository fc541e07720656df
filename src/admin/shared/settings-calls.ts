import { serverFunction } from '@/core/backend/server-function';
import type { Place } from '@/domain/addresses/picked-address';
import type { SubscriptionPlan } from '@/domain/platform/plans';
import type { IntroMediaItem } from '@/domain/platform/records';

import type { SettingKey } from './settings-table';

/** The pictures and clips. They are stored with the settings but left out of the history. */
export interface MediaSettings {
  /** Null removes the picture. */
  bannerImageUrl: string | null;
  aboutImageUrl: string | null;
  bannerImageMode: 'split' | 'full';
  /** By audience. Only the audiences given change, and null removes one. */
  introMedia: Record<string, IntroMediaItem | null>;
  introAutoPlayEnabled: boolean;
}

/** Only the keys given change. Prices are merged by plan; the other maps are replaced whole. */
export type SettingsPatch = Partial<
  Record<SettingKey<'number'> | 'promoPushesPerDay', number> &
    Record<SettingKey<'switch'>, boolean> &
    Record<SettingKey<'prices'>, Partial<Record<SubscriptionPlan, number>>> &
    Record<SettingKey<'texts'>, Record<string, string>> &
    Record<SettingKey<'plan'>, string> &
    Record<SettingKey<'place'>, Place> &
    MediaSettings
>;

export const adminUpdateSettings = serverFunction<SettingsPatch>('adminUpdateSettings', 'save');

export const adminRestoreSettingsVersion = serverFunction<{ versionId: string }>(
  'adminRestoreSettingsVersion',
);
