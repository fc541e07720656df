import { test as base, expect, type Browser } from '@playwright/test';

import { control } from '../../dev-backend/control';
import { App } from './app';
import type { Camera } from './camera';
import { setUpStage, type Stage } from './stage';
import { Watchdog } from './watchdog';

export { expect };

const backend = {
  ...control,

  /** Waits for a call to a server function and returns the arguments of the latest. */
  async received(name: string, count = 1) {
    await expect.poll(() => control.callsTo(name), `calls to ${name}`).toHaveLength(count);
    return control.callsTo(name).at(-1);
  },

  /** Waits for an e-mail code and returns the latest. */
  async codeSentTo(address: string) {
    const latest = () => control.mailTo(address).at(-1)?.code ?? '';
    await expect.poll(latest, `a code sent to ${address}`).not.toBe('');
    return latest();
  },
};

interface Fixtures {
  /** What the backend holds at the start: `test.use({ seed: 'accounts' })`. */
  seed: Parameters<typeof control.reset>[0];
  backend: typeof backend;
  app: App;
  /** Another phone, for a second account side by side. */
  otherApp: App;
  thirdApp: App;
  camera: Camera;
  watchdog: Watchdog;
}

async function anotherPhone(browser: Browser, watchdog: Watchdog, run: (app: App) => unknown) {
  const context = await browser.newContext();
  await run(await App.on(context, watchdog));
  await context.close();
}

export const test = base.extend<Fixtures, { stage: Stage }>({
  stage: [
    async ({}, use) => {
      const stage = await setUpStage(process.env.E2E_BUNDLE ?? '');
      await use(stage);
      stage.tearDown();
    },
    { scope: 'worker' },
  ],
  launchOptions: [({ stage }, use) => use(stage.launchOptions), { scope: 'worker' }],
  baseURL: ({ stage }, use) => use(stage.appOrigin),

  seed: ['full', { option: true }],
  backend: async ({ seed }, use) => {
    control.reset(seed);
    await use(backend);
  },

  watchdog: async ({ backend }, use) => {
    const watchdog = new Watchdog();
    await use(watchdog);
    expect([...watchdog.problems(), ...backend.defects()], 'errors along the way').toEqual([]);
  },

  app: async ({ context, watchdog }, use) => use(await App.on(context, watchdog)),
  page: ({ app }, use) => use(app.page),
  otherApp: ({ browser, watchdog }, use) => anotherPhone(browser, watchdog, use),
  thirdApp: ({ browser, watchdog }, use) => anotherPhone(browser, watchdog, use),

  camera: async ({ stage }, use) => {
    await use(stage.camera);
    stage.camera.clear();
  },
});
