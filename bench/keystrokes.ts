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
const DIGITS = '56789';

/** Row n holds "row" and its number, and these digits nowhere else. */
interface Search {
  name: string;
  fill(): void;
  open(app: App): Promise<void>;
  field: string;
  /** The title of row n. */
  title(n: string): string;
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
    title: (n) => `Айл wallet-${n}`,
  },
  {
    name: '200 accounts',
    fill() {
      control.reset('accounts');
      const model = { ...control.get(`users/${uidOf('household')}`), phone: '' };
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
    title: (n) => `Row${n}`,
  },
];

/** Either key replaces the rows on the screen, which holds five: the fifth is waited for. */
const FIRST_KEY = { after: '', fifthMatch: (digit: string) => `4${digit}` };
const LATER_KEY = { after: 'row', fifthMatch: (digit: string) => `${digit}3` };

async function timeKeys(app: App, { field, title }: Search, key: typeof FIRST_KEY) {
  const times = [];
  for (const digit of DIGITS) {
    await app.field(field).fill(key.after);
    await app.text(title('2')).waitFor();
    await comeToRest(app);
    times.push(await timeKey(app, digit, title(key.fifthMatch(digit))));
  }
  return median(times);
}

async function timeSearch(app: App, search: Search): Promise<Figure> {
  await search.open(app);
  await slowDown(app);
  const first = await timeKeys(app, search, FIRST_KEY);
  const later = await timeKeys(app, search, LATER_KEY);

  return {
    name: `A keystroke in the search of ${search.name}, until its matches are painted`,
    goal: `${MOST_MS} ms at most`,
    measured: `first key ${ms(first)}, a later one ${ms(later)}`,
    met: Math.max(first, later) <= MOST_MS,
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
