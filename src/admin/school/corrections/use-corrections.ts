import { useState } from 'react';

import { useReasonDialog } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { voidChildHandin } from '@/domain/school/calls';
import { useCollectionSessions, usePupilHandins, useSessionHandins } from '@/domain/school/queries';
import { isVoidReason } from '@/domain/school/void-reason';

import { usePupilPick } from '../use-pupil-pick';

export type Corrections = ReturnType<typeof useCorrections>;

/** The hand-ins of one pupil or one session, and voiding one. Each mode keeps its choice. */
export function useCorrections() {
  const t = useT();
  const [mode, setMode] = useState<'child' | 'session'>('child');
  const pick = usePupilPick();
  const [sessionId, setSessionId] = useState<string | null>(null);
  const { sessions, ...sessionsRead } = useCollectionSessions();

  const byPupil = mode === 'child';
  const ofPupil = usePupilHandins(byPupil ? pick.pupil?.uid : undefined);
  const ofSession = useSessionHandins(byPupil ? null : sessionId);
  const { handins, ...read } = byPupil ? ofPupil : ofSession;

  const voiding = useReasonDialog({
    list: { rows: handins, ...read },
    idOf: ({ handinId }) => handinId,
    offers: ({ status }) => status !== 'voided',
    async act({ handinId }, reason) {
      if (!isVoidReason(reason)) throw new Error('Шалтгаанаа бичнэ үү.');
      await voidChildHandin({ handinId, reason });
    },
    done: t('Хүчингүй боллоо'),
    failed: 'Хүчингүй болгоход алдаа гарлаа.',
  });

  return {
    chooser: { mode, setMode, pick, sessions, sessionsRead, sessionId, setSessionId },
    chosen: Boolean(byPupil ? pick.pupil : sessionId),
    handins,
    read,
    voiding,
  };
}
