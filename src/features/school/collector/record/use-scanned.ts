import { useParam } from '@/core/navigation/use-param';
import { draftOf, parseRequestLines } from '@/domain/school/handin-draft';

import type { Scanned } from './use-recording';

/** What the scanner passed in the route's parameters. */
export function useScanned(): Scanned {
  const uid = useParam('childUid');
  const displayName = useParam('name') ?? '';
  const childCode = useParam('code') ?? '';

  return {
    pupil: uid ? { uid, displayName, childCode } : undefined,
    draft: draftOf(parseRequestLines(useParam('lines')), useParam('requestId')),
  };
}
