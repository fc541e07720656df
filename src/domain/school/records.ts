import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `childItems/{itemId}`: something that pupils may hand in. */
export const childItemRecord = record('itemId', {
  itemId: field.text(),
  name: field.text(),
  /** Only "kg" means weight; anything else counts pieces. */
  unit: field.text('pcs'),
  priceMinMnt: field.number(),
  priceMaxMnt: field.number(),
  order: field.number(),
  note: field.maybeText(),
  icon: field.maybeText(),
  /** The rate-card material that the item follows. */
  materialId: field.maybeText(),
  active: field.flag(true),
  /** False when staff took a material out of the pupils' list. */
  included: field.flag(true),
});
export type ChildItem = RecordOf<typeof childItemRecord>;

const handinLineSchema = v.object({
  name: field.text(),
  unit: field.text('pcs'),
  qty: field.number(),
  amountMnt: field.number(),
});
/** A quantity of one item and the cash paid for it, in a hand-in or summed over a session. */
export type HandinLine = v.InferOutput<typeof handinLineSchema>;

const place = {
  aimagName: field.text(),
  districtName: field.text(),
  khoroo: field.maybeText(),
};

/** `childHandins/{handinId}`: what one pupil handed in at one time. */
export const childHandinRecord = record('handinId', {
  handinId: field.text(),
  childUid: field.text(),
  childName: field.text(),
  childCode: field.text(),
  sessionId: field.text(),
  schoolName: field.text(),
  ...place,
  lines: field.list(handinLineSchema),
  totalAmountMnt: field.number(),
  points: field.number(),
  status: field.oneOf(['recorded', 'voided'], 'recorded'),
  voidReason: field.maybeText(),
  note: field.maybeText(),
  recordedByName: field.text(),
  createdAt: field.maybeDate(),
});
export type ChildHandin = RecordOf<typeof childHandinRecord>;

/**
 * `collectionSessions/{sessionId}`: one collector's work at one school. The server keeps its counts
 * and sums, with voided hand-ins already taken out.
 */
export const collectionSessionRecord = record('sessionId', {
  sessionId: field.text(),
  collectorUid: field.text(),
  collectorName: field.text(),
  status: field.oneOf(['open', 'closed'], 'closed'),
  schoolId: field.text(),
  schoolName: field.text(),
  ...place,
  districtKey: field.maybeText(),
  startedAt: field.maybeDate(),
  endedAt: field.maybeDate(),
  childCount: field.number(),
  handinCount: field.number(),
  totalAmountMnt: field.number(),
  totalPoints: field.number(),
  /** By item id. */
  itemTotals: field.table(handinLineSchema),
});
export type CollectionSession = RecordOf<typeof collectionSessionRecord>;

/** `schools/{schoolId}`: a school that the programme has visited. */
export const schoolRecord = record('schoolId', {
  schoolId: field.text(),
  name: field.text(),
  nameLower: field.text(),
  ...place,
  aimagKey: field.text(),
  districtKey: field.text(),
  sessionCount: field.number(),
  handinCount: field.number(),
  totalAmountMnt: field.number(),
});
export type School = RecordOf<typeof schoolRecord>;
