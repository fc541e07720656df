import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';

import type * as Router from 'expo-router/build/global-state/router';
import type * as RouterStore from 'expo-router/build/global-state/store';

import type * as CreateNav from '@/core/navigation/create-nav';

/** The few modules that the tests reach into. */
export interface Modules {
  router: typeof Router;
  routerStore: typeof RouterStore;
  createNav: typeof CreateNav;
}

/** A production bundle numbers its modules, so each is known by a piece of its code. */
const MARKS: Record<keyof Modules, string> = {
  router: 'exports.router = {',
  routerStore: 'exports.store = {',
  createNav: 'function createNav(',
};

/** Compiles the script of an Android export once, for any number of phones. */
export function loadBundle(exportFolder: string) {
  const folder = join(exportFolder, '_expo/static/js/android');
  const filename = join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? '');
  const source = readFileSync(filename, 'utf8');

  return {
    script: new Script(source, { filename }),
    moduleId(name: keyof Modules): number {
      const start = source.indexOf(MARKS[name]);
      const id = start >= 0 && /\n\},(\d+),\[/.exec(source.slice(start))?.[1];
      if (!id) throw new Error(`No module of the bundle holds: ${MARKS[name]}`);
      return Number(id);
    },
  };
}

export type Bundle = ReturnType<typeof loadBundle>;
