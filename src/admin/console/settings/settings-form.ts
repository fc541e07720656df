import type { SettingsPatch } from '@/admin/shared/settings-calls';
import type { StoredSettings } from '@/admin/shared/settings-record';
import { SETTING_KEYS, SETTINGS } from '@/admin/shared/settings-table';

import { settingState, type Edits } from './setting-rows';

/** The form as the edits leave it over the stored document: its rows, and what a save would send. */
export function settingsForm(stored: StoredSettings, edits: Edits) {
  const states = SETTING_KEYS.map((key) => ({ key, ...settingState(key, stored, edits) }));
  const rows = states.flatMap(({ key, rows }) =>
    rows.map((row) => ({ ...row, section: SETTINGS[key].section })),
  );
  return {
    rows,
    patch: states.reduce<SettingsPatch>((all, { patch }) => ({ ...all, ...patch }), {}),
    dirty: rows.some((row) => row.inPatch),
    invalid: rows.some((row) => row.kind === 'number' && row.error !== undefined),
  };
}

/** The edits that a save would send, or that have to be corrected first. */
export function changingEdits(stored: StoredSettings, edits: Edits): Edits {
  const changing = settingsForm(stored, edits).rows.filter(
    (row) => row.inPatch || (row.kind === 'number' && row.error !== undefined),
  );
  return Object.fromEntries(
    changing.flatMap(({ path }) => {
      const edit = edits[path];
      return edit === undefined ? [] : [[path, edit]];
    }),
  );
}

/** What to save over `stored`: only what has been changed in the settings that were shown. */
export const patchOver = (stored: StoredSettings, shown: StoredSettings, edits: Edits) =>
  settingsForm(stored, changingEdits(shown, edits)).patch;
