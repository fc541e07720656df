import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

const scheduleSchema = v.object({
  hour: v.pipe(v.number(), v.finite()),
  minute: field.maybeNumber(),
  /** "once", "daily" or "weekly"; any other never fires. */
  repeat: field.text(),
  /** Sunday is 0. */
  weekdays: field.maybeList(v.number()),
  /** The day of a one-off send, or the first day of a repeating one. */
  startDate: field.maybeText(),
  endDate: field.maybeText(),
});
/** When a campaign fires, on the wall clock of Ulaanbaatar. */
export type CampaignSchedule = v.InferOutput<typeof scheduleSchema>;

/** `pushCampaigns/{campaignId}`: a promotional message that goes out on its own schedule. */
export const campaignRecord = record('campaignId', {
  campaignId: field.text(),
  title: field.text(),
  body: field.text(),
  /** "all", "regular", "org" or "center"; any other is shown as it is. */
  audience: field.text(),
  active: field.flag(true),
  /** Without one the campaign never sends. */
  schedule: field.maybe(scheduleSchema),
  order: field.maybeNumber(),
  /** This and the next two are written by the sender. */
  completedAt: field.maybeDate(),
  lastSentAtMs: field.maybeNumber(),
  sentCount: field.number(),
});
export type Campaign = RecordOf<typeof campaignRecord>;
