/*
 * Supplies the Android tests with a `phone`. One backend, bundle, manifest and layout serve all
 * tests of a worker, while the backend's data is reset and a new `Phone` made for each test.
 * Afterwards the phone is switched off and leftover errors are checked.
 */
import { test as base, expect } from '@playwright/test';
import { loadYoga } from 'yoga-layout/load';

import { control } from '../../dev-backend/control';
import { startServer } from '../../dev-backend/wire/server';
import type { Installation } from './phone/app-process';
import { loadBundle } from './phone/bundle';
import { createLayout } from './phone/layout';
import { Phone } from './phone/phone';

export { expect };

export const test = base.extend<{ phone: Phone }, { installation: Installation }>({
  installation: [
    async ({}, use) => {
      const backend = await startServer(0);
      await use({
        bundle: loadBundle(process.env.ANDROID_BUNDLE ?? ''),
        manifest: JSON.parse(process.env.ANDROID_MANIFEST ?? ''),
        layout: createLayout(await loadYoga()),
        backendPort: backend.port,
      });
      backend.stop();
    },
    { scope: 'worker' },
  ],

  phone: async ({ installation }, use) => {
    control.reset();
    const phone = new Phone(installation);
    await use(phone);
    phone.switchOff();
    // Runs after the test body, so a test whose own checks passed can still fail here.
    expect([...phone.takeErrors(), ...control.defects()], 'errors along the way').toEqual([]);
  },
});
