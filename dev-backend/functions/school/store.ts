import type { RequestLine } from '@/domain/school/calls';
import type {
  ChildHandin,
  ChildItem,
  CollectionSession,
  HandinLine,
  School,
} from '@/domain/school/records';

import { collection, type Stored } from '../../engine/collection';

/** The server keeps each line's item, so that a void knows which totals to lower. */
export type StoredLine = HandinLine & { itemId: string };

export type StoredHandin = Stored<ChildHandin, 'handinId' | 'lines'> & {
  lines: StoredLine[];
  clientRef: string;
};

export const childItems = collection<Stored<ChildItem, 'itemId'>>('childItems');
export const childHandins = collection<StoredHandin>('childHandins');
export const sessions = collection<Stored<CollectionSession, 'sessionId'>>('collectionSessions');
export const schools = collection<Stored<School, 'schoolId'>>('schools');

/** By pupil, since each has one at most. */
export const handinRequests = collection<{
  requestId: string;
  token: string;
  expiresAt: number;
  lines: RequestLine[];
}>('_handinRequests');

/** Those who may record. */
export const STAFF = ['collector', 'admin'] as const;
