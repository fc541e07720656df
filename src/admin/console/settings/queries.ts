import { useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';

import { versionRecord } from './records';

const NEWEST_VERSIONS: QuerySpec = {
  from: ['platformConfigVersions'],
  orderBy: ['createdAt', 'desc'],
  limit: 60,
};

/** The newest versions of the settings, live. The first is the one in force. */
export const useSettingsVersions = () => useLiveQuery(versionRecord, NEWEST_VERSIONS);
