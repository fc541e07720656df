import type { Page } from '@playwright/test';

import type { App } from '../support/app';
import { expect, test } from '../support/test';
import { inspectScreen, watchRequests } from './inspect';
import { moveTo } from './move';
import { addressOf, pathOf, type Visit } from './visit';
import { VISITS } from './visits';

/** Longer than the app waits for a server that has gone. The clock jumps it, to save time. */
const SERVER_WAIT_MS = 3000;
const MOST_WAITS = 8;

const inspect = (page: Page) => page.evaluate(inspectScreen);

/** Follows a screen until its reads have given up, noting the sums that it shows on the way. */
async function visitOffline(app: App, visit: Visit) {
  const { page } = app;
  await page.evaluate(moveTo, addressOf(visit));
  await app.isAt(visit.leadsTo ?? pathOf(visit));

  const { sums } = await inspect(page);
  for (let waits = 1; ; waits += 1) {
    await page.clock.fastForward(SERVER_WAIT_MS);
    const screen = await inspect(page);
    sums.push(...without(screen.sums, sums));
    if (screen.faults.length === 0 || waits === MOST_WAITS) return { sums, faults: screen.faults };
  }
}

/** Counts repeats, so that a true "₮ 0" on a page does not excuse a false one. */
function without(sums: string[], others: string[]) {
  const rest = [...sums];
  for (const sum of others) if (rest.includes(sum)) rest.splice(rest.indexOf(sum), 1);
  return rest;
}

/** Returns the sums that the screen does not show; all of them while it is still loading. */
async function unconfirmed(page: Page, sums: string[]) {
  const screen = await inspect(page);
  return screen.faults.length > 0 ? sums : without(sums, screen.sums);
}

// With less motion the ticker shows one rate at a time, and another one at each look.
test.use({ reducedMotion: 'no-preference' });

for (const [who, visitsOf] of VISITS) {
  test(`the routes of ${who} with the connection cut`, async ({ app, backend, watchdog }) => {
    const { page } = app;
    const visits = visitsOf();
    const stated = new Map<Visit, string[]>();

    async function launch() {
      await (who === 'visitor' ? app.open('/', { firstRun: true }) : app.signIn(who));
      await page.waitForURL(({ pathname }) => pathname !== '/');
      await expect.poll(async () => (await inspect(page)).faults).toEqual([]);
    }

    // A map cannot fetch its style.
    app.expectError(/AJAXError/);
    await page.addInitScript(watchRequests);
    await page.clock.install();
    await launch();

    const reconnect = backend.cutConnection();
    for (const visit of visits) {
      const errorsBefore = watchdog.problems().length;
      const { sums, faults } = await visitOffline(app, visit);
      const errors = watchdog.problems().slice(errorsBefore);
      expect.soft([...faults, ...errors], addressOf(visit)).toEqual([]);
      if (sums.length > 0) stated.set(visit, sums);
    }
    if (stated.size === 0) return;

    // Online comes last: any sooner, and the app would remember what it had read.
    reconnect();
    await launch();
    for (const [visit, sums] of stated) {
      await page.evaluate(moveTo, addressOf(visit));
      const message = `sums that ${addressOf(visit)} states only offline`;
      await expect.soft.poll(() => unconfirmed(page, sums), { message }).toEqual([]);
    }
  });
}
