import { act, renderHook } from '@testing-library/react-native';

import { useGeolocation } from './use-geolocation';

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: () => new Promise(() => {}),
}));

test('a device that finds no position is given up after 15 seconds', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useGeolocation);
  await act(() => jest.advanceTimersByTimeAsync(14_000));
  expect(result.current.source).toBe('pending');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.source).toBe('default');
});
