import { renderHook } from '@testing-library/react-native';
import type { User } from 'firebase/auth';

import { userProfileRecord } from './account';
import { lastKnownClaims } from './claims';
import { useClaimsSync } from './claims-sync';

const holder = (uid: string, claims?: object) =>
  ({
    uid,
    async getIdTokenResult() {
      if (!claims) throw new Error('offline');
      return { claims };
    },
  }) as User;

test('claims outlast a failed read, for the same account only', async () => {
  const claims = { type: 'admin', admin: true };
  expect(await lastKnownClaims(holder('staff', claims))).toEqual(claims);
  expect(await lastKnownClaims(holder('staff'))).toEqual(claims);
  expect(await lastKnownClaims(holder('other'))).toEqual({ admin: false });
});

test('takes only a real true for the admin claim', async () => {
  expect(await lastKnownClaims(holder('a', { admin: 'true' }))).toEqual({ admin: false });
});

test('claims are refreshed once for each profile state that they lag behind', () => {
  const user = { uid: 'a', getIdToken: jest.fn(async () => 'token') };
  const { rerender } = renderHook(
    (status: string) =>
      useClaimsSync(
        user,
        { type: 'org', status: 'pending', admin: false },
        userProfileRecord.read('a', { type: 'org', status }),
      ),
    { initialProps: 'pending' },
  );
  const refreshes = ['pending', 'active', 'active', 'suspended'].map((status) => {
    rerender(status);
    return user.getIdToken.mock.calls.length;
  });
  expect(refreshes).toEqual([0, 1, 1, 2]);
});
