import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';

import { videoRecord } from './records';

/** The published videos in the staff's order. The database would leave out those that have none. */
export function usePublishedVideos() {
  const { rows, loading, error } = useLiveQuery(videoRecord, {
    from: ['videos'],
    where: [['published', '==', true]],
  });
  const videos = useMemo(() => [...rows].sort((a, b) => a.order - b.order), [rows]);
  return { videos, loading, error };
}
