import { setTimeout as sleep } from 'node:timers/promises';

import { control } from '../dev-backend/control';
import { allows } from '../dev-backend/engine/access';
import { openListens } from '../dev-backend/wire/database/listen';
import type { App } from '../e2e/support/app';
import { choose, openConsole } from '../e2e/support/console';
import type { Figure } from './figure';
import type { Lab } from './lab';

const ROUNDS = 50;
const STEADY_MS = 1000;

interface Walk {
  name: string;
  /** Starts the app, and opens whatever then stays open for good. */
  start(app: App): Promise<void>;
  goRound(app: App): Promise<void>;
  signOut(app: App): Promise<void>;
}

async function visitTabs(app: App) {
  for (const name of ['Дахивар нөөцийн цэг', 'Хэтэвч', 'Түүх', 'Нүүр']) {
    await app.role('navigation').getByRole('button', { name }).click();
  }
}

const HOUSEHOLD: Walk = {
  name: 'A household’s',
  async start(app) {
    await app.signIn('household');
    await visitTabs(app);
  },
  async goRound(app) {
    await visitTabs(app);
    for (const page of ['Дэлгүүр', 'Мэдээ мэдээлэл', 'Профайл']) {
      await app.press(page);
      await app.press('Буцах');
    }
  },
  async signOut(app) {
    await app.press('Профайл');
    await app.press('Гарах');
    await app.answer('Гарах');
  },
};

const STAFF: Walk = {
  name: 'Staff’s',
  async start(app) {
    await openConsole(app);
    await app.button('Menu').waitFor();
  },
  async goRound(app) {
    for (const page of ['Users', 'Transactions']) await choose(app, page);
    await app.press('Back');
  },
  signOut: (app) => choose(app, 'Log out'),
};

/** The paths that the server sees followed, once they have stopped changing. */
async function steadyListens() {
  let before;
  do {
    before = openListens();
    await sleep(STEADY_MS);
  } while (String(before) !== String(openListens()));
  return before;
}

const isPrivate = (path: string) =>
  !allows('read', { viewer: undefined, path: path.split('/'), fields: undefined });

async function countLeaks(app: App, walk: Walk): Promise<Figure> {
  // The SDK merges equal reads, so a page that leaks adds to the count only on its first visit.
  await walk.start(app);
  const first = (await steadyListens()).length;
  for (let round = 1; round <= ROUNDS; round += 1) await walk.goRound(app);
  const last = await steadyListens();

  // The server would end a leaked read by refusing it. Held instead, it stays open to be counted.
  last.filter(isPrivate).forEach((path) => control.holdRead(path));
  await walk.signOut(app);
  await app.isAt('/signup');
  const left = (await steadyListens()).filter(isPrivate);

  const gained = last.length - first;
  return {
    name: `${walk.name} subscriptions left over by ${ROUNDS} rounds; after sign-out`,
    goal: 'none; none',
    measured: `${gained || 'none'} (${last.length} open); ${left.join(', ') || 'none'}`,
    met: gained <= 0 && left.length === 0,
  };
}

export async function subscriptions(lab: Lab): Promise<Figure[]> {
  const figures = [];
  for (const walk of [HOUSEHOLD, STAFF]) {
    control.reset();
    figures.push(await lab.withPhone((app) => countLeaks(app, walk)));
  }
  return figures;
}
