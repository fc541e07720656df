import fs from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { exportApp, type Platform } from '../e2e/support/bundles';

/** The app, and the two yardsticks in the folders of these names. */
export type Build = 'app' | 'floor' | 'home';

const yardstick = (YARDSTICK: Build) => ({
  YARDSTICK,
  EXPO_OVERRIDE_METRO_CONFIG: join(__dirname, 'metro.config.js'),
});

/**
 * Exports a production build into a folder that goes when the process ends. With source maps,
 * Hermes leaves its debug data out of the bytecode, as it does in Gradle's release build.
 */
export function exportBuild(build: Build, platform: Platform): string {
  const folder = fs.mkdtempSync(join(tmpdir(), `velmora-${build}-`));
  process.on('exit', () => fs.rmSync(folder, { recursive: true }));
  exportApp(platform, folder, ['--source-maps'], build === 'app' ? {} : yardstick(build));
  return folder;
}

/** The one script or bytecode file of an export. */
export function codeFile(folder: string, platform: Platform): string {
  const code = join(folder, '_expo/static/js', platform);
  const [file, ...more] = fs.readdirSync(code).filter((name) => !name.endsWith('.map'));
  if (!file || more.length > 0) throw new Error(`Expected one bundle in ${code}.`);
  return join(code, file);
}
