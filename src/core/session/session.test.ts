import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { storage } from '@/core/device/storage';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/format/calendar';
import { fakeAppState } from '@/testing/app-state';

import { logOut } from './log-out';
import { consumeSessionExpired, markSessionExpired, sessionRemainingMs } from './session-clock';
import { useSessionExpiry } from './use-session-expiry';

const NOW = Date.UTC(2025, 0, 20);
const WEEK_MS = 7 * DAY_MS;
const START_KEY = 'velm:session:a:startedAt';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  await AsyncStorage.clear();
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
