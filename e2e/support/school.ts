import { expect } from '@playwright/test';

import { control } from '../../dev-backend/control';
import { schoolFunctions } from '../../dev-backend/functions/school/programme';
import { sessions } from '../../dev-backend/functions/school/store';
import type { App } from './app';

/** Sets the collector to work at a school of its own, and returns the session's id. */
export function startSession() {
  const school = { name: '5-р сургууль', aimagKey: 'UB', district: 'CHD' };
  control.call('collector', schoolFunctions.startCollectionSession, { school });
  return sessions.find({ status: 'open' })?.id ?? '';
}

/** Waits for cells of a totals card, each given as "label: value". */
export async function seesFigures(app: App, ...figures: string[]) {
  for (const figure of figures) await expect(app.role('group', figure)).toBeVisible();
}
