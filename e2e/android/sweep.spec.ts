import { TRANSLATORS } from '@/core/language/translate';

import { control } from '../../dev-backend/control';
import { addressOf, destinationOf, type Visit } from '../sweep/visit';
import { VISITS } from '../sweep/visits';
import { keyboardFaults, layoutFaults, loadingFaults } from './inspect';
import type { Phone } from './phone/phone';
import { isField } from './phone/view';
import { expect, test } from './test';

/** How long a screen may take to arrive. One that has is not waited for. */
const PATIENCE_MS = 20_000;

/** Limits the sweep to the routes that this pattern matches. */
const ROUTES = new RegExp(process.env.ROUTES ?? '');

async function arrivalFaults(phone: Phone, visit: Visit) {
  const deadline = Date.now() + PATIENCE_MS;
  for (;;) {
    const rested = await phone.rest();
    const faults = [
      ...(rested ? [] : [`It never comes to rest ${phone.app.network.unanswered}`]),
      ...(phone.path === destinationOf(visit) ? [] : [`It leads to ${phone.path}`]),
      ...loadingFaults(phone.views),
    ];
    const threw = phone.app.runtime.errors.length > 0;
    if (faults.length === 0 || threw || Date.now() > deadline) return faults;
  }
}

async function faultsOf(phone: Phone, visit: Visit) {
  await phone.go(addressOf(visit));
  const faults = [...(await arrivalFaults(phone, visit)), ...layoutFaults(phone.views)];

  if (phone.views.some(isField)) {
    await phone.raiseKeyboard();
    faults.push(...keyboardFaults(phone.views));
    await phone.lowerKeyboard();
  }
  return [...new Set(faults)];
}

const isWanted = ({ route }: Visit) => ROUTES.test(route);

// The visits name seeded records, so listing them takes a seed. Each test then gets a fresh one.
control.reset();

for (const [who, visitsOf] of VISITS.filter(([, visitsOf]) => visitsOf().some(isWanted))) {
  for (const language of ['mn', 'en'] as const) {
    test(`the routes of ${who} in ${language}`, async ({ phone }) => {
      const visits = visitsOf().filter(isWanted);
      phone.prepare(who, { language, firstRun: who === 'visitor' });
      await phone.launch();

      for (const visit of visits) {
        const faults = await faultsOf(phone, visit);
        const errors = phone.takeErrors();
        const found = [...faults, ...errors].map((fault) => `${visit.route}: ${fault}`);
        expect.soft(found, addressOf(visit)).toEqual([]);

        // A crash takes the whole app down, and would fail every later route too.
        if (errors.length > 0) await phone.launch();
        else await visit.afterwards?.(phone, TRANSLATORS[language]);
      }
    });
  }
}
