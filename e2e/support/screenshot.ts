// npm run screenshot -- [--en] [--first-run] [--height 1600] [--out FOLDER] org:/org/orders /login …
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { chromium } from '@playwright/test';

import { control } from '../../dev-backend/control';
import { ACCOUNTS } from '../../dev-backend/seed/accounts';
import { App } from './app';
import { PHONE } from './browser';
import { setUpStage } from './stage';
import { Watchdog } from './watchdog';
import { buildWebBundle } from './bundles';

const { values: flags, positionals: targets } = parseArgs({
  allowPositionals: true,
  options: {
    en: { type: 'boolean' },
    'first-run': { type: 'boolean' },
    height: { type: 'string' },
    out: { type: 'string' },
  },
});

function readTarget(target: string) {
  const [, handle, path = '/'] = /^(?:(\w+):?)?(\/.*)?$/.exec(target) ?? [];
  const account = Object.entries(ACCOUNTS).find(([name]) => name === handle)?.[1];
  if (handle && !account) throw new Error(`Choose from: ${Object.keys(ACCOUNTS).join(', ')}.`);
  return { account, path, name: `${target}${flags.en ? '-en' : ''}`.match(/\w+/g)?.join('-') };
}

async function main() {
  const shots = targets.map(readTarget);
  const folder = flags.out ?? join(tmpdir(), `velmora-screenshots-${process.pid}`);
  const options = { language: flags.en ? 'en' : 'mn', firstRun: flags['first-run'] } as const;
  const viewport = { ...PHONE.viewport, height: Number(flags.height) || PHONE.viewport.height };

  const stage = await setUpStage(buildWebBundle());
  const browser = await chromium.launch(stage.launchOptions);
  control.reset();

  for (const { account, path, name = 'start' } of shots) {
    const context = await browser.newContext({ ...PHONE, viewport, baseURL: stage.appOrigin });
    const watchdog = new Watchdog();
    const app = await App.on(context, watchdog);
    await (account ? app.signIn(account, path, options) : app.open(path, options));

    const file = join(folder, `${name}.png`);
    await app.screenshot(file);
    console.log(`${file} (at ${new URL(app.page.url()).pathname})`, ...watchdog.problems());
    await context.close();
  }

  await browser.close();
  stage.tearDown();
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
