import { setTimeout as sleep } from 'node:timers/promises';

import { control } from '../dev-backend/control';
import { allows } from '../dev-backend/engine/access';
import { openListens } from '../dev-backend/wire/database/listen';
import type { App } from '../e2e/support/app';
import type { Figure } from './figure';
import type { Lab } from './lab';

const ROUNDS = 50;
const STEADY_MS = 1000;

const TABS = ['Дахивар нөөцийн цэг', 'Хэтэвч', 'Түүх', 'Нүүр'];
const PAGES = ['Дэлгүүр', 'Мэдээ мэдээлэл', 'Профайл'];

async function goRound(app: App) {
  for (const tab of TABS) await app.role('navigation').getByRole('button', { name: tab }).click();
  for (const page of PAGES) {
    await app.press(page);
    await app.press('Буцах');
  }
}

/** The paths that the server sees followed, once they have stopped changing. */
async function steadyListens() {
  let before;
  do {
    before = openListens();
    await sleep(STEADY_MS);
  } while (String(before) !== String(openListens()));
  return before;
}

const isPublic = (path: string) =>
  allows('read', { viewer: undefined, path: path.split('/'), fields: undefined });

export function subscriptions(lab: Lab): Promise<Figure[]> {
  control.reset();
  return lab.withPhone(async (app) => {
    await app.signIn('household');
    await goRound(app);
    const first = (await steadyListens()).length;
    for (let round = 2; round <= ROUNDS; round += 1) await goRound(app);
    const last = (await steadyListens()).length;

    // The server would end a leaked read by refusing it. Left unanswered, it stays to be counted.
    openListens()
      .filter((path) => !isPublic(path))
      .forEach((path) => control.holdRead(path));
    await app.press('Профайл');
    await app.press('Гарах');
    await app.role('dialog').getByRole('button', { name: 'Гарах' }).click();
    await app.isAt('/signup');
    const left = (await steadyListens()).filter((path) => !isPublic(path));

    return [
      {
        name: `Live subscriptions after ${ROUNDS} rounds, against after the first`,
        goal: 'the same',
        measured: `${last} against ${first}`,
        met: last === first,
        basis: `A household’s ${TABS.length} tabs and ${PAGES.length} pages, counted by the server`,
      },
      {
        name: 'Subscriptions on an account’s data after sign-out',
        goal: 'none',
        measured: left.join(', ') || 'none',
        met: left.length === 0,
        basis: 'After those rounds, every read that needs a sign-in',
      },
    ];
  });
}
