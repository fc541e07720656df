import { landingStats } from '../../engine/platform';
import { nameOf, users } from '../../engine/users';
import { bankAccountsOf, payoutWarnings } from '../../functions/wallet';
import { wallets } from '../../ledger';

/** As the weekly run would: the wallets that are due a payout and have nowhere to send it. */
export function seedPayoutWarnings(): void {
  const thresholdMnt = landingStats().regularUserPayoutThresholdMnt;
  for (const { id, balanceMnt } of wallets.all()) {
    if (balanceMnt < thresholdMnt || bankAccountsOf(id).all().length > 0) continue;
    payoutWarnings.set(id, { userName: nameOf(users.require(id)), balanceMnt });
  }
}
