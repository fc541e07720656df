import { fmtMnt } from '@/core/format/numbers';

import { control } from '../dev-backend/control';
import { transact } from '../dev-backend/engine/store';
import { bookMoney } from '../dev-backend/ledger';
import { uidOf } from '../dev-backend/seed/accounts';
import { median, ms, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { comeToRest, timeChange } from './stopwatch';

const WRITES = 15;
const MOST_MS = 100;
const CREDIT_MNT = 1001;

export async function liveWrite(lab: Lab): Promise<Figure[]> {
  const uid = uidOf('household');
  control.reset();
  control.patch(`wallets/${uid}`, { balanceMnt: 0 });
  const credit = () =>
    transact(() => bookMoney(uid, { type: 'dropoff_credit', amountMnt: CREDIT_MNT }));

  const time = await lab.withPhone(async (app) => {
    await app.signIn('household');
    await app.press('Хэтэвч');
    await app.sees(fmtMnt(0));
    await slowDown(app);
    const times = [];
    for (let write = 1; write <= WRITES; write += 1) {
      await comeToRest(app);
      times.push(await timeChange(app, fmtMnt(write * CREDIT_MNT), credit));
    }
    return median(times);
  });

  return [
    {
      name: 'A server write until it is painted',
      goal: `${MOST_MS} ms at most`,
      measured: ms(time),
      met: time <= MOST_MS,
      basis: `A credit (new balance and new row) on the open wallet, over loopback; ${WRITES} writes`,
    },
  ];
}
