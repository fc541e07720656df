import { openAuthSessionAsync } from 'expo-web-browser';

import { openBrowserTab } from '@/core/device/browser-tab';

import { isAwaitedReturn } from './return-link';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
jest.mock('expo-linking', () => ({ createURL: (path: string) => `velmora://${path}` }));
jest.useFakeTimers();

const RETURN = 'velmora://payment/return?status=success&next=%2Fkyc';

test('the return link is left to the paying screen only while that screen waits for it', async () => {
  expect(isAwaitedReturn(RETURN)).toBe(false);

  const tab = openBrowserTab('https://pay.example/1');
  expect(isAwaitedReturn(RETURN)).toBe(true);
  expect(isAwaitedReturn('velmora://news/1')).toBe(false);

  await tab;
  expect(isAwaitedReturn(RETURN)).toBe(true);
  jest.runAllTimers();
  expect(isAwaitedReturn(RETURN)).toBe(false);
});

test('the return link is followed from a tab that was opened to follow it', async () => {
  const tab = openBrowserTab('https://pay.example/1', { followLink: true });
  expect(isAwaitedReturn(RETURN)).toBe(false);
  await tab;
});

test('a tab that failed to open is not waited for', async () => {
  jest.mocked(openAuthSessionAsync).mockRejectedValueOnce(new Error('No browser'));
  await expect(openBrowserTab('https://pay.example/1')).rejects.toThrow('No browser');
  jest.runAllTimers();
  expect(isAwaitedReturn(RETURN)).toBe(false);
});
