import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import type { Fields } from '../dev-backend/engine/values';
import { uidOf, type Who } from '../dev-backend/seed/accounts';
import { seededOrderId, seededSettlementId } from '../dev-backend/seed/orders/ids';
import type { App } from '../e2e/support/app';
import { alternate, median, ratio, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { timeWithSdk } from './sdk-time';
import { fillLedger, openLedger } from './staff-ledger';
import { comeToRest, timePress } from './stopwatch';

const RUNS = 5;
const MOST_TIMES = 1.3;

interface List {
  name: string;
  /** Resets the backend to this many rows. */
  fill(count: number): void;
  /** Starts the app where `button` is. */
  open(app: App): Promise<void>;
  /** Its press reads the rows. */
  button: string;
  /** A text that is on the screen only with the rows. */
  text(count: number): string;
}

/** Replaces the seeded documents of the model's collection by copies of it. */
function multiply(modelPath: string, count: number, vary: (n: number) => Fields) {
  control.reset();
  const model = control.get(modelPath);
  const [collection = ''] = modelPath.split('/');
  transact(() => {
    control.clear(collection);
    for (let n = 1; n <= count; n += 1) {
      control.put(`${collection}/row-${n}`, { ...model, ...vary(n) });
    }
  });
}

const homeOf = (who: Who) => async (app: App) => {
  await app.signIn(who);
  // The second match is the shop's section, which appears once the home's slowest read has loaded.
  await app.text('Дэлгүүр').nth(1).waitFor();
};

export const DISCOVERY: List = {
  name: 'discovery',
  fill: (count) =>
    multiply(`pickupOrders/${seededOrderId('org2Open')}`, count, (n) => ({
      requesterName: `Айл ${n}.`,
      location: { latitude: 47.95 + n / 2000, longitude: 106.92 },
    })),
  open: homeOf('center'),
  button: 'Захиалга авах',
  text: () => 'Айл 1.',
};

export const HISTORY: List = {
  name: 'history',
  fill(count) {
    multiply(`dropoffs/${seededSettlementId('walkInRated')}`, count, (n) => ({
      userId: uidOf('household'),
      createdAt: ago({ hours: n * 8 }),
    }));
    control.clear('verifications');
  },
  open: homeOf('household'),
  button: 'Түүх',
  text: (count) => `${count} бичлэг`,
};

export const LEDGER: List = {
  name: 'the staff ledger',
  fill: fillLedger,
  open: openLedger,
  button: 'Last 7 days',
  text: () => '+₮ 123,400',
};

function firstPaint(lab: Lab, list: List, count: number) {
  list.fill(count);
  return lab.withPhone(async (app) => {
    await list.open(app);
    await comeToRest(app);
    await slowDown(app);
    return timeWithSdk(lab, app, () => timePress(app, list.button, list.text(count)));
  });
}

export const longList =
  (list: List) =>
  async (lab: Lab): Promise<Figure[]> => {
    const rows = (count: number) => () => firstPaint(lab, list, count);
    const [long, short] = await alternate(RUNS, rows(1000), rows(20));
    const whole = (runs: typeof long) => median(runs.map((run) => run.whole));
    const own = (runs: typeof long) => median(runs.map((run) => run.whole - run.sdk));

    return [
      {
        name: `First paint of ${list.name}, 1,000 rows against 20, less the database SDK`,
        goal: `${MOST_TIMES} times at most`,
        measured: `${ratio(own(long), own(short))}; with it, ${ratio(whole(long), whole(short))}`,
        met: own(long) / own(short) <= MOST_TIMES,
      },
    ];
  };
