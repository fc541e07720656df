import { chromium, type Browser } from '@playwright/test';

import { App } from '../e2e/support/app';
import { serveApp } from '../e2e/support/app-server';
import { PHONE } from '../e2e/support/browser';
import { buildWebBundle } from '../e2e/support/bundles';
import { setUpStage } from '../e2e/support/stage';
import { Watchdog } from '../e2e/support/watchdog';
import { exportBuild, type Build } from './builds';
import { BundleModules } from './bundle-modules';

export const CPU_SLOWDOWN = 4;

/** The production web bundles of the app and its yardsticks, a dev backend and a browser. */
export class Lab {
  static async open() {
    const bundle = buildWebBundle(['--source-maps']);
    const floor = await serveApp(exportBuild('floor', 'web'));
    const home = await serveApp(exportBuild('home', 'web'));
    const stage = await setUpStage(bundle);
    const browser = await chromium.launch(stage.launchOptions);

    const origins = { app: stage.appOrigin, floor: floor.origin, home: home.origin };
    return new Lab(new BundleModules(bundle), browser, origins, async () => {
      await browser.close();
      floor.stop();
      home.stop();
      stage.tearDown();
    });
  }

  private constructor(
    readonly modules: BundleModules,
    readonly browser: Browser,
    private readonly origins: Record<Build, string>,
    readonly close: () => Promise<void>,
  ) {}

  /**
   * Runs `measure` on a phone with empty storage and caches. An error in the app voids the result.
   */
  async withPhone<Result>(measure: (app: App) => Promise<Result>, build: Build = 'app') {
    const context = await this.browser.newContext({ ...PHONE, baseURL: this.origins[build] });
    const watchdog = new Watchdog();
    const result = await measure(await App.on(context, watchdog));
    const problems = watchdog.problems();
    await context.close();
    if (problems.length > 0) throw new Error(problems.join('\n'));
    return result;
  }
}

export const devToolsOf = ({ page }: App) => page.context().newCDPSession(page);

export async function slowDown(app: App) {
  const devTools = await devToolsOf(app);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
}
