/*
 * Saves a patch of settings or brings back an earlier version. Both go through `withVersion`, so a
 * restore is itself recorded and can be undone by another restore.
 */
import { inRange, type Range } from '@/admin/shared/setting-kinds';
import type * as calls from '@/admin/shared/settings-calls';
import { keysOfKind, SETTINGS } from '@/admin/shared/settings-table';

import type { Handlers } from '../../engine/handlers';
import { refuse } from '../../engine/refusal';
import { changeSettings, replaceSettings } from '../../engine/settings';
import { nameOf } from '../../engine/users';
import { settingsVersions, splitSettings, withVersion } from './settings-versions';
import { staffFunction } from './staff-function';

/**
 * Undefined passes, because a patch names only the settings that it changes.
 */
function requireInRange(value: number | undefined, range: Range) {
  if (value !== undefined && !inRange(value, range)) refuse('invalid-argument', range.message);
}

function checkRanges(patch: calls.SettingsPatch) {
  for (const key of keysOfKind('number')) requireInRange(patch[key], SETTINGS[key].range);
  // Every plan's price in a map is held to the one range of its setting.
  for (const key of keysOfKind('prices')) {
    for (const price of Object.values(patch[key] ?? {})) requireInRange(price, SETTINGS[key].range);
  }
}

export const settingsFunctions: Handlers<typeof calls> = {
  adminUpdateSettings: staffFunction((patch, { admin }) => {
    // Must come before `withVersion`, which can record the initial state before it makes the
    // change.
    checkRanges(patch);
    withVersion({ byName: nameOf(admin) }, () => changeSettings(patch));
  }, 'settings.update'),

  adminRestoreSettingsVersion: staffFunction(({ versionId }, { admin }) => {
    const { values } = settingsVersions.require(versionId, 'Хувилбар олдсонгүй.');
    // Replacing, not merging, drops settings added since that version. Versions hold no pictures,
    // so the current ones are put back in; otherwise they would be lost.
    withVersion({ label: 'Сэргээсэн', byName: nameOf(admin) }, () =>
      replaceSettings({ ...values, ...splitSettings().media }),
    );
  }, 'settings.update'),
};
