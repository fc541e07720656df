import { act, renderHook } from '@testing-library/react-native';

import { userProfileRecord, type UserProfile } from '@/core/identity/account';

import { useProfileEditor } from './use-profile-editor';

test('a save leaves alone what changed elsewhere while the form was open', async () => {
  const updateProfile = jest.fn(async () => true);
  const stored = { type: 'center', displayName: 'Болд', email: 'a@b.mn' };
  const accountAt = (centerName: string) =>
    userProfileRecord.read('u1', { ...stored, profile: { centerName } });
  const { result, rerender } = renderHook(
    (account: UserProfile) =>
      useProfileEditor(account, { updateProfile, updating: false, error: null }),
    { initialProps: accountAt('Эко') },
  );

  act(() => result.current.startEdit());
  rerender(accountAt('Эко цэг'));
  act(() => result.current.change({ displayName: 'Бат' }));
  await act(async () => void result.current.save());

  expect(updateProfile).toHaveBeenCalledWith({ displayName: 'Бат' });
  expect(result.current.editing).toBe(false);
});
