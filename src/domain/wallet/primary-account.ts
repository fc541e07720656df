import type { BankAccount } from './records';

type Flagged = Pick<BankAccount, 'bankAccountId' | 'isPrimary'>;

/** The flags that must change for the chosen account to be the only primary one. */
export function flagsForPrimary(accounts: readonly Flagged[], chosenId: string): Flagged[] {
  if (!accounts.some(({ bankAccountId }) => bankAccountId === chosenId)) return [];
  return accounts
    .filter(({ bankAccountId, isPrimary }) => isPrimary !== (bankAccountId === chosenId))
    .map(({ bankAccountId, isPrimary }) => ({ bankAccountId, isPrimary: !isPrimary }));
}

/** The flags that must change when an account goes: the oldest one left succeeds a primary. */
export function flagsAfterRemoval(accounts: readonly Flagged[], removedId: string): Flagged[] {
  const removed = accounts.find(({ bankAccountId }) => bankAccountId === removedId);
  const heir = accounts.find((account) => account !== removed);
  return removed?.isPrimary && heir ? [{ bankAccountId: heir.bankAccountId, isPrimary: true }] : [];
}
