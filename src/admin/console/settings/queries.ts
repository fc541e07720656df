import { useLiveQuery } from '@/core/backend/live';

import { versionRecord } from './records';

/** The newest versions of the settings, live. The first is the one in force. */
export function useSettingsVersions() {
  return useLiveQuery(versionRecord, {
    from: ['platformConfigVersions'],
    orderBy: ['createdAt', 'desc'],
    limit: 60,
  });
}
