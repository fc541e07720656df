import * as v from 'valibot';

import { field, record, withStoredId, type RecordOf } from '@/core/backend/fields';

const changeSchema = v.object({
  /** A setting's key, or for a member of a map "contact.phone". */
  path: field.text(),
  from: field.maybeText(),
  to: field.maybeText(),
});
export type ConfigChange = v.InferOutput<typeof changeSchema>;

/** `platformConfigVersions/{versionId}`: the settings after one save or restore. */
export const versionRecord = withStoredId(
  record('versionId', {
    versionId: field.text(),
    createdAt: field.maybeDate(),
    label: field.maybeText(),
    byName: field.maybeText(),
    /** Absent from versions of the older form, which tell only their `fieldCount`. */
    changes: field.maybeList(changeSchema),
    /** Exceeds the length of `changes` when the server has cut that list. */
    changeCount: field.maybeNumber(),
    fieldCount: field.maybeNumber(),
  }),
);
export type SettingsVersion = RecordOf<typeof versionRecord>;
