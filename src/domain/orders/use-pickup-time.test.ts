import { act, renderHook } from '@testing-library/react-native';

import { usePickupTime } from './use-pickup-time';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['07:30', ['morning', 'afternoon']],
  ['12:00', ['afternoon']],
  ['22:14', []],
])('of today, what is over at %s is not ordered', (time, timesOfDay) => {
  jest.setSystemTime(new Date(`2025-01-08T${time}+08:00`));
  const { result } = renderHook(() => usePickupTime(3));
  const chosen = () => result.current.windows.map(({ timeOfDay }) => timeOfDay);

  act(() => result.current.setDate('2025-01-08'));
  expect(chosen()).toEqual(timesOfDay);
  act(() => result.current.setDate('2025-01-09'));
  expect(chosen()).toEqual(['morning', 'afternoon']);
});
