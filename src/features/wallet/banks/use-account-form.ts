import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import type { Fields } from '@/core/use-fields';
import { useToast } from '@/design-system';
import type { NewBankAccount } from '@/domain/wallet/bank-accounts';

import { checkDraft, EMPTY_DRAFT, type AccountDraft } from './account-draft';

export interface AccountFormProps {
  /** It survives a cancel, and is cleared once the account is stored. */
  draft: Fields<AccountDraft>;
  addAccount: (account: NewBankAccount) => Promise<void>;
  onClose: () => void;
}

/** The saving of a draft. Offline it waits for the connection, so it cannot hold the screen. */
export function useAccountForm({ draft, addAccount, onClose }: AccountFormProps) {
  const t = useT();
  const toast = useToast();

  const save = useAction(
    async (account: NewBankAccount) => {
      await addAccount(account).catch((cause: unknown) => {
        throw new Error('Данс нэмэхэд алдаа гарлаа. Дахин оролдоно уу.', { cause });
      });
      draft.set(EMPTY_DRAFT);
      toast.success(t('Данс нэмэгдлээ'));
    },
    undefined,
    { onDone: onClose, onError: () => toast.error(t('Данс нэмэхэд алдаа гарлаа')) },
  );

  return {
    error: save.error,
    submit() {
      const checked = checkDraft(draft.values);
      if ('problem' in checked) save.setError(checked.problem);
      else void save.run(checked.account);
    },
  };
}
