/*
 * Fills the dev backend with ledger entries spread over 200 wallets, then opens the console's
 * transactions page on them. Fill before opening, which waits for a name starting with "Айл ", as
 * the filling gives to each wallet's user.
 */
import { control } from '../dev-backend/control';
import { ago } from '../dev-backend/engine/clock';
import { transact } from '../dev-backend/engine/store';
import type { App } from '../e2e/support/app';
import { openConsole } from '../e2e/support/console';

const WALLETS = 200;

/** This week's ledger entries, behind a hundred later ones that keep them out of the live list. */
export function fillLedger(count: number) {
  // Wallets repeat after 200 rows, so row 201 lands in wallet 1 again.
  const put = (n: number, fields: object, wallet = n % WALLETS) => {
    const walletUid = `wallet-${wallet}`;
    const entry = { type: 'order_credit', amountMnt: 1200, platformFeeMnt: 50, walletUid };
    control.put(`users/${walletUid}`, { displayName: `Айл ${walletUid}` });
    control.put(`wallets/${walletUid}/transactions/row${n}`, { ...entry, ...fields });
  };
  control.reset('accounts');
  transact(() => {
    // A negative span lies ahead, so these are dated two days from now. Numbering from `count + 1`
    // keeps them from overwriting the rows below.
    for (let n = 1; n <= 100; n += 1) put(count + n, { createdAt: ago({ days: -2 }) }, 0);
    put(1, { createdAt: ago({ minutes: 1 }), amountMnt: 123_400 });
    for (let n = 2; n <= count; n += 1) put(n, { createdAt: ago({ minutes: n }) });
  });
}

export async function openLedger(app: App) {
  await openConsole(app, '/admin/transactions');
  await app.text(/^Айл /).first().waitFor();
}
