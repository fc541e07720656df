import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { EN } from '@/dictionary';

import { LanguageContext } from './language/use-t';
import { useAction } from './use-action';

test('two presses within one frame run the work once', async () => {
  let finish = () => {};
  const work = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const { result } = renderHook(() => useAction(work));

  act(() => {
    void result.current.run();
    void result.current.run();
  });
  expect(result.current.busy).toBe(true);
  await act(async () => finish());

  expect(work).toHaveBeenCalledTimes(1);
  expect(result.current.busy).toBe(false);
});

const FALLBACK = 'Хадгалахад алдаа гарлаа.';
const coded = (code: string, message: string) => Object.assign(new Error(message), { code });

const inEnglish = ({ children }: { children: ReactNode }) =>
  createElement(LanguageContext, { value: { lang: 'en', setLang() {} } }, children);

test.each([
  ['our own objection', new Error('Нууц үг буруу байна.'), EN['Нууц үг буруу байна.'], 0],
  ["the server's refusal", coded('functions/not-found', 'No such order.'), 'No such order.', 0],
  ['a call without an answer', coded('functions/internal', ''), EN[FALLBACK], 0],
  ["an SDK's English", coded('auth/network-request-failed', 'Firebase: Error'), EN[FALLBACK], 0],
  ['a fault of the program', new TypeError('x is not a function'), EN[FALLBACK], 1],
])('the message for %s', async (_, failure, message, timesLogged) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const onError = jest.fn();
  const work = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue(undefined);
  const { result } = renderHook(() => useAction(work, FALLBACK, { onError }), {
    wrapper: inEnglish,
  });

  await act(() => result.current.run());
  expect(result.current.error).toBe(message);
  expect(onError).toHaveBeenCalledWith(message, failure);
  expect(log).toHaveBeenCalledTimes(timesLogged);

  await act(() => result.current.run());
  expect(result.current.error).toBeNull();
  log.mockRestore();
});

describe('a late answer', () => {
  function startSaving() {
    const call = { succeed: () => {}, fail: () => {} };
    const work = () =>
      new Promise<void>((resolve, reject) =>
        Object.assign(call, { succeed: resolve, fail: reject }),
      );
    const options = { onDone: jest.fn(), onError: jest.fn() };
    const hook = renderHook(
      (form: string | null) => useAction(work, FALLBACK, { ...options, form }),
      {
        initialProps: 'first',
      },
    );
    act(() => void hook.result.current.run());
    return { ...hook, ...call, ...options };
  }
  type Saving = ReturnType<typeof startSaving>;
  const reopen = ({ rerender }: Saving) => [null, 'first'].forEach((form) => rerender(form));

  test.each([
    ['closes the form that is still open', ({ rerender }: Saving) => rerender('first'), 1],
    ['leaves a form opened since', ({ rerender }: Saving) => rerender('second'), 0],
    ['leaves the same form opened again', reopen, 0],
    ['does nothing once the form is unmounted', ({ unmount }: Saving) => unmount(), 0],
  ])('%s', async (_, meanwhile, timesClosed) => {
    const saving = startSaving();
    meanwhile(saving);
    await act(async () => saving.succeed());
    expect(saving.onDone).toHaveBeenCalledTimes(timesClosed);
  });

  test('reports its failure, but not inside a form opened since', async () => {
    const saving = startSaving();
    reopen(saving);
    await act(async () => saving.fail());
    expect(saving.onError).toHaveBeenCalledWith(FALLBACK, undefined);
    expect(saving.result.current.error).toBeNull();
  });
});
