import {
  collection,
  doc,
  serverTimestamp,
  writeBatch,
  type CollectionReference,
  type WriteBatch,
} from 'firebase/firestore';

import { db } from '@/core/backend/firebase';
import { isAnswered } from '@/core/backend/live';
import { useUid } from '@/core/identity/use-auth';
import { sharedState } from '@/core/shared-state';

import { flagsAfterRemoval, flagsForPrimary } from './primary-account';
import { useBankAccountList } from './queries';
import type { BankAccount } from './records';

export interface NewBankAccount {
  bankName: string;
  accountNumber: string;
  accountHolderName: string;
  ibanNumber?: string;
}

/**
 * Each account's list as it stood before a change that the server has yet to confirm. The SDK shows
 * a queued write at once, and loses it with the app. The change outlives the screen that made it.
 */
const listsBeforeChange = sharedState<Record<string, readonly BankAccount[] | undefined>>({});

/** The account's bank accounts with their writes. Each write is one atomic batch, and may reject. */
export function useBankAccounts() {
  const uid = useUid() ?? '';
  const { accounts: live, ...status } = useBankAccountList();
  const held = listsBeforeChange.use((lists) => lists[uid]);
  const accounts = held ?? live;
  const busy = held !== undefined;

  async function commit(fill: (batch: WriteBatch, list: CollectionReference) => void) {
    if (!uid) return;
    const hold = (list?: typeof accounts) =>
      listsBeforeChange.set({ ...listsBeforeChange.get(), [uid]: list });

    hold(accounts);
    try {
      const batch = writeBatch(db);
      fill(batch, collection(db, 'users', uid, 'bankAccounts'));
      await batch.commit();
    } finally {
      hold(undefined);
    }
  }

  const addAccount = (input: NewBankAccount) =>
    commit((batch, list) => {
      // A list that has not loaded looks empty, and would make this a second primary account.
      if (!isAnswered(status)) throw new Error('Данс ачааллахад алдаа гарлаа.');
      const account = doc(list);
      batch.set(account, {
        bankAccountId: account.id,
        bankName: input.bankName,
        accountNumber: input.accountNumber.trim(),
        accountHolderName: input.accountHolderName.trim(),
        ibanNumber: input.ibanNumber?.trim() || undefined,
        isPrimary: accounts.length === 0,
        createdAt: serverTimestamp(),
      });
    });

  const removeAccount = (removedId: string) =>
    commit((batch, list) => {
      batch.delete(doc(list, removedId));
      for (const { bankAccountId, isPrimary } of flagsAfterRemoval(accounts, removedId)) {
        batch.update(doc(list, bankAccountId), { isPrimary });
      }
    });

  const setPrimary = (chosenId: string) =>
    commit((batch, list) => {
      for (const { bankAccountId, isPrimary } of flagsForPrimary(accounts, chosenId)) {
        batch.update(doc(list, bankAccountId), { isPrimary });
      }
    });

  return { accounts, ...status, busy, addAccount, removeAccount, setPrimary };
}
