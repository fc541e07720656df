import { auth } from '@/core/backend/firebase';

import { UNCONFIRMED } from '../actions/use-outcome';
import { recordWrites } from './record-writes';

const MINUTE = 60_000;

/** The writes to a collection whose reads return only when the test says so. */
function withSilentReads() {
  const reads: ((row: string) => void)[] = [];
  const writes = recordWrites(() => new Promise<string>((resolve) => reads.push(resolve)));

  async function respond() {
    for (const resolve of reads.splice(0)) resolve('row');
    await jest.advanceTimersByTimeAsync(0);
  }
  return { writes, respond };
}

async function outcomeAfter(ms: number, turn: Promise<unknown>) {
  let outcome = 'running';
  turn.then(
    () => (outcome = 'done'),
    (failure: Error) => (outcome = `failed: ${failure.message}`),
  );
  await jest.advanceTimersByTimeAsync(ms);
  return outcome;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a write ends though the read after it is silent, and its row counts as stale until then', async () => {
  const { writes, respond } = withSilentReads();
  const turn = writes.inTurn('a', async () => {});
  expect(await outcomeAfter(0, turn)).toBe('running');
  expect(await outcomeAfter(MINUTE, turn)).toBe('done');
  expect(writes.isStale('a')).toBe(true);
  await respond();
  expect(writes.isStale('a')).toBe(false);
});

test('a change fails if its record cannot be read, and is not sent later', async () => {
  const { writes, respond } = withSilentReads();
  const call = jest.fn();
  expect(await outcomeAfter(MINUTE, writes.change('a', call))).toBe(`failed: ${UNCONFIRMED}`);
  await respond();
  expect(call).not.toHaveBeenCalled();
});

test('a refusal is reported without waiting for a read', async () => {
  const turn = withSilentReads().writes.inTurn('a', () => Promise.reject(new Error('Үгүй.')));
  expect(await outcomeAfter(0, turn)).toBe('failed: Үгүй.');
});

test("a waiting write is not sent in the next account's name", async () => {
  const { writes, respond } = withSilentReads();
  const call = jest.fn();
  await outcomeAfter(0, writes.change('a', call));
  const signedIn = jest.replaceProperty<{ currentUser: object | null }, 'currentUser'>(
    auth,
    'currentUser',
    { uid: 'next' },
  );
  await respond();
  signedIn.restore();
  expect(call).not.toHaveBeenCalled();
});
