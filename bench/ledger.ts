import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import type { App } from '../e2e/support/app';
import { openConsole } from '../e2e/support/console';
import { compare, median, ms, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { comeToRest, timeKey, timePress } from './stopwatch';

const RUNS = 5;
const MOST_MS = 100;
const WALLETS = 200;
const NEWEST_AMOUNT = '+₮ 123,456';

/** This week's entries, behind a hundred later ones that keep them out of the live list. */
function fill(count: number) {
  const put = (n: number, fields: object) => {
    const walletUid = `wallet-${n % WALLETS}`;
    const entry = { type: 'order_credit', amountMnt: 950, platformFeeMnt: 50, walletUid };
    control.put(`users/${walletUid}`, { displayName: `Айл ${walletUid}` });
    control.put(`wallets/${walletUid}/transactions/row${n}`, { ...entry, ...fields });
  };
  for (let n = 1; n <= 100; n += 1) put(count + n, { createdAt: ago({ days: -2 }) });
  put(1, { createdAt: ago({ minutes: 1 }), amountMnt: 123_456 });
  for (let n = 2; n <= count; n += 1) put(n, { createdAt: ago({ minutes: n }) });
}

function onLedger<Result>(lab: Lab, count: number, measure: (app: App) => Promise<Result>) {
  control.reset('accounts');
  transact(() => fill(count));
  return lab.withPhone(async (app) => {
    await openConsole(app, '/admin/transactions');
    await app.sees(/^Айл /);
    await comeToRest(app);
    await slowDown(app);
    return measure(app);
  });
}

const firstPaint = (app: App) => timePress(app, 'Last 7 days', NEWEST_AMOUNT);

/** Each digit after "row" leaves 111 other rows of the thousand. */
async function keystrokes(app: App) {
  const search = app.field('Type, amount, account, name, link…');
  await app.press('Last 7 days');
  const times = [];
  for (const digit of '23456789') {
    await search.fill('row');
    await app.sees('1000');
    await comeToRest(app);
    times.push(await timeKey(app, digit, 'Total entries111'));
  }
  return {
    typed: median(times.map(([typed]) => typed)),
    listed: median(times.map(([, listed]) => listed)),
  };
}

export async function ledger(lab: Lab): Promise<Figure[]> {
  const rows = (count: number) => () => onLedger(lab, count, firstPaint);
  const paint = await compare(rows(1000), rows(20), RUNS, 2);
  const { typed, listed } = await onLedger(lab, 1000, keystrokes);

  return [
    {
      name: 'First paint of the staff ledger with 1,000 rows, against 20',
      ...paint,
      basis: `From the press on a range until its first rows; ${RUNS} runs each`,
    },
    {
      name: 'A keystroke in the search of 1,000 ledger rows',
      goal: `${MOST_MS} ms at most`,
      measured: `${ms(typed)} (its matching rows: ${ms(listed)})`,
      met: typed <= MOST_MS,
      basis: 'Until the field shows the key, and until the list does, every row new; 8 keystrokes',
    },
  ];
}
