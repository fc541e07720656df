// Runs on a fresh clone, so it may import nothing that has to be installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import { findChromium } from './find-chromium.js';

/** Runs a command in the foreground and returns whether it succeeded. */
export function succeeds(command) {
  return spawnSync(command, { stdio: 'inherit', shell: true }).status === 0;
}

function run(command) {
  if (succeeds(command)) return;
  console.error(`\nFailed: ${command}`);
  process.exit(1);
}

const packagesOf = (lockfile) => JSON.parse(readFileSync(lockfile, 'utf8')).packages;

export function installPackages() {
  const installedList = 'node_modules/.package-lock.json';
  const installed = existsSync(installedList) ? packagesOf(installedList) : {};
  const outdated = Object.entries(packagesOf('package-lock.json')).some(
    ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
  );
  // What the postinstall script generates lies outside node_modules and can be missing by itself.
  run(outdated ? 'npm install --no-save --no-audit --no-fund' : 'npm run --silent postinstall');
}

/** Debian's packages where they can be had, else Playwright's own download. */
export function installChromium() {
  if (findChromium()) return;
  const packages = 'chromium-headless-shell fonts-roboto-unhinted fonts-noto-color-emoji';
  // On a fresh machine the system's own updater may hold the locks. apt waits for one of them only.
  const apt = 'DEBIAN_FRONTEND=noninteractive apt-get -qq -o DPkg::Lock::Timeout=300';
  const update = `for i in $(seq 30); do ${apt} update && break; sleep 10; done`;
  const canUseApt = existsSync('/usr/bin/apt-get') && process.getuid() === 0;
  if (canUseApt && succeeds(`${update}; ${apt} install -y --no-install-recommends ${packages}`))
    return;
  run('npx playwright install chromium');
}
