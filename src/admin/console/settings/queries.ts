import { useLiveQuery } from '@/core/backend/live';
import type { QuerySpec } from '@/core/backend/query-spec';
import { fetchRows } from '@/core/backend/read-once';

import { versionRecord } from './records';

const newestVersions = (limit: number): QuerySpec => ({
  from: ['platformConfigVersions'],
  orderBy: ['createdAt', 'desc'],
  limit,
});

/** The newest versions of the settings, live. The first is the one in force. */
export const useSettingsVersions = () => useLiveQuery(versionRecord, newestVersions(60));

export const fetchNewestVersion = () => fetchRows(versionRecord, newestVersions(1));
