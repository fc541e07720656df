import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { ChildMatch, recordChildHandin } from '@/domain/school/calls';
import type { Draft } from '@/domain/school/handin-draft';
import type { ChildItem } from '@/domain/school/records';
import { useHandinDraft } from '@/domain/school/use-handin-draft';

export type Pupil = Pick<ChildMatch, 'uid' | 'displayName' | 'childCode'> &
  Partial<Pick<ChildMatch, 'className'>>;

/** What the scanner has already found out. */
export interface Scanned {
  pupil?: Pupil;
  draft?: Draft;
}

export type Recording = ReturnType<typeof useRecording>;
export type Recorded = Awaited<ReturnType<typeof recordChildHandin>>;

/** The recording of one pupil's hand-in. What was typed is kept after a failure. */
export function useRecording(items: readonly ChildItem[], scanned: Scanned) {
  const t = useT();
  const toast = useToast();
  const [pupil, setPupil] = useState(scanned.pupil);
  const [result, setResult] = useState<Recorded>();
  const draft = useHandinDraft(items, pupil?.uid, scanned.draft);

  const record = useAction(
    async (sessionId: string) => {
      setResult(await draft.record(sessionId));
      toast.success(t('Бүртгэгдлээ'));
    },
    'Бүртгэхэд алдаа гарлаа.',
    { hold: true },
  );

  return { pupil, setPupil, draft, record, result: result ?? draft.outcome };
}
