import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

import { keysOfKind, SETTINGS, type SettingKey } from './settings-table';

/** `config/platform`: the settings as stored. `inForce` fills in the default of an absent one. */
export const settingsRecord = record('id', {
  id: field.text(),
  ...v.entriesFromList(keysOfKind('number'), field.maybeNumber()),
  ...v.entriesFromList(keysOfKind('switch'), field.maybeFlag()),
  ...v.entriesFromList(keysOfKind('prices'), field.table(v.pipe(v.number(), v.finite()))),
  ...v.entriesFromList(keysOfKind('texts'), field.table(v.string())),
  recommendedSubscriptionPlan: field.maybeText(),
  shopPickupAddress: field.maybe(
    v.object({ formatted: field.text(), lat: field.maybeNumber(), lng: field.maybeNumber() }),
  ),
  /** The daily cap of scheduled notifications, which the campaigns page edits. */
  promoPushesPerDay: field.number(),
});
export type StoredSettings = RecordOf<typeof settingsRecord>;

/** What a missing document stands for. */
export const NO_SETTINGS = settingsRecord.read('platform', {});

export function inForce(stored: StoredSettings, key: SettingKey<'number'>): number;
export function inForce(stored: StoredSettings, key: SettingKey<'switch'>): boolean;
export function inForce(stored: StoredSettings, key: SettingKey<'number' | 'switch'>) {
  return stored[key] ?? SETTINGS[key].fallback;
}
