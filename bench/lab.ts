import { chromium, type Browser } from '@playwright/test';

import { App } from '../e2e/support/app';
import { PHONE } from '../e2e/support/browser';
import { setUpStage, type Stage } from '../e2e/support/stage';
import { Watchdog } from '../e2e/support/watchdog';
import { buildWebBundle } from '../e2e/support/bundles';

export const CPU_SLOWDOWN = 4;

/** The production web bundle, a dev backend and a browser. */
export class Lab {
  static async open() {
    const bundle = buildWebBundle(['--source-maps']);
    const stage = await setUpStage(bundle);
    return new Lab(bundle, stage, await chromium.launch(stage.launchOptions));
  }

  private constructor(
    readonly bundle: string,
    private readonly stage: Stage,
    readonly browser: Browser,
  ) {}

  /** Lends a phone with empty storage and caches. An error in the app voids the measurement. */
  async withPhone<Result>(measure: (app: App) => Promise<Result>): Promise<Result> {
    const context = await this.browser.newContext({ ...PHONE, baseURL: this.stage.appOrigin });
    const watchdog = new Watchdog();
    const result = await measure(await App.on(context, watchdog));
    const problems = watchdog.problems();
    await context.close();
    if (problems.length > 0) throw new Error(problems.join('\n'));
    return result;
  }

  async close() {
    await this.browser.close();
    this.stage.tearDown();
  }
}

export async function slowDown({ page }: App) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
}
