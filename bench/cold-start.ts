import { control } from '../dev-backend/control';
import { uidOf } from '../dev-backend/seed/accounts';
import type { App } from '../e2e/support/app';
import { compare, type Figure } from './figure';
import { slowDown, type Lab } from './lab';
import { timeLaunch } from './stopwatch';

const RUNS = 5;

export async function coldStart(lab: Lab): Promise<Figure[]> {
  control.reset();
  control.patch(`wallets/${uidOf('household')}`, { pointsBalance: 7531 });

  const start = (text: string, launch: (app: App) => Promise<void>) => () =>
    lab.withPhone(async (app) => {
      await slowDown(app);
      return timeLaunch(app, text, () => launch(app));
    });
  const home = start('7,531', (app) => app.signIn('household'));
  const intro = start('Vel — mora', (app) => app.open('/', { firstRun: true }));

  return [
    {
      name: 'Cold start to a household’s home, against the signed-out intro',
      ...(await compare(home, intro, RUNS, 1.5)),
      basis: `Empty caches, until the home shows its points from the server; ${RUNS} runs each`,
    },
  ];
}
