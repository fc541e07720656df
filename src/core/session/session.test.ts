import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { storage } from '@/core/device/storage';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/format/calendar';
import { fakeAppState } from '@/testing/app-state';

import { abandonSignIn, admit, afterReport, logOut, sessionStore, signIn } from './session';
import type { Session } from './session';
import { consumeSessionExpired, markSessionExpired, sessionRemainingMs } from './session-clock';
import { useSessionExpiry } from './use-session-expiry';

/** The identity service, as far as the SDK shows it. */
const mockIdentity = { report: (_: object | null) => {} };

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
      const user = { uid, getIdTokenResult: async () => ({ claims: {} }) };
      become(auth, user);
      return { user };
    },
  };
});

const NOW = Date.UTC(2025, 0, 20);
const WEEK_MS = 7 * DAY_MS;
const START_KEY = 'velm:session:a:startedAt';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  await AsyncStorage.clear();
});

const STARTING: Session = { stage: 'starting' };
const VISITOR: Session = { stage: 'visitor', revoked: false };
const REVOKED: Session = { stage: 'visitor', revoked: true };
const AWAITING: Session = { stage: 'awaiting-code' };
const ADMITTED: Session = { stage: 'admitted', uid: 'a', landing: '/welcome' };

test.each<[string, Session, string | undefined, boolean, Session]>([
  ['a start with nobody signed in', STARTING, undefined, false, VISITOR],
  ['a start after the session was revoked', STARTING, undefined, true, REVOKED],
  ['a start of an admitted account', STARTING, 'a', true, { stage: 'admitted', uid: 'a' }],
  ['a start of one that closed the app before its code', STARTING, 'a', false, AWAITING],
  ['a right password', VISITOR, 'a', false, AWAITING],
  ['a right password after a revocation', REVOKED, 'a', false, AWAITING],
  ['a refreshed token before the code', AWAITING, 'a', false, AWAITING],
  ['a refreshed token after it', ADMITTED, 'a', false, ADMITTED],
  ['a sign-in of another account in another tab', ADMITTED, 'b', false, AWAITING],
  ['a sign-out before the code', AWAITING, undefined, false, VISITOR],
  ['a sign-out by the identity service', ADMITTED, undefined, true, REVOKED],
  ['a sign-out by the user', VISITOR, undefined, true, VISITOR],
  ['the same news again', REVOKED, undefined, false, REVOKED],
])('%s', (_, now, uid, remembered, next) => {
  expect(afterReport(now, uid, remembered)).toEqual(next);
});

test('an account is shown to the app from its admission to its log-out', async () => {
  sessionStore.subscribe(() => {});
  const shown = async () => {
    await pass(0);
    return sessionStore.getState().user?.uid;
  };

  const first = await signIn('a', 'secret');
  expect(await shown()).toBeUndefined();
  await abandonSignIn();
  const second = await signIn('b', 'secret');
  admit(first, '/user');
  expect(await shown()).toBeUndefined();

  admit(second, '/user');
  await abandonSignIn();
  expect(await shown()).toBe('b');

  await logOut();
  expect(await shown()).toBeUndefined();
  expect(sessionStore.getState().session).toEqual(VISITOR);
});

test('a slow look at the claims is dropped once the account has signed out', async () => {
  sessionStore.subscribe(() => {});
  let answer = (_: object) => {};
  const claims = new Promise<object>((resolve) => (answer = resolve));
  await storage.set(START_KEY, String(NOW));
  mockIdentity.report({ uid: 'a', getIdTokenResult: () => claims });
  await pass(0);

  await logOut();
  answer({ claims: {} });
  await pass(0);
  expect(sessionStore.getState().user).toBeNull();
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
