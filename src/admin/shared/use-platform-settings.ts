import { useLiveDoc } from '@/core/backend/live';
import { fetchRecord } from '@/core/backend/read-once';

import { NO_SETTINGS, settingsRecord } from './settings-record';

/** The stored settings, live. Until the read has loaded they look like an empty document. */
export function usePlatformSettings() {
  const { data, ...status } = useLiveDoc(settingsRecord, ['config', 'platform']);
  return { stored: data ?? NO_SETTINGS, ...status };
}

export const fetchSettings = async () =>
  (await fetchRecord(settingsRecord, ['config', 'platform'])) ?? NO_SETTINGS;
