import { act, renderHook } from '@testing-library/react-native';

import { useFinalAction } from './use-final-action';

test('it may be tried again after a failure, but stays busy after a success', async () => {
  const work = jest.fn().mockRejectedValueOnce(new Error('Болохгүй.')).mockResolvedValue(undefined);
  const { result } = renderHook(() => useFinalAction(work));

  await act(() => result.current.run());
  expect(result.current).toMatchObject({ busy: false, error: 'Болохгүй.' });

  await act(async () => {
    await result.current.run();
    await result.current.run();
  });
  expect(result.current).toMatchObject({ busy: true, error: null });
  expect(work).toHaveBeenCalledTimes(2);
});
