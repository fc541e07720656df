import { settings } from '@/settings';

import { newId } from './ids';
import { refuse } from './refusal';

if (!settings.devBackend) {
  throw new Error('The settings name a hosted project, so there is no dev backend to run.');
}

/** The settings of the dev backend. */
export const config = {
  /** Where the app looks for this server. Every link that it hands out starts with `origin`. */
  origin: settings.devBackend.origin,
  port: settings.devBackend.port,
  /** The password of every seeded account. */
  password: process.env.DEV_BACKEND_PASSWORD || `Demo-${newId(6)}7`,
  /** In test mode, payments may be simulated in place of going through the checkout page. */
  testMode: process.env.DEV_BACKEND_TEST_MODE === '1',
};

/** Guards the `devSimulate…` functions. */
export function requireTestMode(): void {
  if (!config.testMode) refuse('permission-denied', 'Туршилтын горим идэвхгүй байна.');
}
