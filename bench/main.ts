// npm run bench [-- size start code lists ledger write search subscriptions]
import { cpus } from 'node:os';

import { accountSearch } from './account-search';
import { bundleSize } from './bundle-size';
import { coldStart } from './cold-start';
import { earlyCode } from './early-code';
import { markdownTable, type Figure } from './figure';
import { CPU_SLOWDOWN, Lab } from './lab';
import { ledger } from './ledger';
import { liveWrite } from './live-write';
import { longLists } from './long-lists';
import { subscriptions } from './subscriptions';

const MEASURES: Record<string, (lab: Lab) => Figure[] | Promise<Figure[]>> = {
  size: bundleSize,
  start: coldStart,
  code: earlyCode,
  lists: longLists,
  ledger,
  write: liveWrite,
  search: accountSearch,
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
    figures.push(...(await measure(lab)));
    console.timeEnd(name);
  }

  console.log(`\n${markdownTable(figures)}\n`);
  console.log(
    `Times are medians of the production web bundle in Chromium ${lab.browser.version()} with the`,
    `CPU slowed ${CPU_SLOWDOWN} times, against the dev backend, on ${cpus().length} cores of`,
    `${cpus()[0]?.model}. Nothing was timed on a phone.`,
  );
  await lab.close();
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
