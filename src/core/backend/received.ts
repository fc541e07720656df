// What the server last confirmed to each account, by query or by document path. The SDK's own
// memory will not do: it mixes in whatever other reads, or other accounts, happened to bring in.
import type { DocumentSnapshot } from 'firebase/firestore';

import { auth } from './firebase';

const received = new Map<string, DocumentSnapshot[]>();
const ofAccount = (key: string) => `${auth.currentUser?.uid} ${key}`;

export const recall = (key: string) => received.get(ofAccount(key)) ?? [];

/** Each document is also kept under its own path, for the page that its row opens. */
export function remember(key: string, documents: DocumentSnapshot[]) {
  for (const { ref } of recall(key)) received.delete(ofAccount(ref.path));
  for (const document of documents) received.set(ofAccount(document.ref.path), [document]);
  received.set(ofAccount(key), documents);
}
