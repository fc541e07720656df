import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { NewBankAccount } from '@/domain/wallet/bank-accounts';

import { checkDraft, EMPTY_DRAFT, type AccountDraft } from './account-draft';

/** The add form. What was typed survives a cancel, and is cleared once the account is stored. */
export function useAccountForm(addAccount: (account: NewBankAccount) => Promise<void>) {
  const t = useT();
  const toast = useToast();
  const [isOpen, setOpen] = useState(false);
  const [draft, setDraft] = useState(EMPTY_DRAFT);

  const save = useAction(
    async (account: NewBankAccount) => {
      await addAccount(account).catch((cause: unknown) => {
        throw new Error('Данс нэмэхэд алдаа гарлаа. Дахин оролдоно уу.', { cause });
      });
      setDraft((current) => (current === draft ? EMPTY_DRAFT : current));
      toast.success(t('Данс нэмэгдлээ'));
    },
    undefined,
    {
      hold: true,
      onDone: () => setOpen(false),
      onError: () => toast.error(t('Данс нэмэхэд алдаа гарлаа')),
    },
  );

  return {
    isOpen,
    draft,
    error: save.error,
    open: () => setOpen(true),
    change: (fields: Partial<AccountDraft>) => setDraft((current) => ({ ...current, ...fields })),
    cancel() {
      setOpen(false);
      save.setError(null);
    },
    submit() {
      const checked = checkDraft(draft);
      if ('problem' in checked) save.setError(checked.problem);
      else void save.run(checked.account);
    },
  };
}

export type AccountForm = ReturnType<typeof useAccountForm>;
