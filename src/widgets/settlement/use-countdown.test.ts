import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './use-countdown';

jest.useFakeTimers();

test('counts whole seconds down, and stops at 0', () => {
  const target = Date.now() + 90_500;
  const { result } = renderHook(() => useCountdown(target));
  expect(result.current).toBe(90);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(89);
  act(() => jest.advanceTimersByTime(120_000));
  expect(result.current).toBe(0);
});
