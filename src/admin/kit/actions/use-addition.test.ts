import { renderHook } from '@testing-library/react-native';

import { useAddition } from './use-addition';
import { UNCONFIRMED } from './use-outcome';

const LOST = Object.assign(new Error(''), { code: 'functions/internal' });
const REFUSED = Object.assign(new Error('Татгалзав.'), { code: 'functions/failed-precondition' });

/** A list of ids, to which a call adds one that begins with "tin". */
function openList(confirmed: boolean) {
  const onAdded = jest.fn();
  const { result, rerender } = renderHook(
    (read: { rows: string[]; confirmed: boolean }) =>
      useAddition({ list: { ...read, loading: false, error: null, retry() {} }, idOf: (id) => id }),
    { initialProps: { rows: ['tin-old'], confirmed } },
  );
  const matches = (id: string) => id.startsWith('tin');

  return {
    onAdded,
    deliver: (rows: string[], confirmed = true) => rerender({ rows, confirmed }),
    add: (failure?: Error) =>
      result.current({ call: async () => failure && Promise.reject(failure), matches, onAdded }),
  };
}

test('a lost call is not repeated offline, and succeeds once its own row arrives', async () => {
  const list = openList(true);
  await expect(list.add(LOST)).rejects.toBe(LOST);
  list.deliver(['tin-old', 'glass'], false);
  await expect(list.add(LOST)).rejects.toThrow(UNCONFIRMED);
  expect(list.onAdded).not.toHaveBeenCalled();

  list.deliver(['tin-old', 'glass', 'tin-new']);
  list.deliver(['tin-old', 'tin-new']);
  expect(list.onAdded.mock.calls).toEqual([['tin-new']]);
});

test.each([
  ['was refused', true, REFUSED],
  ['was made before the list was known', false, LOST],
])('no row passes for that of a call that %s', async (_case, confirmed, failure) => {
  const list = openList(confirmed);
  await expect(list.add(failure)).rejects.toBe(failure);
  list.deliver(['tin-old', 'tin-other']);
  expect(list.onAdded).not.toHaveBeenCalled();
});

test("an earlier call's late row does not pass for that of a lost one", async () => {
  const list = openList(true);
  await list.add();
  await expect(list.add(LOST)).rejects.toBe(LOST);
  list.deliver(['tin-old', 'tin-first']);
  expect(list.onAdded).toHaveBeenCalledTimes(1);
});
