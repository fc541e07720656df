import { act, renderHook } from '@testing-library/react-native';
import { requestForegroundPermissionsAsync } from 'expo-location';

import { useGeolocation } from './use-geolocation';

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: jest.fn(
    () => new Promise((resolve) => setTimeout(resolve, 20_000, { granted: true })),
  ),
  getCurrentPositionAsync: () =>
    new Promise((resolve) => setTimeout(resolve, 40_000, { coords: { latitude: 47.7 } })),
}));

test('an allowed device is given up after 15 seconds, but its position is taken when it comes', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useGeolocation());
  await act(() => jest.advanceTimersByTimeAsync(34_000));
  expect(result.current.source).toBe('pending');
  await act(() => jest.advanceTimersByTimeAsync(1001));
  expect(result.current.source).toBe('default');
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  expect(result.current).toMatchObject({ source: 'gps', location: { lat: 47.7 } });
});

test('a form that needs the position twice asks for permission once', async () => {
  jest.useFakeTimers();
  const ask = jest.mocked(requestForegroundPermissionsAsync).mockClear();
  const { result } = renderHook(() => [useGeolocation(), useGeolocation()]);
  await act(() => jest.advanceTimersByTimeAsync(60_001));
  expect(result.current).toMatchObject([{ source: 'gps' }, { source: 'gps' }]);
  expect(ask).toHaveBeenCalledTimes(1);
});
