import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useToast } from '@/design-system';
import type { ChildMatch } from '@/domain/school/calls';
import { usePupilSearch } from '@/domain/school/use-pupil-search';

export type PupilPick = ReturnType<typeof usePupilPick>;

/** A search whose first match becomes the picked pupil. */
export function usePupilPick() {
  const t = useT();
  const toast = useToast();
  const [pupil, setPupil] = useState<ChildMatch>();

  const finder = usePupilSearch({
    onDone([first]) {
      if (first) setPupil(first);
      else toast.error(t('Ийм сурагч олдсонгүй.'));
    },
    onError: toast.error,
  });

  return { pupil, finder, clear: () => setPupil(undefined) };
}
