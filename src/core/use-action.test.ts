import { act, renderHook } from '@testing-library/react-native';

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

test("a failure shows the server's words, else the fallback, until the next run", async () => {
  const work = jest
    .fn()
    .mockRejectedValueOnce(new Error('Үлдэгдэл хүрэхгүй.'))
    .mockRejectedValueOnce(new Error(''))
    .mockResolvedValue(undefined);
  const { result } = renderHook(() => useAction(work, 'Татаж чадсангүй.'));

  for (const expected of ['Үлдэгдэл хүрэхгүй.', 'Татаж чадсангүй.', null]) {
    await act(() => result.current.run());
    expect(result.current.error).toBe(expected);
  }
});
