import { useLiveQuery } from '@/core/backend/live';
import { byOrderThenTitle } from '@/core/format/collator';
import { useSorted } from '@/core/use-sorted';

import { siteEntryRecord } from './records';

/** The published entries of a kind, painted from the device until the live list arrives. */
export function useSiteEntries(kind: string) {
  const { rows, ...status } = useLiveQuery(
    siteEntryRecord,
    {
      from: ['siteEntries'],
      where: [
        ['kind', '==', kind],
        ['published', '==', true],
      ],
    },
    { publicCache: `siteEntries.${kind}`, keepOnError: true },
  );
  const entries = useSorted(rows, byOrderThenTitle);
  return { entries, ...status };
}
