import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { auth } from '@/core/backend/firebase';
import { storage } from '@/core/device/storage';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/format/calendar';
import { fakeAppState } from '@/testing/app-state';

import { abandonSignIn, admit, logOut, sessionStore, signIn } from './session';
import { consumeSessionExpired, markSessionExpired, sessionRemainingMs } from './session-clock';
import { useSessionExpiry } from './use-session-expiry';

/** The identity service, as far as the SDK shows it. */
const mockIdentity = { report: (_: object | null) => {} };
const mockUser = (uid: string) => ({ uid, getIdTokenResult: async () => ({ claims: {} }) });

jest.mock('firebase/auth', () => {
  const become = (auth: object, user: object | null) => {
    Object.assign(auth, { currentUser: user });
    mockIdentity.report(user);
  };
  return {
    ...jest.requireActual('firebase/auth'),
    onIdTokenChanged: (_: object, listener: () => void) => (mockIdentity.report = listener),
    signOut: async (auth: object) => become(auth, null),
    async signInWithEmailAndPassword(auth: object, uid: string) {
      const user = mockUser(uid);
      become(auth, user);
      return { user };
    },
  };
});

const NOW = Date.UTC(2025, 0, 20);
const WEEK_MS = 7 * DAY_MS;
const START_KEY = 'velm:session:a:startedAt';
const UNFINISHED_KEY = 'velm:session:unfinished';
const VISITOR = { user: null, claims: { admin: false }, loading: false, revoked: false };

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const shownUid = () => sessionStore.getState().user?.uid;

/** A token event: at the start, at a sign-in or sign-out, and at every refresh. */
function report(uid: string | null) {
  mockIdentity.report(uid === null ? null : mockUser(uid));
  return pass(0);
}

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  sessionStore.subscribe(() => {});
  await report('someone');
  await AsyncStorage.clear();
  await report(null);
});

test.each<[string, Record<string, string>, string | null, object]>([
  ['an account that an earlier version let in', {}, 'a', { user: { uid: 'a' } }],
  ['an account whose code has not passed', { [UNFINISHED_KEY]: '1' }, 'a', { user: null }],
  ['nobody', {}, null, { user: null, revoked: false }],
  ['nobody, without a log-out', { [START_KEY]: '1' }, null, { user: null, revoked: true }],
])('the identity service has signed in %s', async (_, stored, uid, expected) => {
  for (const [key, value] of Object.entries(stored)) await storage.set(key, value);
  await report(uid);
  expect(sessionStore.getState()).toMatchObject(expected);
});

test('an account is shown to the app from its admission to its log-out', async () => {
  const first = await signIn('a', 'secret');
  await report('a');
  expect(shownUid()).toBeUndefined();
  await abandonSignIn();
  const second = await signIn('b', 'secret');
  await expect(admit(first, '/user')).rejects.toThrow();
  expect(shownUid()).toBeUndefined();

  await admit(second, '/welcome');
  await abandonSignIn();
  await report('b');
  expect(sessionStore.getState()).toMatchObject({ user: { uid: 'b' }, landing: '/welcome' });

  await sessionRemainingMs('b');
  await logOut();
  await pass(0);
  expect(sessionStore.getState()).toEqual(VISITOR);
});

test('a failing storage neither completes a sign-in nor ends one', async () => {
  const fault = new Error('disk');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(fault);
  await expect(signIn('a', 'secret')).rejects.toBe(fault);
  expect(auth.currentUser).toBeNull();

  const user = await signIn('a', 'secret');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(fault);
  await report('a');
  expect(shownUid()).toBeUndefined();

  await admit(user, '/user');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(fault);
  await report('a');
  expect(shownUid()).toBe('a');
});

test('a slow look at the claims is dropped once the account has signed out', async () => {
  let answer = (_: object) => {};
  const claims = new Promise<object>((resolve) => (answer = resolve));
  mockIdentity.report({ uid: 'a', getIdTokenResult: () => claims });
  await pass(0);

  await logOut();
  answer({ claims: {} });
  await pass(0);
  expect(shownUid()).toBeUndefined();
});

test.each([
  ['none', undefined, WEEK_MS, NOW],
  ['unreadable', 'soon', WEEK_MS, NOW],
  ['yesterday', NOW - DAY_MS, 6 * DAY_MS, NOW - DAY_MS],
  ['in the future', NOW + DAY_MS, WEEK_MS, NOW + DAY_MS],
])('stored start: %s', async (_, stored, remaining, kept) => {
  if (stored) await storage.set(START_KEY, String(stored));
  expect(await sessionRemainingMs('a')).toBe(remaining);
  expect(await storage.get(START_KEY)).toBe(String(kept));
});

test('a failing storage never ends a sign-in', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('disk'));
  expect(await sessionRemainingMs('a')).toBe(WEEK_MS);
});

test('word of an expiry is given once, and only for half an hour', async () => {
  await markSessionExpired();
  jest.setSystemTime(NOW + 30 * MINUTE_MS - 1);
  expect([await consumeSessionExpired(), await consumeSessionExpired()]).toEqual([true, false]);

  await markSessionExpired();
  jest.setSystemTime(Date.now() + 30 * MINUTE_MS);
  expect(await consumeSessionExpired()).toBe(false);
});

test('signing out with nobody signed in forgets every start and nothing else', async () => {
  await Promise.all([sessionRemainingMs('a'), sessionRemainingMs('b'), markSessionExpired()]);
  await logOut();
  expect(await AsyncStorage.getAllKeys()).toEqual(['velm:session:expired']);
});

test.each(['hourly', 'on return'])('a week-old sign-in is ended %s', async (occasion) => {
  const moveApp = fakeAppState();
  const inform = jest.fn();
  await storage.set(START_KEY, String(NOW - WEEK_MS + MINUTE_MS));
  renderHook(() => useSessionExpiry('a', inform));
  await pass(2 * MINUTE_MS);
  expect(inform).not.toHaveBeenCalled();

  if (occasion === 'on return') moveApp('active');
  await pass(occasion === 'hourly' ? HOUR_MS : 1000);
  expect(inform).toHaveBeenCalledTimes(1);
  expect(await storage.get(START_KEY)).toBeNull();
  expect(await consumeSessionExpired()).toBe(true);
});
