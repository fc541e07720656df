import { act, renderHook } from '@testing-library/react-native';

import { NoAnswer, Unrepeatable } from '@/core/backend/failure';

import { useEditor } from './use-editor';

interface Article {
  id: string;
  title: string;
  body: string;
  published: boolean;
}

const FIRST = { id: 'first', title: 'First', body: 'One', published: true };
const SECOND = { id: 'second', title: 'Second', body: 'Two', published: true };

/** An editor of two articles. The server may know more of them than its live list shows. */
async function openEditor() {
  let stored: Article[] = [FIRST, SECOND];
  const save = jest.fn(async (_saved: object) => {});

  const { result, rerender } = renderHook(
    ({ rows, confirmed }: { rows: Article[]; confirmed: boolean }) =>
      useEditor({
        list: { rows, confirmed, loading: false, error: null, retry() {} },
        idOf: ({ id }) => id,
        fetch: async (id) => stored.find((row) => row.id === id) ?? null,
        blank: { title: '', body: '', published: true },
        valuesOf: ({ title, body, published }) => ({ title, body, published }),
        check: () => null,
        save: () => (values) => save(values),
        switching: {
          isOn: ({ published }) => published,
          act: ({ id }, published) => save({ id, published }),
        },
        removal: { act: ({ id }) => save({ deleted: id }) },
      }),
    { initialProps: { rows: stored, confirmed: true } },
  );

  return {
    save,
    now: () => result.current,
    store: (rows: Article[]) => (stored = rows),
    list: (rows: Article[], confirmed = true) => rerender({ rows, confirmed }),
  };
}

test('a save changes only what was changed in the form, over what is stored by then', async () => {
  const page = await openEditor();
  await act(async () => page.now().edit(FIRST));
  act(() => page.now().set({ title: 'Typed', body: 'Typed' }));
  act(() => page.now().set({ body: 'One' }));
  page.store([{ ...FIRST, body: 'A colleague’s', published: false }]);

  await act(async () => page.now().submit());
  expect(page.save.mock.calls).toEqual([
    [{ title: 'Typed', body: 'A colleague’s', published: false }],
  ]);
  expect(page.now().form).toBeNull();
});

test('a form shows the record as the server has it, until the list that lags moves on', async () => {
  const page = await openEditor();
  page.store([{ ...FIRST, title: 'Newer' }]);
  await act(async () => page.now().edit(FIRST));
  page.list([{ ...FIRST }, SECOND]);
  expect(page.now().values.title).toBe('Newer');
  page.list([{ ...FIRST, title: 'Newest' }]);
  expect(page.now().values.title).toBe('Newest');
});

test('a form opens from the server, follows its record, and closes when that is deleted', async () => {
  const page = await openEditor();
  page.store([FIRST]);
  await act(async () => page.now().edit(SECOND));
  expect(page.now().form).toBeNull();

  await act(async () => page.now().edit(FIRST));
  act(() => page.now().set({ title: 'Typed' }));
  page.list([{ ...FIRST, title: 'Elsewhere', published: false }]);
  expect(page.now().values).toEqual({ title: 'Typed', body: 'One', published: false });

  page.list([], false);
  expect(page.now().form).not.toBeNull();
  page.list([]);
  expect(page.now().form).toBeNull();
});

test('a form stays open while it uploads, and when that is given up', async () => {
  const page = await openEditor();
  let end = () => {};
  await act(async () => page.now().edit(FIRST));
  const upload = () => new Promise<void>((resolve) => (end = resolve));
  await act(async () => void page.now().runUpload(upload));
  await act(async () => page.now().edit(SECOND));
  expect(page.now().form).toMatchObject({ id: 'first', running: 'upload' });

  await act(async () => end());
  await act(async () => page.now().edit(SECOND));
  expect(page.now().form?.id).toBe('second');

  await act(async () => void page.now().runUpload(upload));
  await act(async () => page.now().cancel());
  expect(page.now().form).toMatchObject({ id: 'second', running: null });
});

test.each([
  ['a refused save keeps', new Error('Татгалзав.'), 'Татгалзав.'],
  ['a save without an answer keeps', new NoAnswer(), new NoAnswer().message],
  ['one that would add another record closes', new Unrepeatable(), undefined],
])('%s its form', async (_, failure, error) => {
  const page = await openEditor();
  act(() => page.now().openNew({ title: 'New' }));
  page.save.mockRejectedValueOnce(failure);
  await act(async () => page.now().submit());
  expect(page.now().form?.error).toBe(error);
  expect(page.now().page.message).toBe(error ? null : failure.message);
});

test('a switch does what was meant, also when the list shows an old state', async () => {
  const page = await openEditor();
  page.store([{ ...FIRST, published: false }, SECOND]);
  await act(async () => [FIRST, SECOND].forEach(page.now().switching.run));
  expect(page.save.mock.calls).toEqual([[{ id: 'second', published: false }]]);
});

test('nothing is saved, switched or deleted over rows that the server has not confirmed', async () => {
  const page = await openEditor();
  await act(async () => page.now().edit(FIRST));
  page.list([FIRST, SECOND], false);

  await act(async () => page.now().submit());
  await act(async () => page.now().switching.run(FIRST));
  await act(async () => page.now().removal.open(FIRST));
  await act(async () => page.now().removal.modal.onConfirm());

  expect(page.save).not.toHaveBeenCalled();
  expect(page.now().form?.error).toMatch(/Сүлжээнд/);
  expect(page.now().removal.modal.error).toMatch(/Сүлжээнд/);
});

test('a dialog outlasts its record only while its call runs', async () => {
  const page = await openEditor();
  let fail = (_failure: Error) => {};
  page.save.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  await act(async () => page.now().removal.open(FIRST));
  act(() => page.now().removal.modal.onConfirm());
  page.list([SECOND]);
  expect(page.now().removal).toMatchObject({ row: FIRST, modal: { open: true, busy: true } });

  await act(async () => fail(new Error('Татгалзав.')));
  expect(page.now().removal.modal.open).toBe(false);
  expect(page.now().page.message).toBe('Татгалзав.');
});
