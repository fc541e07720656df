import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { EN } from '@/dictionary';

import { NoAnswer } from './backend/failure';
import { LanguageContext } from './language/use-t';
import { whenReleased } from './screen-hold';
import { useAction, type ActionOptions } from './use-action';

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
  ['a call without an answer', new NoAnswer(), EN[new NoAnswer().message], 0],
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

/** An action whose work ends when the test says so. */
function open(options: ActionOptions<void>) {
  const end = { succeed: () => {}, fail: (_failure: Error) => {} };
  const work = jest.fn(
    () =>
      new Promise<void>((resolve, reject) =>
        Object.assign(end, { succeed: resolve, fail: reject }),
      ),
  );
  const hook = renderHook(() => useAction(work, FALLBACK, options));
  return { ...hook, work, end, press: () => act(async () => void hook.result.current.run()) };
}

test('a success reaches the form only while that is still there', async () => {
  const onDone = jest.fn();
  const form = open({ onDone });
  await form.press();
  form.unmount();
  await act(async () => form.end.succeed());
  expect(onDone).not.toHaveBeenCalled();
});

test('what can succeed only once may be tried again after a failure alone', async () => {
  const claim = open({ once: true });
  await claim.press();
  await act(async () => claim.end.fail(new Error('Болохгүй.')));
  expect(claim.result.current).toMatchObject({ busy: false, error: 'Болохгүй.' });

  await claim.press();
  await act(async () => claim.end.succeed());
  await claim.press();
  expect(claim.result.current).toMatchObject({ busy: true, error: null });
  expect(claim.work).toHaveBeenCalledTimes(2);
});

test('a screen opened during a run of its subject joins it', async () => {
  const first = open({ subject: 'cart' });
  await first.press();
  first.unmount();

  const second = open({ subject: 'cart' });
  expect(second.result.current.busy).toBe(true);
  await second.press();
  await act(async () => first.end.fail(new Error('Болохгүй.')));
  expect(second.result.current).toMatchObject({ busy: false, error: 'Болохгүй.' });
  expect(second.work).not.toHaveBeenCalled();
});

test('while a call holds the screen no other starts, and whoever would leave waits', async () => {
  const payment = open({ hold: true });
  const other = open({ hold: true });
  const leave = jest.fn();
  await payment.press();
  await other.press();
  whenReleased(leave);
  expect(other.work).not.toHaveBeenCalled();
  expect(leave).not.toHaveBeenCalled();

  await act(async () => payment.end.succeed());
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  await other.press();
  expect(other.work).toHaveBeenCalledTimes(1);
  await act(async () => other.end.succeed());
});
