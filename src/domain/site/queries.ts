import { useMemo } from 'react';

import { useLiveQuery } from '@/core/backend/live';
import { compareMn } from '@/core/format/collator';

import { siteEntryRecord, type SiteEntry } from './records';

const inStaffOrder = (a: SiteEntry, b: SiteEntry) =>
  a.order - b.order || compareMn(a.title, b.title);

/** The published entries of a kind, painted from the device until the live list arrives. */
export function useSiteEntries(kind: string) {
  const { rows, loading, error } = useLiveQuery(
    siteEntryRecord,
    {
      from: ['siteEntries'],
      where: [
        ['kind', '==', kind],
        ['published', '==', true],
      ],
    },
    { cache: `siteEntries.${kind}`, keepOnError: true },
  );
  const entries = useMemo(() => [...rows].sort(inStaffOrder), [rows]);
  return { entries, loading, error };
}
