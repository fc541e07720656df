import { act } from '@testing-library/react-native';

/*
 * Stands in for the SDK's live side in a unit test: who is signed in, and what the database
 * answers. Import it before the code under test.
 */

interface Read {
  /** A document's path; for a query, the path of its collection. */
  path: string;
  answer: (snapshot: object) => void;
  fail: (error: Error) => void;
}

const mockReads = new Set<Read>();
const mockTokenListeners = new Set<(user: object | null) => void>();

jest.mock('firebase/firestore', () => ({
  ...jest.requireActual('firebase/firestore'),
  query: (collection: object) => collection,
  // One-off reads of a document stay unanswered, and those of a query find nothing.
  getDoc: () => new Promise(() => {}),
  getDocsFromServer: async () => ({ docs: [] }),
  onSnapshot({ path }: Read, _: object, answer: Read['answer'], fail: Read['fail']) {
    const read = { path, answer, fail };
    mockReads.add(read);
    return () => mockReads.delete(read);
  },
}));

jest.mock('firebase/auth', () => ({
  ...jest.requireActual('firebase/auth'),
  onIdTokenChanged: (_: object, listener: () => void) => mockTokenListeners.add(listener),
}));

function eachRead(path: string, tell: (read: Read) => void) {
  const reads = [...mockReads].filter((read) => read.path === path);
  if (reads.length === 0) throw new Error(`Nothing is reading ${path}`);
  act(() => reads.forEach(tell));
}

/** Call it once something that follows identity is mounted. */
export async function signIn(uid: string, claims: object = {}) {
  const user = {
    uid,
    providerData: [],
    getIdToken: async () => 'token',
    getIdTokenResult: async () => ({ claims }),
  };
  await act(async () => mockTokenListeners.forEach((listener) => listener(user)));
}

export async function signOut() {
  await act(async () => mockTokenListeners.forEach((listener) => listener(null)));
}

/** Resolves the open queries on a collection with these documents, by id. */
export function answerQuery(path: string, documents: Record<string, object>) {
  const docs = Object.entries(documents).map(([id, fields]) => ({
    id,
    ref: { path: `${path}/${id}` },
    data: () => fields,
  }));
  const docChanges = () => docs.map((doc) => ({ doc }));
  eachRead(path, ({ answer }) => answer({ docs, docChanges, metadata: { fromCache: false } }));
}

/** Resolves the open reads of a document with these fields. */
export function answerDocument(path: string, fields: object) {
  const snapshot = {
    id: path.split('/').pop(),
    ref: { path },
    exists: () => true,
    data: () => fields,
  };
  eachRead(path, ({ answer }) => answer({ ...snapshot, metadata: { fromCache: false } }));
}

export function failRead(path: string) {
  eachRead(path, ({ fail }) => fail(new Error('permission-denied')));
}
