// What the server last confirmed during this sign-in, by query or by document path. The SDK's own
// memory will not do: it mixes in whatever other reads, or other accounts, happened to bring in.
import type { DocumentSnapshot } from 'firebase/firestore';

import { auth } from './firebase';

// Each sign-in has its own user object, so an account that returns starts without its old profile.
const bySignIn = new WeakMap<object, Map<string, DocumentSnapshot[]>>();
const VISITOR = {};

function received() {
  const reader = auth.currentUser ?? VISITOR;
  const documents = bySignIn.get(reader) ?? new Map<string, DocumentSnapshot[]>();
  bySignIn.set(reader, documents);
  return documents;
}

export const recall = (key: string) => received().get(key) ?? [];

/** Each document is also kept under its own path, for the page that its row opens. */
export function remember(key: string, documents: DocumentSnapshot[]) {
  const kept = received();
  for (const { ref } of recall(key)) kept.delete(ref.path);
  for (const document of documents) kept.set(document.ref.path, [document]);
  kept.set(key, documents);
}
