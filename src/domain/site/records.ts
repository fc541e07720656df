import * as v from 'valibot';

import { field, record, type RecordOf } from '@/core/backend/fields';

/** `siteEntries/{entryId}`: an item of a list that staff keep for the public pages. */
export const siteEntryRecord = record('entryId', {
  entryId: field.text(),
  order: field.number(),
  title: field.text(),
  subtitle: field.maybeText(),
  extra: field.maybeText(),
  year: field.maybe(v.union([v.string(), v.number()])),
  body: field.maybeText(),
  imageUrl: field.maybeText(),
});
export type SiteEntry = RecordOf<typeof siteEntryRecord>;
