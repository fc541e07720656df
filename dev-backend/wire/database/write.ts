/*
 * Answers the write stream: a batch is parsed, applied in one transaction and answered with a
 * result per write and a commit time. An update first works out the whole resulting document,
 * since the access rules are given the state after the write, and only then stores it. Refusals
 * thrown on the way become an error message on the same stream.
 */
import * as v from 'valibot';

import { allows, type Viewer } from '../../engine/access';
import { now } from '../../engine/clock';
import { Refusal, refuse } from '../../engine/refusal';
import { nextVersion, readDocument, transact, writeDocument } from '../../engine/store';
import { copyFields, type Fields } from '../../engine/values';
import { covering, faults } from '../faults';
import { errorBody } from '../http';
import { encodeValue, encodeVersion, fieldsSchema, OPAQUE_TOKEN, pathSchema } from './codec';
import { compareValues } from './ordering';
import { NO_ACCESS } from './query';
import { WebChannel } from './web-channel';

/** The app writes only top-level fields. */
const fieldName = v.pipe(v.string(), v.regex(/^\w+$/));

const updateSchema = v.object({
  update: v.object({ name: pathSchema, fields: fieldsSchema }),
  updateMask: v.optional(v.object({ fieldPaths: v.optional(v.array(fieldName), []) })),
  updateTransforms: v.optional(
    v.array(v.object({ fieldPath: fieldName, setToServerValue: v.literal('REQUEST_TIME') })),
    [],
  ),
  currentDocument: v.optional(v.object({ exists: v.boolean() })),
});

const writeSchema = v.union([updateSchema, v.object({ delete: pathSchema })]);
const requestSchema = v.object({ writes: v.optional(v.array(writeSchema)) });

/**
 * Must run before the document is written, because it reads the stored fields as the former state.
 * An injected fault goes ahead of the rules. No `after` means a delete, and no `before` a create.
 */
function requireAccess(viewer: Viewer | undefined, path: string, after: Fields | undefined) {
  const fault = faults.write.find(covering(path));
  if (fault) refuse(fault.code, fault.message);

  const before = readDocument(path)?.fields;
  const operation = after ? (before ? 'update' : 'create') : 'delete';
  const changed = Object.keys({ ...before, ...after }).filter(
    (key) => compareValues(before?.[key], after?.[key]) !== 0,
  );
  if (!allows(operation, { viewer, path: path.split('/'), fields: after ?? before, changed })) {
    refuse(NO_ACCESS.code, NO_ACCESS.message);
  }
}

function applyUpdate(viewer: Viewer | undefined, write: v.InferOutput<typeof updateSchema>) {
  const { name: path, fields } = write.update;
  const before = readDocument(path)?.fields;
  if (write.currentDocument?.exists && !before) refuse('not-found', 'No document to update.');

  // With a mask, the stored fields are the base and only the named ones are replaced; without one,
  // the new fields replace the whole document. A named field that `fields` lacks is set to
  // undefined instead of keeping its old value.
  const after: Fields = write.updateMask ? { ...before } : fields;
  write.updateMask?.fieldPaths.forEach((key) => (after[key] = fields[key]));
  // One reading of the clock serves every transform, so the stored times and the results sent back
  // agree.
  const time = now();
  write.updateTransforms.forEach(({ fieldPath }) => (after[fieldPath] = time));

  requireAccess(viewer, path, after);
  writeDocument(path, copyFields(after));
  return {
    updateTime: encodeVersion(readDocument(path)?.version ?? 0),
    transformResults: write.updateTransforms.map(() => encodeValue(time)),
  };
}

function apply(viewer: Viewer | undefined, write: v.InferOutput<typeof writeSchema>) {
  if ('update' in write) return applyUpdate(viewer, write);
  requireAccess(viewer, write.delete, undefined);
  writeDocument(write.delete, undefined);
  return {};
}

export const writeChannel = new WebChannel('Write', (viewer, send) => ({
  receive(message) {
    // Absent `writes` and an empty list differ: the first is answered with a stream id and token,
    // the second with nothing.
    const { writes } = v.parse(requestSchema, message);
    if (!writes) return send({ streamId: '0', streamToken: OPAQUE_TOKEN });
    // The client sends an empty batch when it closes the stream.
    if (writes.length === 0) return;

    try {
      // The commit time must not be later than the snapshot that shows the commit.
      const committed = transact(() => ({
        writeResults: writes.map((write) => apply(viewer, write)),
        commitTime: encodeVersion(nextVersion()),
      }));
      send({ streamToken: OPAQUE_TOKEN, ...committed });
    } catch (error) {
      // Only a `Refusal` is an answer for the client; other errors are passed on.
      if (!(error instanceof Refusal)) throw error;
      send(errorBody(error));
    }
  },
}));
