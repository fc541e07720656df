import { control } from '../dev-backend/control';
import { uidOf } from '../dev-backend/seed/accounts';
import type { Build } from './builds';
import { alternate, median, ratio, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { timeLaunch } from './stopwatch';

const RUNS = 9;
const MOST_TIMES = 1.25;
const POINTS = '7,531';

export async function coldStart(lab: Lab): Promise<Figure[]> {
  control.reset();
  control.patch(`wallets/${uidOf('household')}`, { pointsBalance: 7531 });

  const start = (build: Build) => () =>
    lab.withPhone(async (app) => {
      await slowDown(app);
      return timeLaunch(app, POINTS, () => app.signIn('household'));
    }, build);
  const times = await alternate(RUNS, start('app'), start('home'));
  const [app, home] = [median(times[0]), median(times[1])];

  return [
    {
      name: 'Cold start to a household’s painted home, against that home alone',
      goal: `${MOST_TIMES} times at most`,
      measured: ratio(app, home),
      met: app / home <= MOST_TIMES,
    },
  ];
}
