import type { Fields } from './values';

/** A document as the store holds it. Its fields are replaced on a write, never changed in place. */
export type StoredDocument = { path: string; fields: Fields; version: number };

type CommitListener = (changedPaths: string[]) => void;

const documents = new Map<string, StoredDocument>();
const listeners = new Set<CommitListener>();

/** What the running transaction found under each path before it first wrote there. */
let undoLog: Map<string, StoredDocument | undefined> | undefined;

let lastVersion = 0;

/** Microseconds of real time, never the same twice: the SDK ignores anything older than it has. */
export function nextVersion(): number {
  lastVersion = Math.max(lastVersion + 1, Date.now() * 1000);
  return lastVersion;
}

export const idOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
export const parentOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));

export function readDocument(path: string): StoredDocument | undefined {
  return documents.get(path);
}

/** The documents of every collection whose path passes the test, in order of creation. */
export function listDocuments(inCollection: (path: string) => boolean): StoredDocument[] {
  return [...documents.values()].filter(({ path }) => inCollection(parentOf(path)));
}

/** Replaces a document, or deletes it when given no fields. */
export function writeDocument(path: string, fields: Fields | undefined): void {
  transact(() => {
    if (!undoLog?.has(path)) undoLog?.set(path, documents.get(path));
    place(path, fields && { path, fields, version: nextVersion() });
  });
}

/** Runs `work` as one change: listeners hear of it once, and a throw undoes all of it. */
export function transact<T>(work: () => T): T {
  if (undoLog) return work();

  const before = new Map<string, StoredDocument | undefined>();
  undoLog = before;
  let result: T;
  try {
    result = work();
  } catch (error) {
    before.forEach((document, path) => place(path, document));
    throw error;
  } finally {
    undoLog = undefined;
  }
  if (before.size > 0) listeners.forEach((listener) => listener([...before.keys()]));
  return result;
}

export function onCommit(listener: CommitListener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function clearStore(): void {
  transact(() => [...documents.keys()].forEach((path) => writeDocument(path, undefined)));
}

function place(path: string, document: StoredDocument | undefined) {
  if (document) documents.set(path, document);
  else documents.delete(path);
}
