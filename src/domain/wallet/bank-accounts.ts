import {
  collection,
  doc,
  serverTimestamp,
  writeBatch,
  type CollectionReference,
  type WriteBatch,
} from 'firebase/firestore';
import { useState } from 'react';

import { db } from '@/core/backend/firebase';
import { useUid } from '@/core/identity/use-auth';

import { flagsAfterRemoval, flagsForPrimary } from './primary-account';
import { useBankAccountList } from './queries';

export interface NewBankAccount {
  bankName: string;
  accountNumber: string;
  accountHolderName: string;
  ibanNumber?: string;
}

/** The account's bank accounts with their writes. Each write is one atomic batch, and may reject. */
export function useBankAccounts() {
  const uid = useUid();
  const { accounts, ...status } = useBankAccountList();
  const [busy, setBusy] = useState(false);

  async function commit(fill: (batch: WriteBatch, list: CollectionReference) => void) {
    if (!uid) return;
    setBusy(true);
    try {
      const batch = writeBatch(db);
      fill(batch, collection(db, 'users', uid, 'bankAccounts'));
      await batch.commit();
    } finally {
      setBusy(false);
    }
  }

  const addAccount = (input: NewBankAccount) =>
    commit((batch, list) => {
      // A list that has not answered looks empty, and would make this a second primary account.
      if (status.loading || status.error) throw new Error('Данс ачааллахад алдаа гарлаа.');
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
