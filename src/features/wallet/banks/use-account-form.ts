import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import type { NewBankAccount } from '@/domain/wallet/bank-accounts';

import { checkDraft, EMPTY_DRAFT, type AccountDraft } from './account-draft';

/** The add form. What was typed outlasts a cancel, and goes once the account is stored. */
export function useAccountForm(addAccount: (account: NewBankAccount) => Promise<void>) {
  const t = useT();
  const toast = useToast();
  const [isOpen, setOpen] = useState(false);
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const [problem, setProblem] = useState<string | null>(null);

  const save = useAction(
    async (account: NewBankAccount) => {
      await addAccount(account);
      setDraft(EMPTY_DRAFT);
      setOpen(false);
      toast.success(t('Данс нэмэгдлээ'));
    },
    undefined,
    {
      onError: () => {
        setProblem('Данс нэмэхэд алдаа гарлаа. Дахин оролдоно уу.');
        toast.error(t('Данс нэмэхэд алдаа гарлаа'));
      },
    },
  );

  return {
    isOpen,
    draft,
    error: problem && t(problem),
    open: () => setOpen(true),
    change: (fields: Partial<AccountDraft>) => setDraft((current) => ({ ...current, ...fields })),
    cancel() {
      setOpen(false);
      setProblem(null);
    },
    submit() {
      const checked = checkDraft(draft);
      if ('problem' in checked) return setProblem(checked.problem);
      setProblem(null);
      void save.run(checked.account);
    },
  };
}

export type AccountForm = ReturnType<typeof useAccountForm>;
