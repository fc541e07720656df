import { useMemo } from 'react';

import { useLiveDoc, useLiveQuery } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';
import { useWalletRecord } from '@/domain/wallet/queries';

import {
  childHandinRecord,
  childItemRecord,
  collectionSessionRecord,
  schoolRecord,
} from './records';

const KEEP_ON_ERROR = { keepOnError: true };

/** What pupils may hand in, in the staff's order. Reports need the withdrawn items too. */
export function useChildItems(includeInactive = false, { keepOnError = false } = {}) {
  const { rows, ...status } = useLiveQuery(
    childItemRecord,
    { from: ['childItems'], orderBy: ['order', 'asc'] },
    { keepOnError },
  );
  const items = useMemo(
    () => (includeInactive ? rows : rows.filter(({ active }) => active)),
    [rows, includeInactive],
  );
  return { items, ...status };
}

function useHandins(key: 'childUid' | 'sessionId', id: string | null | undefined, limit: number) {
  const { rows, ...status } = useLiveQuery(
    childHandinRecord,
    id
      ? { from: ['childHandins'], where: [[key, '==', id]], orderBy: ['createdAt', 'desc'], limit }
      : null,
    KEEP_ON_ERROR,
  );
  return { handins: rows, ...status };
}

/** The signed-in pupil's hand-ins, newest first. */
export function useMyHandins(limit = 50) {
  return useHandins('childUid', useUid(), limit);
}

/** The latest hand-ins of any pupil, for staff. */
export function usePupilHandins(childUid: string | undefined) {
  return useHandins('childUid', childUid, 50);
}

/** The hand-ins of one session, newest first. */
export function useSessionHandins(sessionId: string | null | undefined) {
  return useHandins('sessionId', sessionId, 200);
}

/** The session in which the signed-in collector is working, if any. */
export function useOpenSession() {
  const { rows, ...status } = useLiveQuery(
    collectionSessionRecord,
    {
      from: ['collectionSessions'],
      where: [
        ['collectorUid', '==', useUid()],
        ['status', '==', 'open'],
      ],
      limit: 1,
    },
    KEEP_ON_ERROR,
  );
  return { session: rows[0] ?? null, ...status };
}

/** Sessions, newest first: everyone's, or with `mine` the signed-in collector's. */
export function useCollectionSessions({ mine = false, cap = 300 } = {}) {
  const uid = useUid();
  const { rows, loading, ...status } = useLiveQuery(
    collectionSessionRecord,
    {
      from: ['collectionSessions'],
      where: mine ? [['collectorUid', '==', uid]] : [],
      orderBy: ['startedAt', 'desc'],
      limit: cap,
    },
    KEEP_ON_ERROR,
  );
  return { sessions: rows, loading: loading || (mine && !uid), ...status };
}

export function useCollectionSession(sessionId: string | null | undefined) {
  const { data, ...status } = useLiveDoc(
    collectionSessionRecord,
    ['collectionSessions', sessionId],
    KEEP_ON_ERROR,
  );
  return { session: data, ...status };
}

/** The schools visited so far, by name. */
export function useSchools({ keepOnError = false } = {}) {
  const { rows, ...status } = useLiveQuery(
    schoolRecord,
    {
      from: ['schools'],
      orderBy: ['nameLower', 'asc'],
      limit: 500,
    },
    { keepOnError },
  );
  return { schools: rows, ...status };
}

/** The signed-in pupil's wallet, with the hand-ins and the cash of all time; null until known. */
export function useChildTotals() {
  const { wallet, known } = useWalletRecord();
  return known ? wallet : null;
}
