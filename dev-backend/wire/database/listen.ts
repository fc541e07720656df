import * as v from 'valibot';

import type { Viewer } from '../../engine/access';
import { REFUSAL_CODES, type RefusalCode } from '../../engine/refusal';
import { nextVersion, onCommit, readDocument, type StoredDocument } from '../../engine/store';
import { covering, faults, onFaultsChange } from '../faults';
import { encodeDocument, encodeVersion, OPAQUE_TOKEN, pathSchema, resourceName } from './codec';
import { documentRead, queryRead, refusalOf, structuredQuerySchema, type Read } from './query';
import { WebChannel } from './web-channel';

const readSchema = v.union([
  v.pipe(
    v.object({ documents: v.object({ documents: v.tuple([pathSchema]) }) }),
    v.transform(({ documents }) => documentRead(documents.documents[0])),
  ),
  v.pipe(
    v.object({ query: v.object({ parent: pathSchema, structuredQuery: structuredQuerySchema }) }),
    v.transform(({ query }) => queryRead(query.parent, query.structuredQuery)),
  ),
]);

const requestSchema = v.union([
  v.object({ database: v.string(), addTarget: v.looseObject({ targetId: v.number() }) }),
  v.object({ removeTarget: v.number() }),
]);

interface Target {
  read: Read;
  database: string;
  /** The client holds rows from an earlier stream, which it must be told to forget. */
  resumed: boolean;
  /** What the client has been sent, by path; absent until the first result. */
  sent?: Map<string, StoredDocument>;
}

class ListenStream {
  readonly targets = new Map<number, Target>();

  constructor(
    private readonly viewer: Viewer | undefined,
    private readonly send: (message: object) => void,
  ) {}

  receive(message: unknown) {
    const request = v.parse(requestSchema, message);
    if ('removeTarget' in request) return this.remove(request.removeTarget);

    const { database, addTarget } = request;
    this.announce('ADD', addTarget.targetId);
    const read = v.safeParse(readSchema, addTarget);
    if (!read.success) {
      const message = 'The dev backend does not know this kind of query.';
      return this.remove(addTarget.targetId, { code: 'invalid-argument', message });
    }
    const resumed = 'resumeToken' in addTarget || 'readTime' in addTarget;
    const target = { read: read.output, database, resumed };
    this.targets.set(addTarget.targetId, target);
    if (this.update(addTarget.targetId, target)) this.raiseSnapshot();
  }

  /** Brings every target up to date, as one consistent snapshot. */
  refresh() {
    const updated = [...this.targets].filter(([id, target]) => this.update(id, target));
    if (updated.length > 0) this.raiseSnapshot();
  }

  /** Sends what the client lacks of one target, and returns whether there was anything. */
  private update(id: number, target: Target): boolean {
    const { read, database, sent } = target;
    const fault = faults.read.find(covering(read.path));
    if (fault?.effect === 'hang') return false;
    const refusal = fault ?? refusalOf(read, this.viewer);
    if (refusal) {
      this.remove(id, refusal);
      return false;
    }

    const current = new Map(read.run().map((document) => [document.path, document]));
    const changed = [...current.values()].filter((now) => sent?.get(now.path) !== now);
    const gone = [...(sent?.keys() ?? [])].filter((path) => !current.has(path));
    target.sent = current;

    if (!sent && target.resumed) this.announce('RESET', id);
    for (const document of changed) {
      this.send({
        documentChange: { document: encodeDocument(database, document), targetIds: [id] },
      });
    }
    for (const path of gone) this.send(this.departure(id, database, path));
    if (!sent) this.announce('CURRENT', id, { resumeToken: OPAQUE_TOKEN });
    return !sent || changed.length + gone.length > 0;
  }

  /** A document that has left a query goes out in its new state, if the viewer may see that. */
  private departure(id: number, database: string, path: string) {
    const document = readDocument(path);
    const removedTargetIds = [id];
    if (document && documentRead(path).isOpenTo(this.viewer)) {
      return { documentChange: { document: encodeDocument(database, document), removedTargetIds } };
    }
    const readTime = encodeVersion(nextVersion());
    const change = { document: resourceName(database, path), removedTargetIds, readTime };
    return document ? { documentRemove: change } : { documentDelete: change };
  }

  private remove(id: number, failure?: { code: RefusalCode; message: string }) {
    // A target that has failed is gone already, but the client may not have heard yet.
    if (!this.targets.delete(id) && !failure) return;
    const cause = failure && { code: REFUSAL_CODES[failure.code].rpc, message: failure.message };
    this.announce('REMOVE', id, { cause });
  }

  private announce(targetChangeType: string, id: number, more?: object) {
    this.send({ targetChange: { targetChangeType, targetIds: [id], ...more } });
  }

  /** The SDK emits the changes sent so far only on a target change that names no target. */
  private raiseSnapshot() {
    const readTime = encodeVersion(nextVersion());
    this.send({ targetChange: { resumeToken: OPAQUE_TOKEN, readTime } });
  }
}

export const listenChannel = new WebChannel(
  'Listen',
  (viewer, send) => new ListenStream(viewer, send),
);

/** The path of every read that a connected client is following. */
export function openListens(): string[] {
  return listenChannel
    .streams()
    .filter(({ abandoned }) => !abandoned)
    .flatMap(({ stream }) => [...stream.targets.values()].map(({ read }) => read.path));
}

const refreshAll = () => listenChannel.streams().forEach(({ stream }) => stream.refresh());
onCommit(refreshAll);
onFaultsChange(refreshAll);
