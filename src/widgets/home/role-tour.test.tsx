import '@/testing/fake-live';

import { act, render } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';

import { storage } from '@/core/device/storage';
import type { TourControls } from '@/widgets/tour/create-tour';
import { TourContext } from '@/widgets/tour/use-tour';

import { RoleTour } from './role-tour';

/**
 * Shows a home for a while; a tour that starts is ended at once with this state of its tick box. Each
 * role is offered one in a run, so there are more of them here.
 */
async function visit(role: string, ms: number, neverAgain = true, inFront = true) {
  const page = { isFocused: () => inFront, addListener: () => () => {} };
  const start = jest.fn<void, Parameters<TourControls['start']>>((onDone) => onDone(neverAgain));
  const home = render(
    <NavigationContext value={page as never}>
      <TourContext value={{ start, stop: jest.fn(), register: jest.fn() }}>
        <RoleTour role={role as 'user'} />
      </TourContext>
    </NavigationContext>,
  );
  await act(() => jest.advanceTimersByTimeAsync(ms));
  home.unmount();
  await jest.advanceTimersByTimeAsync(1000);
  return { started: start.mock.calls.length, stored: await storage.get(`velm:tour:${role}:v1`) };
}

beforeEach(() => jest.useFakeTimers());

test('a tour does not start over a page that covers its home', async () => {
  expect(await visit('covered', 900, true, false)).toEqual({ started: 0, stored: null });
});

test('any stored value counts as seen, and a tour ended with the box ticked stores one', async () => {
  await storage.set('velm:tour:user:v1', '0');
  expect(await visit('user', 900)).toEqual({ started: 0, stored: '0' });

  await storage.remove('velm:tour:user:v1');
  expect(await visit('user', 900)).toEqual({ started: 1, stored: '1' });
});

test('a tour ended with the box cleared waits for the next run of the app', async () => {
  expect(await visit('org', 900, false)).toEqual({ started: 1, stored: null });
  expect(await visit('org', 900)).toEqual({ started: 0, stored: null });
});

test('a home left too early starts no tour in this run', async () => {
  expect(await visit('ctr', 899)).toEqual({ started: 0, stored: null });
  expect(await visit('ctr', 900)).toEqual({ started: 0, stored: null });
});
