import { act, renderHook, waitFor } from '@testing-library/react-native';

import { recordWrites } from './record-writes';
import { useRemoval, useRowSwitch } from './row-actions';
import { useEditor } from './use-editor';

interface Article {
  id: string;
  title: string;
  published: boolean;
}

const FIRST = { id: 'first', title: 'First', published: true };
const SECOND = { id: 'second', title: 'Second', published: true };

/** An editor of two articles, whose calls end only when the test says so. */
function openEditor() {
  const calls: { resolve: () => void; reject: (error: Error) => void }[] = [];
  const call = jest.fn(
    () => new Promise<void>((resolve, reject) => calls.push({ resolve, reject })),
  );

  let stored = [FIRST, SECOND];
  const writes = recordWrites(async (id) => stored.find((row) => row.id === id) ?? null);

  const { result, rerender } = renderHook(
    ({ rows, confirmed }: { rows: Article[]; confirmed: boolean }) => {
      const editor = useEditor({
        list: { rows, confirmed, loading: false, error: null, retry() {} },
        idOf: ({ id }) => id,
        writes,
        blank: { title: '', published: true },
        valuesOf: ({ title, published }) => ({ title, published }),
        flag: 'published',
        check: () => null,
        save: call,
        saved: 'Saved',
      });
      const switching = useRowSwitch(editor, { act: call });
      return { editor, switching, removal: useRemoval(editor, { act: call }) };
    },
    { initialProps: { rows: [FIRST, SECOND], confirmed: true } },
  );

  const started = () => waitFor(() => expect(calls).not.toEqual([]));

  return {
    call,
    now: () => result.current,
    form: () => result.current.editor.form,
    deliver(rows: Article[], confirmed = true) {
      stored = rows;
      rerender({ rows, confirmed });
    },
    succeed: () => started().then(() => act(async () => calls.shift()?.resolve())),
    fail: () =>
      started().then(() => act(async () => calls.shift()?.reject(new Error('Татгалзав.')))),
  };
}

test.each(['succeed', 'fail'] as const)(
  'a save that is left behind to %s does not touch the next form',
  async (end) => {
    const page = openEditor();
    act(() => page.now().editor.edit(FIRST));
    const first = page.now().editor;
    act(() => [first.submit, first.submit].forEach((press) => press()));
    expect(page.call).toHaveBeenCalledTimes(1);

    act(() => page.now().editor.edit(SECOND));
    act(() => first.set({ title: 'A late upload' }));
    await page[end]();
    expect(page.form()).toMatchObject({ values: { title: 'Second' }, error: null, running: null });
  },
);

test('an open form follows its own row being switched, here or elsewhere', async () => {
  const page = openEditor();
  act(() => page.now().editor.edit(FIRST));
  act(() => page.now().editor.set({ title: 'Typed' }));

  act(() => page.now().switching.run(SECOND));
  await page.succeed();
  expect(page.form()?.values.published).toBe(true);

  act(() => page.now().switching.run(FIRST));
  await page.succeed();
  expect(page.form()?.values.published).toBe(false);

  page.deliver([{ ...FIRST, published: false }]);
  page.deliver([FIRST]);
  expect(page.form()?.values).toEqual({ title: 'Typed', published: true });
});

test('a form follows a switch from its press, and goes back if the switch fails', async () => {
  const page = openEditor();
  act(() => page.now().editor.edit(FIRST));
  act(() => page.now().switching.run(FIRST));
  expect(page.form()?.values.published).toBe(false);
  await page.fail();
  expect(page.form()?.values.published).toBe(true);

  // Only the answer is lost: the list shows the switch as made.
  await act(async () => page.now().switching.run(FIRST));
  page.deliver([{ ...FIRST, published: false }]);
  await page.fail();
  expect(page.form()?.values.published).toBe(false);
});

test('a form closes when its record is deleted, here or elsewhere', async () => {
  const page = openEditor();
  act(() => page.now().editor.edit(FIRST));
  act(() => page.now().removal.open(FIRST));
  act(() => page.now().removal.modal.onConfirm());
  await page.succeed();
  expect(page.form()).toBeNull();

  act(() => page.now().editor.edit(SECOND));
  page.deliver([], false);
  expect(page.form()).not.toBeNull();
  page.deliver([]);
  expect(page.form()).toBeNull();
});

test('nothing is seeded, saved, switched or deleted from unconfirmed rows', async () => {
  const page = openEditor();
  act(() => page.now().editor.edit(FIRST));
  page.deliver([FIRST, SECOND], false);

  act(() => page.now().editor.edit(SECOND));
  act(() => page.now().editor.submit());
  act(() => page.now().switching.run(FIRST));
  act(() => page.now().removal.open(FIRST));
  await act(async () => page.now().removal.modal.onConfirm());

  expect(page.call).not.toHaveBeenCalled();
  expect(page.form()).toMatchObject({ id: 'first', error: expect.stringMatching(/Сүлжээнд/) });
  expect(page.now().removal.modal.error).toMatch(/Сүлжээнд/);
});

test('a dialog outlasts its record only while its call runs', async () => {
  const page = openEditor();
  act(() => page.now().removal.open(FIRST));
  act(() => page.now().removal.modal.onConfirm());
  page.deliver([SECOND]);
  expect(page.now().removal).toMatchObject({ row: FIRST, modal: { open: true, busy: true } });

  await page.fail();
  expect(page.now().removal.modal.open).toBe(false);
  expect(page.now().editor.page.message).toBe('Татгалзав.');
});
