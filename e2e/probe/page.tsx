// A page for the tests alone: the app's backend layer with the least possible screen on top.
import { signInWithEmailAndPassword } from 'firebase/auth';
import {
  collection,
  doc,
  getCountFromServer,
  serverTimestamp,
  writeBatch,
} from 'firebase/firestore';
import { useState } from 'react';
import { AppRegistry } from 'react-native';

import { errorCode, errorMessage } from '@/core/backend/error-message';
import { field, record } from '@/core/backend/fields';
import { auth, db } from '@/core/backend/firebase';
import { useLiveQuery } from '@/core/backend/live';
import { serverFunction } from '@/core/backend/server-function';
import { useUid } from '@/core/identity/use-auth';

const rowRecord = record('id', {
  id: field.text(),
  name: field.text(),
  createdAt: field.maybeDate(),
});

function Rows({ path }: { path: string }) {
  const from = path.split('/');
  const { rows, loading, error } = useLiveQuery(rowRecord, { from, orderBy: ['createdAt', 'asc'] });
  if (error) return <p role="alert">{errorCode(error)}</p>;
  if (!loading && rows.length === 0) return <p>no rows</p>;
  return rows.map(({ id, name }) => <li key={id}>{name}</li>);
}

function Probe() {
  const path = new URLSearchParams(window.location.search).get('rows') ?? '';
  const uid = useUid();
  const [input, setInput] = useState('');
  const [outcome, setOutcome] = useState('');
  const [reading, setReading] = useState(true);
  const words = input.split(' ');

  const actions: Record<string, () => Promise<unknown>> = {
    'sign in': () => signInWithEmailAndPassword(auth, words[0] ?? '', words[1] ?? ''),
    call: () => serverFunction<unknown>(words[0] ?? '')(JSON.parse(words[1] ?? '{}')),
    count: async () => (await getCountFromServer(collection(db, path))).data().count,
    toggle: async () => setReading(!reading),
    add() {
      const batch = writeBatch(db);
      for (const name of words) {
        batch.set(doc(collection(db, path)), { name, createdAt: serverTimestamp() });
      }
      return batch.commit();
    },
  };

  const run = (action: () => Promise<unknown>) =>
    action().then(
      (result) => setOutcome(typeof result === 'number' ? String(result) : 'done'),
      (error: unknown) => setOutcome(`${errorCode(error)}: ${errorMessage(error)}`),
    );

  return (
    <>
      <h1>{uid ?? 'signed out'}</h1>
      <input aria-label="input" value={input} onChange={(event) => setInput(event.target.value)} />
      {Object.entries(actions).map(([name, action]) => (
        <button key={name} onClick={() => run(action)}>
          {name}
        </button>
      ))}
      <output>{outcome}</output>
      <ul>{uid && path && reading ? <Rows path={path} /> : null}</ul>
    </>
  );
}

AppRegistry.registerComponent('probe', () => Probe);
AppRegistry.runApplication('probe', { rootTag: document.getElementById('root') });
