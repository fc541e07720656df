// `npm test`: installs what is missing, then runs every check, also after one has failed.
import { installChromium, installPackages, succeeds } from './setup.mjs';

const CHECKS = [
  'typecheck',
  'lint',
  'format:check',
  'knip',
  'test:unit',
  'test:e2e',
  'test:sweep',
  'test:android',
];

installPackages();
installChromium();

const results = CHECKS.map((check) => {
  const start = Date.now();
  const passed = succeeds(`npm run ${check}`);
  return { check, passed, seconds: Math.round((Date.now() - start) / 1000) };
});

console.log();
for (const { check, passed, seconds } of results) {
  console.log(`${passed ? 'ok    ' : 'FAILED'} ${check} (${seconds} s)`);
}
process.exitCode = results.every(({ passed }) => passed) ? 0 : 1;
