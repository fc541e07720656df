// The journeys run in a browser. This renders the same route table with Android's modules.
import { answerDocument, signIn, signOut } from '@/testing/fake-live';

import { router } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { readdirSync } from 'node:fs';
import { Linking } from 'react-native';

import { isRoleGroup } from '@/core/navigation/role-groups';
import { fakeServer } from '@/testing/fake-server';

let mockLaunchData: object | undefined;

jest.mock('expo-video', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-device', () => ({ isDevice: false }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  clearLastNotificationResponse: () => (mockLaunchData = undefined),
  getLastNotificationResponse: () =>
    mockLaunchData && { notification: { request: { content: { data: mockLaunchData } } } },
}));

const PATHS = readdirSync('src/app', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!_layout|\+not-found)\.tsx$/.test(file))
  .map((file) => `/${file}`.replace(/\/\(\w+\)|(\/index)?\.tsx$/g, '').replace(/\[\w+\]/, 'id'));

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

async function launchAs(type: string) {
  const account = { type, status: 'active' };
  const app = renderRouter('src/app');
  await settle();
  await signIn(type, account);
  answerDocument(`users/${type}`, account);
  await settle();
  return app;
}

async function open(path: string) {
  act(() => router.navigate(path));
  await settle();
}

const errors = jest.spyOn(console, 'error');

jest.setTimeout(120_000);
beforeEach(() => fakeServer({}));
afterEach(async () => {
  await signOut();
  expect(errors).not.toHaveBeenCalled();
});

test('each path has one route, on which babel.config.js relies', () => {
  expect(PATHS).toEqual([...new Set(PATHS)]);
});

test.each([
  ['regular', '/user'],
  ['org', '/org'],
  ['center', '/ctr'],
  ['child', '/child'],
  ['collector', '/collector'],
])('type %s lands on %s and opens every screen of its group', async (type, home) => {
  const app = await launchAs(type);
  expect(app.getPathname()).toBe(home);

  for (const path of PATHS.filter((path) => path.startsWith(`${home}/`))) {
    await open(path);
    expect(app.getPathname()).toBe(path);
  }
});

test('every screen outside the groups draws', async () => {
  await launchAs('org');
  for (const path of PATHS.filter((path) => path && !isRoleGroup(path.split('/')[1]))) {
    await open(path);
  }
});

test('the message that launched the app opens its screen, with the list beneath', async () => {
  mockLaunchData = { type: 'order_claimed', orderId: 'o1' };
  const app = await launchAs('org');
  expect(app.getPathname()).toBe('/org/orders/o1');

  act(() => router.back());
  expect(app.getPathname()).toBe('/org/orders');
});

test('a visitor stays on the public page whose link launched the app', async () => {
  // Android hands the link over late, so the router starts without an address.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('velmora:///help');
  const app = renderRouter('src/app', { initialUrl: null });
  await settle();
  await signOut();
  await settle();
  expect(app.getPathname()).toBe('/help');
});
