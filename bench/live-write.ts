import { fmtMnt, groupDigits } from '@/core/format/numbers';

import { control } from '../dev-backend/control';
import { transact } from '../dev-backend/engine/store';
import { bookMoney } from '../dev-backend/ledger';
import { uidOf } from '../dev-backend/seed/accounts';
import type { App } from '../e2e/support/app';
import { openConsole } from '../e2e/support/console';
import { median, ms, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { comeToRest, timeChange } from './stopwatch';

const WRITES = 11;
const MOST_MS = 100;
const STEP = 1001;

const uid = uidOf('household');
const setWallet = (fields: { balanceMnt?: number; pointsBalance?: number }) =>
  control.patch(`wallets/${uid}`, fields);
const credit = (amountMnt: number) =>
  transact(() => bookMoney(uid, { type: 'dropoff_credit', amountMnt }));

/** The sum of the rising amounts up to this one. */
const balanceAfter = (amount: number) => (amount * (amount / STEP + 1)) / 2;

/** Makes writes with rising amounts, each of which must bring `texts(amount)` to the screen. */
async function timeWrites(
  app: App,
  write: (amount: number) => void,
  texts: (amount: number) => string[],
) {
  await slowDown(app);
  const times = [];
  for (let amount = STEP; amount <= WRITES * STEP; amount += STEP) {
    await comeToRest(app);
    times.push(await timeChange(app, texts(amount), () => write(amount)));
  }
  return median(times);
}

async function onFloor(app: App) {
  await app.signIn('household');
  await app.text('Floor: 0').waitFor();
  return timeWrites(
    app,
    (pointsBalance) => setWallet({ pointsBalance }),
    (points) => [groupDigits(points)],
  );
}

async function onWallet(app: App) {
  await app.signIn('household');
  await app.button('Хэтэвч').click();
  await app.text(fmtMnt(0)).first().waitFor();
  return timeWrites(app, credit, (amount) => [`+ ${fmtMnt(amount)}`, fmtMnt(balanceAfter(amount))]);
}

async function onLedger(app: App) {
  await openConsole(app, '/admin/transactions');
  await app.role('listitem').first().waitFor();
  return timeWrites(app, credit, (amount) => [`+${fmtMnt(amount)}`]);
}

export async function liveWrite(lab: Lab): Promise<Figure[]> {
  function measure(...phone: Parameters<typeof lab.withPhone<number>>) {
    control.reset();
    setWallet({ balanceMnt: 0, pointsBalance: 0 });
    return lab.withPhone(...phone);
  }
  const floor = await measure(onFloor, 'floor');
  const figure = (place: string, time: number): Figure => ({
    name: `A credit on the server, until painted in ${place}`,
    goal: `${MOST_MS} ms at most`,
    measured: `${ms(time)} (the floor: ${ms(floor)})`,
    met: time <= MOST_MS,
  });

  return [
    figure('a wallet', await measure(onWallet)),
    figure('the staff ledger', await measure(onLedger)),
  ];
}
