import { useMemo, useState } from 'react';

import { useChildItems, useCollectionSessions } from './queries';
import { buildReport, INITIAL_REPORT_FILTER, placeOptions, type ReportFilter } from './report';

export type ReportControls = ReturnType<typeof useReport>['controls'];

/** The programme's report over every collector's sessions, with its filters. */
export function useReport() {
  const { sessions, ...read } = useCollectionSessions();
  const { items, ...itemsRead } = useChildItems(true);
  // Taken once, so that no session slips out of the period while the report is being read.
  const [openedAt] = useState(Date.now);
  const [filter, setFilter] = useState(INITIAL_REPORT_FILTER);

  const report = useMemo(
    () => buildReport(sessions, filter, openedAt),
    [sessions, filter, openedAt],
  );
  const options = useMemo(
    () => ({
      ...placeOptions(sessions, filter.district),
      items: items.map(({ itemId, name }) => ({ id: itemId, label: name })),
    }),
    [sessions, items, filter.district],
  );
  const change = (patch: Partial<ReportFilter>) => setFilter({ ...filter, ...patch });

  return {
    report,
    controls: { filter, options, change },
    read,
    itemsRead,
    loading: read.loading && sessions.length === 0,
    /** Without sessions to show, the zeros of a failed read would pass for real. */
    failed: read.error !== null && sessions.length === 0,
  };
}
