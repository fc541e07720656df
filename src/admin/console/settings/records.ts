import * as v from 'valibot';

import { field, record, type RecordOf, type RecordReader } from '@/core/backend/fields';

const changeSchema = v.object({
  /** A setting's key, or for a member of a map "contact.phone". */
  path: field.text(),
  from: field.maybeText(),
  to: field.maybeText(),
});
export type ConfigChange = v.InferOutput<typeof changeSchema>;

const versionFields = record('id', {
  id: field.text(),
  versionId: field.maybeText(),
  createdAt: field.maybeDate(),
  label: field.maybeText(),
  byName: field.maybeText(),
  /** Absent from versions of the older form, which tell only their `fieldCount`. */
  changes: field.maybeList(changeSchema),
  /** Exceeds the length of `changes` when the server has cut that list. */
  changeCount: field.maybeNumber(),
  fieldCount: field.maybeNumber(),
});
export type SettingsVersion = Omit<RecordOf<typeof versionFields>, 'id'> & { versionId: string };

/** `platformConfigVersions/{id}`: the settings after one save or restore. A stored `versionId` wins. */
export const versionRecord: RecordReader<SettingsVersion> = {
  idField: 'versionId',
  read(documentId, data) {
    const { id, versionId = id, ...version } = versionFields.read(documentId, data);
    return { ...version, versionId };
  },
};
