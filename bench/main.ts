// npm run bench [-- size start code keys discovery history ledger write subscriptions]
import { cpus } from 'node:os';

import { bundleSize } from './bundle-size';
import { coldStart } from './cold-start';
import { earlyCode } from './early-code';
import { markdownTable, type Figure } from './figure';
import { keystrokes } from './keystrokes';
import { CPU_SLOWDOWN, Lab } from './lab';
import { liveWrite } from './live-write';
import { DISCOVERY, HISTORY, LEDGER, longList } from './long-lists';
import { subscriptions } from './subscriptions';

const MEASURES: Record<string, (lab: Lab) => Figure[] | Promise<Figure[]>> = {
  size: bundleSize,
  start: coldStart,
  code: earlyCode,
  keys: keystrokes,
  discovery: longList(DISCOVERY),
  history: longList(HISTORY),
  ledger: longList(LEDGER),
  write: liveWrite,
  subscriptions,
};

async function main() {
  const asked = process.argv.slice(2);
  const chosen = Object.entries(MEASURES).filter(([name]) => asked.includes(name) || !asked.length);
  if (chosen.length < asked.length) throw new Error(`Choose from: ${Object.keys(MEASURES)}.`);

  const lab = await Lab.open();
  const figures = [];
  for (const [name, measure] of chosen) {
    console.time(name);
    const taken = await measure(lab);
    console.timeEnd(name);
    taken.forEach(({ measured }) => console.log(`  ${measured}`));
    figures.push(...taken);
  }

  console.log(`\n${markdownTable(figures)}\n`);
  console.log(
    `Chromium ${lab.browser.version()}, slowed ${CPU_SLOWDOWN} times, on ${cpus().length} cores of ${cpus()[0]?.model}.`,
  );
  await lab.close();
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
