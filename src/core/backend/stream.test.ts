import { act, renderHook } from '@testing-library/react-native';

import { readPhase } from './live';
import type { Sink } from './run-source';
import { StreamPool, useStream } from './stream';

function setUp() {
  const pool = new StreamPool<string>();
  const open: { key: string; sink: Sink<string> }[] = [];
  const follow = (first: string | null) =>
    renderHook(
      (key: string | null) =>
        useStream(
          pool,
          key === null
            ? null
            : {
                key,
                open(sink) {
                  const entry = { key, sink };
                  open.push(entry);
                  return () => open.splice(open.indexOf(entry), 1);
                },
              },
        ),
      { initialProps: first },
    );
  return { open, follow };
}

test('readers of one key share a subscription, which ends with the last of them', () => {
  const { open, follow } = setUp();
  const first = follow('a');
  act(() => open[0]?.sink.answer('one', true));

  const second = follow('a');
  expect(second.result.current).toMatchObject({ value: 'one', loading: false });
  first.unmount();
  expect(open).toHaveLength(1);
  second.unmount();
  expect(open).toHaveLength(0);
});

test('a new key never shows the data of the old one', () => {
  const { open, follow } = setUp();
  const { result, rerender } = follow('a');
  act(() => open[0]?.sink.answer('of a', true));

  rerender('b');
  expect(result.current).toMatchObject({ value: undefined, loading: true });
  expect(open.map(({ key }) => key)).toEqual(['b']);

  rerender(null);
  expect(result.current).toMatchObject({ value: undefined, loading: false });
  expect(open).toHaveLength(0);
});

test('a failed read stays failed until it is retried', () => {
  const { open, follow } = setUp();
  const { result } = follow('a');
  act(() => open[0]?.sink.fail(new Error('refused')));
  act(() => open[0]?.sink.answer('from the cache', false));
  expect(result.current).toMatchObject({ loading: false, error: new Error('refused') });

  act(() => result.current.retry());
  expect(result.current).toMatchObject({ loading: true, error: null });
  act(() => open[0]?.sink.answer('back', true));
  expect(result.current).toMatchObject({ value: 'back', loading: false });
});

test('a retry goes on with the download of the read that it replaces', () => {
  const steps: string[] = [];
  const source = {
    key: 'a',
    open() {
      steps.push('open');
      return () => steps.push('close');
    },
  };
  const { result } = renderHook(() => useStream(new StreamPool<string>(), source));
  steps.length = 0;
  act(() => result.current.retry());
  expect(steps).toEqual(['open', 'close']);
});

test('the late word of a read that was retried is not heard', () => {
  const { open, follow } = setUp();
  const { result } = follow('a');
  const superseded = open[0]?.sink;
  act(() => result.current.retry());
  act(() => open[0]?.sink.answer('fresh', true));

  act(() => superseded?.answer('stale', true));
  act(() => superseded?.fail(new Error('refused')));
  expect(result.current).toMatchObject({ value: 'fresh', error: null });
  expect(open).toHaveLength(1);
});

test('silence is unreachable until an answer comes, and a remembered answer outlasts it', () => {
  jest.useFakeTimers();
  const { open, follow } = setUp();
  const { result } = follow('a');
  expect(readPhase(result.current)).toBe('waiting');
  act(() => jest.advanceTimersByTime(15_000));
  expect(readPhase(result.current)).toBe('unreachable');

  act(() => open[0]?.sink.answer('remembered', false));
  act(() => open[0]?.sink.stall());
  expect(result.current).toMatchObject({ value: 'remembered', error: null, confirmed: false });

  act(() => open[0]?.sink.answer('fresh', true));
  expect(result.current.confirmed).toBe(true);
  act(() => open[0]?.sink.fail(new Error('refused')));
  expect([readPhase(result.current), result.current.confirmed]).toEqual(['refused', false]);
  jest.useRealTimers();
});
