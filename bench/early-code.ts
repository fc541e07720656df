import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { control } from '../dev-backend/control';
import type { Who } from '../dev-backend/seed/accounts';
import type { DeviceOptions } from '../e2e/support/device-storage';
import type { Figure } from './figure';
import type { Lab } from './lab';
import { comeToRest } from './stopwatch';

const ROUTES = join(__dirname, '../src/app');

/** The route at which each start ends, and who is signed in. */
const STARTS: [route: string, who?: Who][] = [
  ['intro.tsx'],
  ['user/(tabs)/index.tsx', 'household'],
  ['org/(tabs)/index.tsx', 'org'],
  ['ctr/(tabs)/index.tsx', 'center'],
  ['child/(tabs)/index.tsx', 'pupil'],
  ['collector/(tabs)/index.tsx', 'collector'],
  ['admin/index.tsx', 'admin'],
];

/** Every start passes through this one. */
const START_ROUTE = 'index.tsx';

/** A route's file and the screens that it imports, without their extensions. */
function filesOf(route: string): string[] {
  const screens = readFileSync(join(ROUTES, route), 'utf8').match(
    /(?<='@\/)(features|admin)\/[^']+/g,
  );
  return [`app/${route.replace(/\.tsx$/, '')}`, ...(screens ?? [])];
}

/** The app's files of which a start has run any code, by the browser's coverage report. */
function evaluatedAtStart(lab: Lab, who: Who | undefined, language: DeviceOptions['language']) {
  return lab.withPhone(async (app) => {
    await app.page.coverage.startJSCoverage();
    await (who ? app.signIn(who, '/', { language }) : app.open('/', { language, firstRun: true }));
    const home = app.role('navigation').or(app.button(/^(Цэс|Menu)$/));
    await (who ? home : app.text('Vel — mora')).waitFor();
    await comeToRest(app);

    const scripts = await app.page.coverage.stopJSCoverage();
    const files = scripts
      .filter(({ url }) => url.endsWith('.js'))
      .flatMap(({ functions }) => functions)
      .flatMap(({ ranges: [whole] }) => (whole?.count ? lab.modules.at(whole.startOffset) : []));
    return files.map((file) => file.replace(/^\/src\/|\.tsx?$/g, ''));
  });
}

/** The router loads every layout. The console's is one line that names the shell's plain stack. */
const isConsole = (file: string) => /(^|\/)admin\//.test(file) && file !== 'app/admin/_layout';

const noneOf = (files: Set<string>) => ({
  goal: 'none',
  measured: [...files].join(', ') || 'none',
  met: files.size === 0,
});

export async function earlyCode(lab: Lab): Promise<Figure[]> {
  control.reset();
  const screenFiles = readdirSync(ROUTES, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx') && !file.endsWith('_layout.tsx'))
    .filter((file) => file !== START_ROUTE)
    .flatMap(filesOf);
  const early = new Set<string>();
  const ofConsole = new Set<string>();

  for (const [opened, who] of STARTS) {
    const starts = [await evaluatedAtStart(lab, who, 'mn'), await evaluatedAtStart(lab, who, 'en')];
    const evaluated = new Set(starts.flat());
    if (who !== 'admin') [...evaluated].filter(isConsole).forEach((file) => ofConsole.add(file));
    // The open screen is expected to have run. Requiring that proves that the report can detect
    // one.
    for (const file of filesOf(opened)) {
      if (!evaluated.delete(file)) throw new Error(`The coverage report lacks ${file}.`);
    }
    screenFiles.filter((file) => evaluated.has(file)).forEach((file) => early.add(file));
  }

  return [
    { name: 'Console code evaluated at a visitor’s or a member’s start', ...noneOf(ofConsole) },
    { name: 'Code of a screen evaluated before its route is opened', ...noneOf(early) },
  ];
}
