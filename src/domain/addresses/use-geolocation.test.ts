import { act, renderHook } from '@testing-library/react-native';

import { useGeolocation } from './use-geolocation';

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: () =>
    new Promise((resolve) => setTimeout(resolve, 20_000, { granted: true })),
  getCurrentPositionAsync: () =>
    new Promise((resolve) => setTimeout(resolve, 40_000, { coords: { latitude: 47.7 } })),
}));

test('an allowed device is given up after 15 seconds, but its position is taken when it comes', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useGeolocation);
  await act(() => jest.advanceTimersByTimeAsync(34_000));
  expect(result.current.source).toBe('pending');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.source).toBe('default');
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  expect(result.current).toMatchObject({ source: 'gps', location: { lat: 47.7 } });
});
