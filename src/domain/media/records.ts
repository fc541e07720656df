import { field, record, type RecordOf } from '@/core/backend/fields';

/** `videos/{videoId}`: an instructional video. */
export const videoRecord = record('videoId', {
  videoId: field.text(),
  title: field.text(),
  description: field.maybeText(),
  url: field.text(),
  order: field.number(),
  published: field.flag(),
});
export type VideoEntry = RecordOf<typeof videoRecord>;
