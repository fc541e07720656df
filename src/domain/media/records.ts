import { field, record, type RecordOf } from '@/core/backend/fields';

/** `videos/{videoId}`: an instructional video. */
export const videoRecord = record('videoId', {
  videoId: field.text(),
  title: field.text(),
  description: field.maybeText(),
  url: field.text(),
  /** "cloudinary" for a file in the media service. */
  source: field.maybeText(),
  publicId: field.maybeText(),
  order: field.maybeNumber(),
  published: field.flag(),
});
export type VideoEntry = RecordOf<typeof videoRecord>;
