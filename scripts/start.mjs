// `npm start` and `npm run android`: installs what is missing, then runs the seeded dev backend and
// the app. Further arguments go to `expo start`.
import { fork, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { installPackages } from './setup.mjs';

const expoArguments = process.argv.slice(2);

/** Lets the phone or emulator reach the dev backend under the same loopback address. */
function forwardToDevice(port) {
  const sdk = process.env.ANDROID_HOME;
  const adb = sdk ? join(sdk, 'platform-tools', 'adb') : 'adb';
  const { status } = spawnSync(adb, ['reverse', `tcp:${port}`, `tcp:${port}`], {
    stdio: 'inherit',
  });
  if (status === 0) return;
  console.error('`adb reverse` failed. Install adb, and connect one phone or start one emulator.');
  process.exit(1);
}

/** The script ends with either of its children, and takes the other along. */
function supervise(child) {
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
  return child;
}

process.on('SIGTERM', () => process.exit(1));
installPackages();
if (existsSync('.env')) process.loadEnvFile('.env');

if (process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID) {
  console.log('The settings name a hosted project, so the dev backend is not started.');
} else {
  const backend = supervise(fork('dev-backend/main.ts', { execArgv: ['--import', 'tsx'] }));
  const [{ port }] = await once(backend, 'message');
  if (expoArguments.includes('--android')) forwardToDevice(port);
}

const expo = ['node_modules/expo/bin/cli', 'start', ...expoArguments];
supervise(spawn(process.execPath, expo, { stdio: 'inherit' }));
