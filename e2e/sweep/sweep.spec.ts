/*
 * Walks the app through the routes in VISITS, once for every pair of visitor and pass, and softly
 * asserts that each screen has no faults and that the watchdog saw no new problem. sweep registers
 * one test per pair. Inside it, check starts the app at the first visit and moves the running app
 * on after that, so each visit inherits what the earlier ones left behind. Gated routes come
 * first, before the records that open their gates are harmed.
 */
import { join } from 'node:path';

import type { Page } from '@playwright/test';

import { TRANSLATORS } from '@/core/language/translate';
import { APP_ROUTES } from '@/testing/app-routes';

import { expect, test } from '../support/test';
import { inspectScreen, watchRequests } from './inspect';
import { moveTo } from './move';
import { inflict, PASSES, type Pass } from './passes';
import { addressOf, destinationOf, pathOf, type Visit } from './visit';
import { VISITS, type Visitor } from './visits';

/** How long a screen may take to become sound, as while it loads. A sound one is not waited for. */
const PATIENCE_MS = 20_000;

/** What a page says in place of its content. With the full seed, none may. */
const NO_CONTENT = /олдсонгүй|алдаа гарлаа|not found|something went wrong|could ?n.t load/i;

/** A folder for a picture of each visit. */
const SWEEP_PICTURES = process.env.SWEEP_PICTURES;

async function faultsOf(page: Page, visit: Visit, pass: Pass): Promise<string[]> {
  const expectedPath = destinationOf(visit);
  const deadline = Date.now() + PATIENCE_MS;
  for (;;) {
    const { path, texts, faults } = await page.evaluate(inspectScreen);
    // A harmed profile may leave the root gate with nothing but the token to go by, so in a
    // harming pass the visit's withoutProfile counts as arrival too.
    const sentAway = pass.harm && path === visit.withoutProfile;
    if (path !== expectedPath && !sentAway) faults.push(`leads to ${path}`);
    const excuses = pass.harm ? [] : texts.filter((text) => NO_CONTENT.test(text));
    faults.push(...excuses.map((text) => `says "${text}"`));
    if (faults.length === 0 || Date.now() > deadline) return faults;
  }
}

test('every route file is visited, and every visit has its file', ({ backend: _seeded }) => {
  const visited = VISITS.flatMap(([, visits]) => visits().map(({ route }) => route));
  expect([...new Set(visited)].sort()).toEqual(APP_ROUTES);
});

function sweep(who: Visitor, visitsOf: () => Visit[], pass: Pass) {
  test(`the routes of ${who} ${pass.name}`, async ({ app, watchdog }) => {
    const { page } = app;
    // Built before inflict runs, because seededId throws once a pass has emptied the collection
    // that it looks in.
    const visits = visitsOf();

    async function launch(address: string) {
      const { language } = pass;
      if (who === 'visitor') await app.open(address, { language, firstRun: true });
      else await app.signIn(who, address, { language });
    }

    async function check(visit: Visit) {
      const address = addressOf(visit);
      const errorsBefore = watchdog.problems().length;
      // A new page is still at about:blank, so only the first visit launches the app.
      await (page.url() === 'about:blank' ? launch(address) : page.evaluate(moveTo, address));

      const faults = await faultsOf(page, visit, pass);
      const errors = watchdog.problems().slice(errorsBefore);
      expect.soft([...faults, ...errors], address).toEqual([]);

      if (SWEEP_PICTURES) {
        const name = `${pass.name} ${who} ${pathOf(visit)}`.replace(/\W+/g, '-');
        await page.screenshot({ path: join(SWEEP_PICTURES, `${name}.png`) });
      }
      // Only a sound screen can take the presses, and harmed records may lack what they need.
      if (!pass.harm && faults.length === 0)
        await visit.afterwards?.(app, TRANSLATORS[pass.language]);
    }

    await page.addInitScript(watchRequests);
    inflict(pass, 'records');
    for (const visit of visits.filter(({ gated }) => gated)) await check(visit);
    inflict(pass, 'standing');
    for (const visit of visits.filter(({ gated }) => !gated)) await check(visit);
  });
}

for (const [who, visits] of VISITS) {
  for (const pass of PASSES) sweep(who, visits, pass);
}
