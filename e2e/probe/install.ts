import { join } from 'node:path';

import { buildSync } from 'esbuild';

import type { App } from '../support/app';

let script: string | undefined;

function bundle() {
  const environment = { NODE_ENV: 'production', EXPO_PUBLIC_STAGE: 'test' };
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, 'page.tsx')],
    bundle: true,
    write: false,
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.ts', '.ts', '.tsx', '.web.js', '.js'],
    define: { 'process.env': JSON.stringify(environment) },
  });
  return outputFiles[0]?.text;
}

/** Makes this phone load the probe page in place of the app. */
export async function installProbe({ page }: App) {
  script ??= bundle();
  await page.route('**/_expo/static/js/web/*', (route) => {
    const isEntry = route.request().url().includes('/entry-');
    return route.fulfill({ contentType: 'text/javascript', body: isEntry ? script : '' });
  });
}
