/*
 * Checks the two ways in which `add` ends before there is a photo: access is refused, or the pick
 * is cancelled. The picker module is mocked, so each case only sets the permission.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useAttachments } from './use-attachments';

/**
 * Jest lifts `jest.mock` above this declaration and lets its factory refer to outside variables
 * only when their names start with `mock`.
 */
const mockPermission = jest.fn();

jest.mock('expo-image-picker', () => ({
  requestMediaLibraryPermissionsAsync: () => mockPermission(),
  launchImageLibraryAsync: async () => ({ canceled: true, assets: null }),
}));

test.each([
  ['a refused library is reported', false, [['Зураг сонгохын тулд зөвшөөрөл хэрэгтэй.']]],
  ['a cancelled pick says nothing', true, []],
])('%s, and adds no photo', async (_, granted, errors) => {
  mockPermission.mockResolvedValue({ granted });
  const onError = jest.fn();
  const { result } = renderHook(() => useAttachments(onError));

  await act(() => result.current.add());

  expect(onError.mock.calls).toEqual(errors);
  expect(result.current.photos).toEqual([]);
});
