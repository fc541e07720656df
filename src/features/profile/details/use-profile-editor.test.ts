import { act, renderHook, waitFor } from '@testing-library/react-native';

import { userProfileRecord, type UserProfile } from '@/core/identity/account';

import { fakeServer } from '@/testing/fake-server';

import { useProfileEditor } from './use-profile-editor';

test('a save that brings no result has failed', async () => {
  fakeServer({ updateUserProfile: () => null });
  const account = userProfileRecord.read('u1', { type: 'child', displayName: 'Болд' });
  const { result } = renderHook(() => useProfileEditor(account));

  act(() => result.current.startEdit());
  act(() => result.current.change({ displayName: 'Бат' }));
  await act(async () => void result.current.save());

  await waitFor(() => expect(result.current.saveError).toMatch(/^Хадгалахад алдаа гарлаа\./));
  expect(result.current).toMatchObject({ editing: true, form: { displayName: 'Бат' } });
});

test('a save leaves alone what changed elsewhere while the form was open', async () => {
  const { calls } = fakeServer({ updateUserProfile: () => ({}) });
  const stored = { type: 'center', displayName: 'Болд', email: 'a@b.mn' };
  const accountAt = (centerName: string) =>
    userProfileRecord.read('u1', { ...stored, profile: { centerName } });
  const { result, rerender } = renderHook((account: UserProfile) => useProfileEditor(account), {
    initialProps: accountAt('Эко'),
  });

  act(() => result.current.startEdit());
  rerender(accountAt('Эко цэг'));
  act(() => result.current.change({ displayName: 'Бат' }));
  await act(async () => void result.current.save());

  await waitFor(() => expect(result.current.editing).toBe(false));
  expect(calls).toEqual([['updateUserProfile', { updates: { displayName: 'Бат' } }]]);
});
