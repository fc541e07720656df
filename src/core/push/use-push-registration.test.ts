import { act, renderHook, waitFor } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';

import { storage } from '@/core/device/storage';
import type { RoleGroup } from '@/core/navigation/role-groups';
import { logOut } from '@/core/session/session';
import { fakeServer } from '@/testing/fake-server';

import { registerPushToken } from './push-messages';
import { usePushRegistration } from './use-push-registration';

interface Phone {
  isDevice: boolean;
  granted: boolean;
  canAskAgain: boolean;
  allowsWhenAsked: boolean;
  lastTap: object | null;
  tapListeners: Set<(response: object) => void>;
}

const newPhone = (): Phone => ({
  isDevice: true,
  granted: true,
  canAskAgain: true,
  allowsWhenAsked: true,
  lastTap: null,
  tapListeners: new Set(),
});
let mockPhone = newPhone();

jest.mock('expo-device', () => ({
  get isDevice() {
    return mockPhone.isDevice;
  },
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler() {},
  setNotificationChannelAsync: async () => {},
  getPermissionsAsync: async () => mockPhone,
  requestPermissionsAsync: jest.fn(async () => ({ granted: mockPhone.allowsWhenAsked })),
  getExpoPushTokenAsync: async () => ({ data: 'token' }),
  getLastNotificationResponse: () => mockPhone.lastTap,
  clearLastNotificationResponse: () => (mockPhone.lastTap = null),
  addNotificationResponseReceivedListener(listener: (response: object) => void) {
    mockPhone.tapListeners.add(listener);
    return { remove: () => mockPhone.tapListeners.delete(listener) };
  },
}));

const tapOn = (data: object) => ({ notification: { request: { content: { data } } } });

let calls: [string, unknown][];
beforeEach(() => {
  mockPhone = newPhone();
  jest.clearAllMocks();
  ({ calls } = fakeServer({ registerPushToken() {}, unregisterPushToken() {} }));
});

function launch(uid?: string, group: RoleGroup = 'user') {
  const go = jest.fn();
  const { rerender } = renderHook(usePushRegistration, { initialProps: { uid, group, go } });
  const become = (uid?: string, group: RoleGroup = 'user') => rerender({ uid, group, go });
  return { go, become };
}

test('each sign-in registers once, under the same device id', async () => {
  const { become } = launch('a');
  become('a', 'org');
  await waitFor(() => expect(calls).toHaveLength(1));
  become(undefined);
  become('a');
  await waitFor(() => expect(calls).toHaveLength(2));

  const deviceId = await storage.get('velm:deviceId');
  expect(deviceId).toMatch(/^android-\w+-\w{1,8}$/);
  const registration = ['registerPushToken', { token: 'token', deviceId, platform: 'android' }];
  expect(calls).toEqual([registration, registration]);
});

test.each([
  ['not yet asked, then allowed', { granted: false }, 1, 1],
  ['not yet asked, then refused', { granted: false, allowsWhenAsked: false }, 1, 0],
  ['refused for good', { granted: false, canAskAgain: false }, 0, 0],
  ['an emulator', { granted: false, isDevice: false }, 0, 0],
])('%s', async (_, phone, prompts, registrations) => {
  Object.assign(mockPhone, phone);
  await registerPushToken();
  expect(Notifications.requestPermissionsAsync).toHaveBeenCalledTimes(prompts);
  expect(calls).toHaveLength(registrations);
});

test('a server that is down costs only a warning', async () => {
  fakeServer({});
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await registerPushToken();
  expect(warn).toHaveBeenCalledWith('[push] register failed', expect.anything());
  warn.mockRestore();
});

test('signing out gives the token back', async () => {
  await logOut();
  await waitFor(() => expect(calls).toEqual([['unregisterPushToken', { token: 'token' }]]));
});

describe('with the permission withheld', () => {
  beforeEach(() => Object.assign(mockPhone, { granted: false, canAskAgain: false }));

  test('a tap is routed for the group of the moment', () => {
    const { go, become } = launch('a', 'user');
    become('a', 'org');
    const tap = tapOn({ type: 'order_claimed', orderId: 'o1' });
    act(() => mockPhone.tapListeners.forEach((listener) => listener(tap)));
    expect(go.mock.calls).toEqual([['/org/orders/o1']]);
  });

  test('the message that launched the app waits for a sign-in and opens once', () => {
    mockPhone.lastTap = tapOn({ type: 'order_available' });
    const { go, become } = launch();
    expect(go).not.toHaveBeenCalled();
    become('a', 'ctr');
    expect(mockPhone.lastTap).toBeNull();

    mockPhone.lastTap = tapOn({ type: 'kyc_approved' });
    become('b', 'ctr');
    expect(go.mock.calls).toEqual([['/ctr/discover']]);
  });
});
