import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const ROOT = join(__dirname, '../..');
const CACHE = join(tmpdir(), 'velmora-bundles');
const KEEP_UNUSED_MS = 60 * 60 * 1000;
const INPUTS = [
  'src',
  'assets',
  'app.config.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];

/** A development bundle is slower, but has readable stacks and React's warnings. */
const JOURNEY_FLAGS = process.env.E2E_DEV ? ['--dev'] : [];

export type Platform = 'web' | 'android';

function filesOf(path: string): string[] {
  if (!fs.statSync(join(ROOT, path)).isDirectory()) return /\.test\./.test(path) ? [] : [path];
  return fs
    .readdirSync(join(ROOT, path))
    .sort()
    .flatMap((name) => filesOf(join(path, name)));
}

function fingerprint(platform: Platform, flags: string[]): string {
  const hash = createHash('sha1').update(
    `${platform}${flags}${process.env.EXPO_PUBLIC_DEV_BACKEND_URL}`,
  );
  for (const file of INPUTS.flatMap(filesOf)) {
    hash.update(file).update(fs.readFileSync(join(ROOT, file)));
  }
  return hash.digest('hex');
}

function dropUnusedBundles() {
  for (const folder of fs.readdirSync(CACHE).map((name) => join(CACHE, name))) {
    const usedAt = fs.statSync(folder, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
    if (Date.now() - usedAt > KEEP_UNUSED_MS) fs.rmSync(folder, { recursive: true, force: true });
  }
}

/** Runs Expo's CLI on the app as it faces the dev backend, and returns what it prints. */
export function expoCli(command: string[], env: Record<string, string> = {}): string {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', ...command],
    {
      cwd: ROOT,
      encoding: 'utf8',
      env: {
        ...process.env,
        EXPO_PUBLIC_STAGE: 'test',
        EXPO_OFFLINE: '1',
        EXPO_NO_DOTENV: '1',
        ...env,
      },
    },
  );
  if (status !== 0) throw new Error(`expo ${command[0]} failed:\n${stdout.slice(-1500)}${stderr}`);
  return stdout;
}

/** `flags` and `env` are those of `expo export`. */
export function exportApp(
  platform: Platform,
  folder: string,
  flags: string[],
  env?: Record<string, string>,
) {
  expoCli(['export', '--platform', platform, '--output-dir', folder, ...flags], env);
}

/** The folder of an export of the sources as they are now. Equal sources are exported once. */
function buildBundle(platform: Platform, flags: string[]): string {
  const key = fingerprint(platform, flags);
  const cached = join(CACHE, key);
  if (fs.existsSync(cached)) {
    fs.utimesSync(cached, new Date(), new Date());
    return cached;
  }

  fs.mkdirSync(CACHE, { recursive: true });
  dropUnusedBundles();
  const draft = fs.mkdtempSync(`${cached}-`);
  console.log(`Exporting the app for ${platform}…`);
  exportApp(platform, draft, flags);

  // The export is not cached if the sources changed meanwhile, or another run finished first.
  if (fingerprint(platform, flags) !== key || fs.existsSync(cached)) return draft;
  fs.renameSync(draft, cached);
  return cached;
}

export const buildWebBundle = (flags = JOURNEY_FLAGS) => buildBundle('web', flags);

/** The production bundle as it is before Hermes compiles it, with its names kept for the reports. */
export const buildAndroidBundle = () => buildBundle('android', ['--no-bytecode', '--no-minify']);
