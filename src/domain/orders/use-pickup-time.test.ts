import { act, renderHook } from '@testing-library/react-native';

import { usePickupTime } from './use-pickup-time';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

beforeEach(() => jest.useFakeTimers());

function openForm(time: string) {
  jest.setSystemTime(new Date(`2025-01-08T${time}+08:00`));
  const { result } = renderHook(() => usePickupTime(3));
  return {
    choose: (date: string) => act(() => result.current.setDate(date)),
    chosen: () => result.current.windows.map(({ timeOfDay }) => timeOfDay),
  };
}

test.each([
  ['07:30', ['morning', 'afternoon']],
  ['12:00', ['afternoon']],
  ['22:14', []],
])('of today, what is over at %s is not ordered', (time, timesOfDay) => {
  const { choose, chosen } = openForm(time);
  choose('2025-01-08');
  expect(chosen()).toEqual(timesOfDay);
  choose('2025-01-09');
  expect(chosen()).toEqual(['morning', 'afternoon']);
});

test('nor is what has passed since the form was opened', () => {
  const { choose, chosen } = openForm('11:59');
  choose('2025-01-08');
  expect(chosen()).toEqual(['morning', 'afternoon']);
  act(() => jest.advanceTimersByTime(60_000));
  expect(chosen()).toEqual(['afternoon']);
});
