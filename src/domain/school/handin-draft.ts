import * as v from 'valibot';

import { field } from '@/core/backend/fields';
import { exactNumber } from '@/core/format/decimal';

import type { RecordedLine, recordChildHandin, RequestLine } from './calls';
import { hasFixedPrice } from './items';
import type { ChildItem } from './records';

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

/** A hand-in as it is sent. The server records the first that comes under a reference, and no other. */
export type SentHandin = Parameters<typeof recordChildHandin>[0];

type Handin = Omit<SentHandin, 'clientRef'>;

const paysFor = ({ sessionId, childUid, lines }: Handin) =>
  JSON.stringify([sessionId, childUid, lines]);

/** The reference of an equal hand-in among those without an answer, which may be recorded already. */
export const earlierRef = (typed: Handin, unanswered: Iterable<SentHandin>): string | undefined =>
  [...unanswered].find((sent) => paysFor(sent) === paysFor(typed))?.clientRef;
