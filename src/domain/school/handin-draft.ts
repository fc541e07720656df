import * as v from 'valibot';

import { errorCode } from '@/core/backend/error-message';
import { NoAnswer } from '@/core/backend/failure';
import { field } from '@/core/backend/fields';
import { exactNumber } from '@/core/format/decimal';

import type { RecordedLine, RequestLine } from './calls';
import { hasFixedPrice } from './items';
import type { ChildHandin, ChildItem } from './records';

export type DraftItem = Pick<
  ChildItem,
  'itemId' | 'name' | 'unit' | 'priceMinMnt' | 'priceMaxMnt'
> &
  Partial<Pick<ChildItem, 'icon'>>;

/** What is typed for one item. The cash counts only where the price is a range. */
export interface DraftEntry {
  qty: string;
  amount: string;
}

export const EMPTY_ENTRY: DraftEntry = { qty: '', amount: '' };

const requestLinesSchema = field.list(
  v.object({
    itemId: v.string(),
    qty: v.pipe(v.number(), v.finite()),
    name: field.text(),
    unit: field.text('pcs'),
    priceMinMnt: field.maybeNumber(),
    priceMaxMnt: field.maybeNumber(),
  }),
);

/** The sound lines in the JSON text of a link, one for each item. */
export function parseRequestLines(json = ''): RequestLine[] {
  try {
    const lines = v.parse(requestLinesSchema, JSON.parse(json));
    return [...new Map(lines.map((line) => [line.itemId, line])).values()];
  } catch {
    return [];
  }
}

/** The form's items: the request's own priced lines, the items that it names, then the others. */
export function draftItems(
  items: readonly DraftItem[],
  requested: readonly RequestLine[],
): DraftItem[] {
  const isRequested = ({ itemId }: DraftItem) => requested.some((line) => line.itemId === itemId);
  const extras = requested.flatMap(({ itemId, name, unit, priceMinMnt, priceMaxMnt }) =>
    priceMinMnt === undefined ||
    priceMaxMnt === undefined ||
    items.some((item) => item.itemId === itemId)
      ? []
      : { itemId, name, unit, priceMinMnt, priceMaxMnt },
  );
  return [...extras, ...items.filter(isRequested), ...items.filter((item) => !isRequested(item))];
}

/** The line to send for an entry; none without a quantity. */
export function recordedLine(item: DraftItem, entry: DraftEntry): RecordedLine | undefined {
  const line = { itemId: item.itemId, qty: exactNumber(entry.qty) };
  if (line.qty <= 0) return undefined;
  return hasFixedPrice(item) ? line : { ...line, amountMnt: exactNumber(entry.amount) };
}

/** The cash that an entry is expected to pay. The server's figure is the binding one. */
export function entryCash(item: DraftItem, entry: DraftEntry): number {
  const line = recordedLine(item, entry);
  return line ? (line.amountMnt ?? Math.round(item.priceMinMnt * line.qty)) : 0;
}

/** What a form holds of a hand-in. */
export interface Draft {
  /** The pupil's own list, if it has prepared one. */
  requestId?: string;
  requestLines: readonly RequestLine[];
  entries: ReadonlyMap<string, DraftEntry>;
  note: string;
  /** The reference of the failed try in which this form has sent it. */
  sentAs?: string;
}

/** A draft with the quantities that the pupil has prepared. */
export const draftOf = (requestLines: readonly RequestLine[], requestId?: string): Draft => ({
  requestId,
  requestLines,
  entries: new Map(
    requestLines.map(({ itemId, qty }) => [itemId, { qty: String(qty), amount: '' }]),
  ),
  note: '',
});

export const BLANK_DRAFT = draftOf([]);

/** A hand-in that has been sent and has not been answered as recorded. */
export interface Attempt {
  /** The server records one hand-in under a reference, so that every try needs the first one's. */
  clientRef: string;
  /** What the last try has sent. */
  handin: {
    sessionId: string;
    childUid: string;
    lines: readonly RecordedLine[];
    requestId?: string;
  };
  /** The server's time at the first try. */
  since: number;
  /**
   * What went out without an answer, with the items as they were offered. It may be recorded, and
   * can only be sent again as it was.
   */
  unanswered?: SentDraft;
}

interface SentDraft {
  draft: Draft;
  items: readonly DraftItem[];
}

/** How an attempt stands after one more try, which has failed. */
export function afterFailure(attempt: Attempt, sent: SentDraft, failure: unknown): Attempt {
  if (failure instanceof NoAnswer) return { ...attempt, unanswered: sent };
  // Only an answer has a code. After a refusal or a fault, the reference alone keeps the pupil from
  // being paid twice. What never left the phone has changed nothing.
  return errorCode(failure) ? { ...attempt, unanswered: undefined } : attempt;
}

const quantities = (lines: readonly { qty: number }[]) => lines.map(({ qty }) => qty).join();

/** The record that an attempt has become, which ends it. The reference need not be stored in it. */
export const recordOf = ({ handin, since }: Attempt, handins: readonly ChildHandin[]) =>
  handins.find(
    ({ createdAt, childUid, lines }) =>
      Number(createdAt) >= since &&
      childUid === handin.childUid &&
      quantities(lines) === quantities(handin.lines),
  );
