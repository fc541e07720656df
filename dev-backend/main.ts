import { MINUTE_MS } from '@/core/format/calendar';

import { config } from './engine/config';
import { outbox } from './engine/mail';
import { idOf, onCommit } from './engine/store';
import { runScheduledJobs } from './functions/schedule';
import { seed } from './seed';
import { ACCOUNTS } from './seed/accounts';
import { startServer } from './wire/server';

function printMail(changedPaths: string[]) {
  for (const path of changedPaths) {
    const mail = outbox.get(idOf(path));
    if (mail) console.log(`Mail to ${mail.to}: ${mail.subject}\n  ${mail.code ?? mail.text}`);
  }
}

async function main() {
  seed();
  onCommit(printMail);
  await startServer(config.port);
  setInterval(runScheduledJobs, MINUTE_MS).unref();

  console.log(`\nThe dev backend is at ${config.origin}. Demo accounts:\n`);
  for (const [handle, { username, email }] of Object.entries(ACCOUNTS)) {
    console.log(`  ${handle.padEnd(20)}${username ?? email}`);
  }
  console.log(`\nTheir password is ${config.password}. E-mail codes are printed here.`);
  console.log(`For the staff console, sign in as ${ACCOUNTS.admin.email}.\n`);
  process.send?.({ port: config.port });
}

main().catch((error: unknown) => {
  console.error(`The dev backend could not start: ${String(error)}`);
  process.exit(1);
});
