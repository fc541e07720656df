import type { Page } from '@playwright/test';

import { TRANSLATORS } from '@/core/language/translate';

import type { App } from '../support/app';
import { expect, test } from '../support/test';
import { inspectScreen, watchRequests } from './inspect';
import { moveTo } from './move';
import { addressOf, destinationOf, type Visit } from './visit';
import { VISITS } from './visits';

/**
 * The clock jumps these, to save time. The first outlasts the wait for a server that has gone, the
 * second that for a silent one. The rest are taken only while the screen has a fault.
 */
const WAITS_MS = [3000, 16_000];
const SPARE_WAITS_MS = [3000, 3000, 3000, 3000];

const inspect = (page: Page) => page.evaluate(inspectScreen);

async function open(app: App, visit: Visit) {
  await app.page.evaluate(moveTo, addressOf(visit));
  await app.isAt(destinationOf(visit));
}

/** Follows a screen until its reads have given up, noting the sums that it shows on the way. */
async function visitOffline(app: App, visit: Visit) {
  await open(app, visit);
  let screen = await inspect(app.page);
  const sums = [...screen.sums];

  async function wait(ms: number) {
    await app.page.clock.fastForward(ms);
    screen = await inspect(app.page);
    sums.push(...without(screen.sums, sums));
  }
  for (const ms of WAITS_MS) await wait(ms);
  for (const ms of SPARE_WAITS_MS) if (screen.faults.length > 0) await wait(ms);

  const { path, faults } = screen;
  return { sums, faults: path === destinationOf(visit) ? faults : [...faults, `leads to ${path}`] };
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

    const reconnect = await app.loseConnection();
    for (const visit of visits) {
      const errorsBefore = watchdog.problems().length;
      const { sums, faults } = await visitOffline(app, visit);
      const errors = watchdog.problems().slice(errorsBefore);
      expect.soft([...faults, ...errors], addressOf(visit)).toEqual([]);
      if (sums.length === 0) continue;
      stated.set(visit, sums);
      await visit.afterwards?.(app, TRANSLATORS.mn);
    }
    if (stated.size === 0) return;

    // Online comes last: any sooner, and the app would remember what it had read.
    reconnect();
    await launch();
    for (const [visit, sums] of stated) {
      await open(app, visit);
      const message = `sums that ${addressOf(visit)} states only offline`;
      await expect.soft.poll(() => unconfirmed(page, sums), { message }).toEqual([]);
      await visit.afterwards?.(app, TRANSLATORS.mn);
    }
  });
}
