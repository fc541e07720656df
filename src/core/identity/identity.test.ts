import { renderHook } from '@testing-library/react-native';

import { userProfileRecord } from './account';
import { createAuthStore } from './auth-store';
import { useClaimsSync } from './claims-sync';

const holder = (uid: string, claims: Promise<object>) => ({
  uid,
  getIdTokenResult: async () => ({ claims: await claims }),
});
type Holder = ReturnType<typeof holder>;

function startStore() {
  let emit: (user: Holder | null) => void = () => {};
  const store = createAuthStore<Holder>((onToken) => (emit = onToken));
  store.subscribe(() => {});
  const tokenEvent = (user: Holder | null) => {
    emit(user);
    return new Promise((resolve) => setImmediate(resolve));
  };
  return { state: store.getState, tokenEvent };
}

describe('the auth store', () => {
  test('keeps claims through a failed read only for the same account', async () => {
    const { state, tokenEvent } = startStore();
    await tokenEvent(holder('staff', Promise.resolve({ type: 'admin', admin: true })));
    await tokenEvent(holder('staff', Promise.reject(new Error('offline'))));
    expect(state().claims).toEqual({ type: 'admin', admin: true });

    await tokenEvent(holder('other', Promise.reject(new Error('offline'))));
    expect(state()).toMatchObject({ user: { uid: 'other' }, loading: false });
    expect(state().claims).toEqual({ admin: false });
  });

  test('drops a slow claims read that a sign-out has overtaken', async () => {
    const { state, tokenEvent } = startStore();
    let answer = (_: object) => {};
    await tokenEvent(holder('slow', new Promise((resolve) => (answer = resolve))));
    expect(state().loading).toBe(true);

    const signedOut = tokenEvent(null);
    answer({ type: 'org' });
    await signedOut;
    expect(state()).toMatchObject({ user: null, claims: { admin: false }, loading: false });
  });

  test('takes only a real true for the admin claim', async () => {
    const { state, tokenEvent } = startStore();
    await tokenEvent(holder('a', Promise.resolve({ admin: 'true' })));
    expect(state().claims.admin).toBe(false);
  });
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
