import { act, renderHook } from '@testing-library/react-native';

import { watchServerClock } from './backend/server-clock';
import { useCountdown } from './use-countdown';

jest.useFakeTimers({ now: 1_800_000_000_000 });

test.each([
  ['right', 0],
  ['an hour ahead', 3_600_000],
  ['an hour behind', -3_600_000],
])('counts a code down by the server’s clock where the phone’s is %s', async (_, aheadMs) => {
  const serverTime = Date.now() - aheadMs;
  const date = new Date(serverTime).toUTCString();
  globalThis.fetch = async () => new Response(null, { headers: { date } });
  watchServerClock();
  await fetch('https://server', { method: 'POST' });

  const { result } = renderHook(() => useCountdown(serverTime + 90_500));
  expect(result.current).toBe(90);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(89);
  act(() => jest.advanceTimersByTime(120_000));
  expect(result.current).toBe(0);
});
