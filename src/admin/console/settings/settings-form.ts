import type { SettingsPatch } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { SETTING_KEYS, SETTINGS } from '@/admin/shared/settings-table';

import { settingState, type Inputs } from './setting-rows';

/** The form over the stored document: its rows, and what a save would send. */
export function settingsForm(stored: StoredSettings, inputs: Inputs) {
  const states = SETTING_KEYS.map((key) => ({ key, ...settingState(key, stored, inputs) }));
  const rows = states.flatMap(({ key, rows }) =>
    rows.map((row) => ({ ...row, section: SETTINGS[key].section })),
  );
  const changes = states.filter(({ change }) => change !== undefined);
  return {
    rows,
    patch: changes.reduce<SettingsPatch>((all, { key, change }) => ({ ...all, [key]: change }), {}),
    dirty: changes.length > 0,
    invalid: rows.some((row) => row.kind === 'number' && row.error !== undefined),
  };
}

/** The inputs as they show the stored document. */
export const inputsOf = (stored: StoredSettings): Inputs =>
  Object.fromEntries(settingsForm(stored, {}).rows.map(({ path, value }) => [path, value]));
