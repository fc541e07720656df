import { defineConfig } from '@playwright/test';

import { PHONE } from './e2e/support/browser';

// A folder for each run, so that several people can test in one checkout. Workers inherit it.
process.env.E2E_RUN ??= String(process.pid);

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.spec.ts',
  testIgnore: ['e2e/sweep/**', 'e2e/android/**'],
  outputDir: `test-results/${process.env.E2E_RUN}`,
  globalSetup: './e2e/support/global-setup.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A journey that passes only the second time is listed as flaky, to be mended.
  retries: process.env.CI ? 1 : 0,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: { ...PHONE, actionTimeout: 10_000, screenshot: 'only-on-failure' },
});
