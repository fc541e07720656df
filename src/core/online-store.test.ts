import { fakeAppState } from '@/testing/app-state';

import { createOnlineStore } from './online-store';

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

function start() {
  jest.useFakeTimers();
  const moveApp = fakeAppState();
  const probe = jest.fn(async () => false);
  const reconnect = jest.fn();
  const stopWatching = jest.fn();
  let report = (_fromServer: boolean) => {};
  const store = createOnlineStore({
    probe,
    reconnect,
    watchDatabase(listener) {
      report = listener;
      return stopWatching;
    },
  });
  const leave = store.subscribe(() => {});
  return { store, probe, reconnect, report, leave, stopWatching, moveApp };
}

test('a cached answer that the server soon follows never shows as offline', async () => {
  const { store, probe, report } = start();
  report(false);
  await pass(2499);
  report(true);
  await pass(10_000);
  expect(store.isOnline()).toBe(true);
  expect(probe).not.toHaveBeenCalled();
});

test('on a line that is only slow, the database is left to answer', async () => {
  const { store, probe, reconnect, report } = start();
  probe.mockResolvedValue(true);
  report(false);
  await pass(10_000);
  expect(store.isOnline()).toBe(true);
  expect(reconnect).not.toHaveBeenCalled();

  // By then its connection must be stuck, on a line that is fine.
  await pass(10_000);
  expect(reconnect).toHaveBeenCalledTimes(1);
});

test('goes offline 2.5 s after the first cached answer, and probes until the database is back', async () => {
  const { store, probe, reconnect, report, moveApp } = start();
  report(false);
  await pass(2000);
  report(false);
  await pass(500);
  expect(store.isOnline()).toBe(false);
  await pass(4000);
  expect(probe).toHaveBeenCalledTimes(2);
  expect(reconnect).not.toHaveBeenCalled();

  probe.mockResolvedValue(true);
  moveApp('active');
  await pass(0);
  expect(store.isOnline()).toBe(true);
  expect(reconnect).toHaveBeenCalledTimes(1);

  // One probe that got through does not end the outage.
  probe.mockResolvedValue(false);
  await pass(4000);
  expect(store.isOnline()).toBe(false);

  report(true);
  moveApp('active');
  await pass(10_000);
  expect(store.isOnline()).toBe(true);
  expect(probe).toHaveBeenCalledTimes(4);
});

test('nothing keeps running once the last reader has left', async () => {
  const { store, probe, report, leave, stopWatching } = start();
  const leaveToo = store.subscribe(() => {});
  report(false);
  await pass(2500);
  leave();
  expect(stopWatching).not.toHaveBeenCalled();
  leaveToo();
  await pass(10_000);
  expect(stopWatching).toHaveBeenCalledTimes(1);
  expect(probe).toHaveBeenCalledTimes(1);
});
