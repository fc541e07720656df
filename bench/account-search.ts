import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import { openConsole } from '../e2e/support/console';
import { median, ms, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { comeToRest, timeKey } from './stopwatch';

const RUNS = 5;
const ACCOUNTS = 200;
const GOAL_MS = 100;

/** Each keystroke, and how many accounts are left after it. Most bring rows that were not shown. */
const KEYS = [
  ['z', 100],
  ['1', 10],
  ['Backspace', 100],
] as const;

function fillAccounts() {
  const model = control.get('users/household');
  control.list('users').forEach(({ id }) => id === 'admin' || control.remove(`users/${id}`));
  for (let n = 0; n < ACCOUNTS - 1; n += 1) {
    const email = `${n % 2 === 0 ? 'z' : 'q'}${(n / 2) % 10}-${n}@example.mn`;
    control.put(`users/row-${n}`, { ...model, email, createdAt: ago({ hours: n }) });
  }
}

export async function accountSearch(lab: Lab): Promise<Figure[]> {
  control.reset('accounts');
  transact(fillAccounts);

  const times = await lab.withPhone(async (app) => {
    await openConsole(app, '/admin/users');
    await app.text(`${ACCOUNTS} users`).waitFor();
    const field = app.field('Name, email, phone, UID…');
    await slowDown(app);

    const taken = KEYS.map((): [typed: number, narrowed: number][] => []);
    for (let run = 0; run < RUNS; run += 1) {
      await field.fill('');
      for (const [index, [key, left]] of KEYS.entries()) {
        await comeToRest(app);
        taken[index]?.push(await timeKey(app, key, `${left} / ${ACCOUNTS} users`));
      }
    }
    return taken;
  });
  const typed = times.map((runs) => median(runs.map(([time]) => time)));
  const narrowed = times.map((runs) => median(runs.map(([, time]) => time)));

  return [
    {
      name: `A keystroke in the search of ${ACCOUNTS} accounts`,
      goal: `${GOAL_MS} ms at most`,
      measured: `${typed.map(ms).join(', ')} (the list follows at ${narrowed.map(ms).join(', ')})`,
      met: Math.max(...typed) <= GOAL_MS,
      basis: `Until the field shows it: a first letter, a second, and deleting that; ${RUNS} runs each`,
    },
  ];
}
