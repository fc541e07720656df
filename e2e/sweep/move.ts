import type * as ExpoRouter from 'expo-router';

import type * as CreateNav from '@/core/navigation/create-nav';

type Modules = {
  'node_modules/expo-router/build/index.js': typeof ExpoRouter;
  'src/core/navigation/create-nav.ts': typeof CreateNav;
};

/** The bundler's module loader. In a development bundle it knows each module's file. */
declare const __r: {
  <File extends keyof Modules>(id: number): Modules[File];
  getModules(): Map<number, { verboseName: string }>;
};

/** Runs inside the page: moves the app to an address the way its own screens do, without a restart. */
export function moveTo(address: string) {
  function load<File extends keyof Modules>(file: File) {
    const found = [...__r.getModules()].find(([, { verboseName }]) => verboseName === file);
    if (!found) throw new Error(`The bundle has no ${file}.`);
    return __r<File>(found[0]);
  }

  const { router, useNavigationContainerRef: container } = load(
    'node_modules/expo-router/build/index.js',
  );
  const { createNav } = load('src/core/navigation/create-nav.ts');
  createNav(container(), router).go(address, { replace: true });
}
