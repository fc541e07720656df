import { serverFunction } from '@/core/backend/server-function';

type Nothing = Record<string, never>;

/** A quantity of an item, or of a device (`DEVICE_LINE_PREFIX`). */
export interface ItemQuantity {
  itemId: string;
  qty: number;
}

export interface RequestLine extends ItemQuantity {
  name: string;
  unit: string;
  /** Both are told to the collector where the item is not among the active ones. */
  priceMinMnt?: number;
  priceMaxMnt?: number;
}

export interface RecordedLine extends ItemQuantity {
  /** The cash typed for an item with a price range. The server works out a fixed price itself. */
  amountMnt?: number;
}

/** A pupil's prepared hand-in, shown as a QR code. Only calls reach it; a pupil has one at most. */
export interface HandinRequest {
  requestId: string;
  qrValue: string;
  /** Epoch milliseconds. */
  expiresAt: number;
  lines: RequestLine[];
}

/** A request as the collector who scanned it sees it. */
interface ScannedHandinRequest extends Pick<HandinRequest, 'requestId' | 'lines'> {
  childUid: string;
  childName: string;
  childCode: string;
}

export interface ChildMatch {
  uid: string;
  displayName: string;
  childCode: string;
  username: string | null;
  school: string | null;
  className: string | null;
  age: number | null;
}

/** Made by the server and shown once. Never store them. */
export interface ChildCredentials {
  uid: string;
  childCode: string;
  username: string;
  password: string;
}

/** `query` is matched against personal code, login name, e-mail address and name. */
export type PupilQuery = { query: string } | { code: string };

export interface NewSchool {
  name: string;
  aimagKey: string;
  /** A district's key in the capital, elsewhere the typed name of the soum. */
  district: string;
  khoroo?: string;
}

export const createChildHandinRequest = serverFunction<
  { lines: ItemQuantity[]; replacesRequestId?: string },
  Omit<HandinRequest, 'lines'>
>('createChildHandinRequest');

export const getMyActiveHandinRequest = serverFunction<Nothing, HandinRequest | null>(
  'getMyActiveHandinRequest',
  'ask',
);

export const cancelMyHandinRequest = serverFunction<Nothing>('cancelMyHandinRequest');

/** Refuses a token that has expired or names no request. */
export const readChildHandinRequest = serverFunction<{ token: string }, ScannedHandinRequest>(
  'readChildHandinRequest',
  'ask',
);

/** Screens search through `findChildren`. */
export const findChildForHandin = serverFunction<PupilQuery, { children?: ChildMatch[] }>(
  'findChildForHandin',
  'ask',
);

/** The new session arrives through `useOpenSession`. */
export const startCollectionSession = serverFunction<{ schoolId: string } | { school: NewSchool }>(
  'startCollectionSession',
);

export const closeCollectionSession = serverFunction<{ sessionId: string }>(
  'closeCollectionSession',
);

/** Records at most one hand-in for each `clientRef`, and refuses that of a voided one. */
export const recordChildHandin = serverFunction<
  {
    sessionId: string;
    childUid: string;
    lines: RecordedLine[];
    note?: string;
    requestId?: string;
    clientRef: string;
  },
  { totalAmountMnt: number; points: number }
>('recordChildHandin', 'save');

export const voidChildHandin = serverFunction<{ handinId: string; reason: string }>(
  'voidChildHandin',
);

/** Registers a pupil on the spot, at the school of the session when one is named. */
export const staffCreateChild = serverFunction<
  { displayName: string; age: number; className?: string; sessionId?: string },
  ChildCredentials
>('staffCreateChild');
