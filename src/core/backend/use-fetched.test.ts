import { act, renderHook } from '@testing-library/react-native';

import { useFetched } from './use-fetched';

function mount() {
  const loads: { resolve: (value: string) => void; reject: (error: Error) => void }[] = [];
  const load = () => new Promise<string>((resolve, reject) => loads.push({ resolve, reject }));
  const hook = renderHook((key: string) => useFetched(key, load), { initialProps: 'a' });
  return {
    ...hook,
    refresh: () => act(() => hook.result.current.refresh()),
    answer: (index: number, value: string) => act(async () => loads[index]?.resolve(value)),
    refuse: (index: number) => act(async () => loads[index]?.reject(new Error('Refused'))),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a refresh keeps the last answer until the latest load replaces it', async () => {
  const { result, refresh, answer } = mount();
  await answer(0, 'first');
  refresh();
  refresh();
  expect(result.current).toMatchObject({ data: 'first', loading: true });

  await answer(2, 'latest');
  await answer(1, 'overtaken');
  expect(result.current).toMatchObject({ data: 'latest', loading: false });
});

test('a failure drops the answer for good, and so does another key', async () => {
  const { result, refresh, answer, refuse, rerender } = mount();
  await answer(0, 'first');
  refresh();
  await refuse(1);
  expect(result.current).toMatchObject({ data: undefined, error: { message: 'Refused' } });
  refresh();
  expect(result.current).toMatchObject({ data: undefined, loading: true });

  await answer(2, 'first');
  expect(result.current.data).toBe('first');
  rerender('b');
  expect(result.current).toMatchObject({ data: undefined, loading: true });
});

test('a silent server ends the wait, and its late answer still counts', async () => {
  const { result, answer } = mount();
  act(() => jest.advanceTimersByTime(15_000));
  expect(result.current.error).not.toBeNull();

  await answer(0, 'late');
  expect(result.current).toMatchObject({ data: 'late', error: null });
});
