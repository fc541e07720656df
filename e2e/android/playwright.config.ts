import { defineConfig } from '@playwright/test';

import journeys from '../../playwright.config';
import { PHONE } from '../support/browser';

// The app runs in the workers' own processes, which inherit this. No browser is started.
process.env.TZ = PHONE.timezoneId;

export default defineConfig(journeys, {
  testDir: '.',
  testIgnore: [],
  outputDir: `../../${journeys.outputDir}`,
  globalSetup: './global-setup.ts',
  // One test walks through all of an account's routes.
  timeout: 300_000,
  expect: { timeout: 20_000 },
});
