import { useSyncExternalStore } from 'react';

import { recordWrites, UNCONFIRMED } from '@/admin/kit';
import {
  adminRestoreSettingsVersion,
  adminUpdateSettings,
  type SettingsPatch,
} from '@/admin/shared/settings-calls';

import { fetchNewestVersion } from './queries';

const SETTINGS_ID = 'platform';

// A read of the settings themselves would return the live copy, however far that lags. The response
// to a new query brings every live read up to date.
const writes = recordWrites(fetchNewestVersion);

/** Contact and social are sent whole, so a patch made from lagging settings would undo a change. */
export async function saveSettings(patch: SettingsPatch) {
  if (writes.isStale(SETTINGS_ID)) throw new Error(UNCONFIRMED);
  await writes.inTurn(SETTINGS_ID, () => adminUpdateSettings(patch));
}

export const restoreSettings = (versionId: string) =>
  writes.save(versionId, () =>
    writes.inTurn(SETTINGS_ID, () => adminRestoreSettingsVersion({ versionId })),
  );

/** Whether a restore is running, also from a page since closed. */
export const useIsRestoring = () => useSyncExternalStore(writes.subscribe, writes.saves).size > 0;
