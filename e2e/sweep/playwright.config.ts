import { defineConfig } from '@playwright/test';

import journeys from '../../playwright.config';

// Only a development bundle reports React's warnings and texts outside a <Text>.
process.env.E2E_DEV = '1';

export default defineConfig(journeys, {
  testDir: '.',
  testIgnore: [],
  outputDir: `../../${journeys.outputDir}`,
  globalSetup: '../support/global-setup.ts',
  // One test walks through all of an account's routes.
  timeout: 300_000,
});
