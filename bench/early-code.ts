import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';

import { control } from '../dev-backend/control';
import type { Who } from '../dev-backend/seed/accounts';
import type { App } from '../e2e/support/app';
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

/** The app's files of which the browser has run any code, read from its coverage report. */
async function evaluatedFiles(lab: Lab, app: App) {
  const files = new Set<string>();
  for (const { url, source = '', functions } of await app.page.coverage.stopJSCoverage()) {
    if (!url.endsWith('.js')) continue;
    const mapFile = join(lab.bundle, `${new URL(url).pathname}.map`);
    const map = new SourceMap(JSON.parse(readFileSync(mapFile, 'utf8')));
    const lineStarts = [0, ...[...source.matchAll(/\n/g)].map(({ index }) => index + 1)];

    for (const { ranges } of functions) {
      const [whole] = ranges;
      if (!whole?.count) continue;
      // A module's wrapper is mapped to its file only from within, so the end is what tells.
      const offset = whole.endOffset - 1;
      const line = lineStarts.findLastIndex((start) => start <= offset);
      const origin = map.findEntry(line, offset - (lineStarts[line] ?? 0));
      // A module without mappings would be taken for the one before it.
      if (!('originalSource' in origin) || origin.generatedLine !== line) continue;
      files.add(String(origin.originalSource).replace(/^\/src\/|\.tsx?$/g, ''));
    }
  }
  return files;
}

export async function earlyCode(lab: Lab): Promise<Figure[]> {
  control.reset();
  const routes = readdirSync(ROUTES, { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith('.tsx') && !file.endsWith('_layout.tsx') && file !== START_ROUTE,
  );
  const early = new Set<string>();

  for (const [opened, who] of STARTS) {
    const evaluated = await lab.withPhone(async (app) => {
      await app.page.coverage.startJSCoverage();
      await (who ? app.signIn(who) : app.open('/', { firstRun: true }));
      await (who ? app.role('navigation') : app.text('Vel — mora')).waitFor();
      await comeToRest(app);
      return evaluatedFiles(lab, app);
    });
    // Taking out the open screen also proves that the report can see one.
    for (const file of filesOf(opened)) {
      if (!evaluated.delete(file)) throw new Error(`The coverage report lacks ${file}.`);
    }
    for (const file of routes.flatMap(filesOf)) if (evaluated.has(file)) early.add(file);
  }

  return [
    {
      name: 'Code of a screen evaluated before its route is opened',
      goal: 'none',
      measured: [...early].join(', ') || 'none',
      met: early.size === 0,
      basis: `Coverage of the route files and their screens, at the intro and each role’s home`,
    },
  ];
}
