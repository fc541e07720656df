// `npm test`: installs what is missing, then runs every check, also after one has failed.
import { spawn } from 'node:child_process';
import { once } from 'node:events';

import { installChromium, installPackages } from './setup.mjs';

/** The checks of one stage run side by side. Those that drive the app need the machine alone. */
const STAGES = [
  ['typecheck', 'lint', 'format:check', 'knip', 'test:unit'],
  ['test:e2e'],
  ['test:sweep'],
  ['test:android'],
];

async function run(check) {
  const start = Date.now();
  const [code] = await once(spawn(`npm run ${check}`, { stdio: 'inherit', shell: true }), 'close');
  return { check, passed: code === 0, seconds: Math.round((Date.now() - start) / 1000) };
}

installPackages();
installChromium();

const results = [];
for (const stage of STAGES) results.push(...(await Promise.all(stage.map(run))));

console.log();
for (const { check, passed, seconds } of results) {
  console.log(`${passed ? 'ok    ' : 'FAILED'} ${check} (${seconds} s)`);
}
process.exitCode = results.every(({ passed }) => passed) ? 0 : 1;
