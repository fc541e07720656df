import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import { uidOf } from '../dev-backend/seed/accounts';
import type { App } from '../e2e/support/app';
import { openConsole } from '../e2e/support/console';
import { median, ms, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { fillLedger, openLedger } from './staff-ledger';
import { comeToRest, timeKey } from './stopwatch';

const MOST_MS = 100;
const DIGITS = '3456789';

/** Every row holds "row" and its number, so a digit after that brings other rows to the screen. */
interface Search {
  name: string;
  fill(): void;
  open(app: App): Promise<void>;
  field: string;
  /** The count of matches before the digit, and after it. */
  before: string;
  after: string;
}

const SEARCHES: Search[] = [
  {
    name: '1,000 ledger rows',
    fill: () => fillLedger(1000),
    async open(app) {
      await openLedger(app);
      await app.press('Last 7 days');
    },
    field: 'Type, amount, account, name, link…',
    before: '1000',
    after: 'Total entries111',
  },
  {
    name: '200 accounts',
    fill() {
      control.reset('accounts');
      const model = control.get(`users/${uidOf('household')}`);
      transact(() => {
        for (let n = 1; n <= 200; n += 1) {
          // The list takes the first 200 ids, and these sort before the seed's.
          const account = { ...model, displayName: `Row${n}`, createdAt: ago({ hours: n }) };
          control.put(`users/0-${n}`, account);
        }
      });
    },
    open: (app) => openConsole(app, '/admin/users'),
    field: 'Name, email, phone, UID…',
    before: '200 / 200 users',
    after: '11 / 200 users',
  },
];

async function timeSearch(app: App, { name, open, field, before, after }: Search): Promise<Figure> {
  await open(app);
  await slowDown(app);
  const times = [];
  for (const digit of DIGITS) {
    await app.field(field).fill('row');
    await app.text(before).waitFor();
    await comeToRest(app);
    times.push(await timeKey(app, digit, after));
  }
  const typed = median(times.map(([inField]) => inField));
  const listed = median(times.map(([, inList]) => inList));

  return {
    name: `A keystroke in the search of ${name}, until painted`,
    goal: `${MOST_MS} ms at most`,
    measured: `${ms(typed)} (its matches: ${ms(listed)})`,
    met: typed <= MOST_MS,
  };
}

export async function keystrokes(lab: Lab): Promise<Figure[]> {
  const figures = [];
  for (const search of SEARCHES) {
    search.fill();
    figures.push(await lab.withPhone((app) => timeSearch(app, search)));
  }
  return figures;
}
