import { useCallback, useState } from 'react';

import { useStaffAction } from '@/admin/kit';
import { useT } from '@/core/language/use-t';
import { checkPassword } from '@/domain/credentials/password-rules';

import { adminSetUserPassword } from '../calls';

export interface PasswordTarget {
  uid: string;
  displayName?: string;
}

export type PasswordReset = ReturnType<typeof useAccountPasswordReset>;

/** Sets a new password for a pupil or a collector. A change of account keeps the typed text. */
export function useAccountPasswordReset() {
  const t = useT();
  const [target, setTarget] = useState<PasswordTarget>();
  const [text, setText] = useState('');
  function cancel() {
    setTarget(undefined);
    setText('');
  }

  const saving = useStaffAction(
    async ({ uid }: PasswordTarget) => {
      const { error } = checkPassword(text);
      if (error) throw new Error(error);
      await adminSetUserPassword({ uid, newPassword: text });
    },
    { done: t('Нууц үг шинэчлэгдлээ'), failed: 'Алдаа гарлаа.', onDone: cancel },
  );

  return {
    card: target && { target, text },
    open: useCallback((account: PasswordTarget) => setTarget(account), []),
    save: () => void (target && saving.run(target)),
    setText,
    cancel,
  };
}
