import { useCallback, useState } from 'react';

import { useOutcome } from '@/admin/kit';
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
  const [card, setCard] = useState<{ target: PasswordTarget; text: string }>();
  const { attempt, fail } = useOutcome({
    done: t('Нууц үг шинэчлэгдлээ'),
    failed: 'Алдаа гарлаа.',
  });

  // Each opening gets a target of its own, so that a late response closes no other.
  const open = useCallback(({ uid, displayName }: PasswordTarget) => {
    setCard((held) => ({ target: { uid, displayName }, text: held?.text ?? '' }));
  }, []);

  async function save() {
    if (!card) return;
    const { target, text } = card;
    const { error } = checkPassword(text);
    const failure = error
      ? fail(t(error))
      : await attempt(() => adminSetUserPassword({ uid: target.uid, newPassword: text }));
    if (!failure) setCard((held) => (held?.target === target ? undefined : held));
  }

  return {
    card,
    open,
    save,
    setText: (text: string) => setCard((held) => held && { ...held, text }),
    cancel: () => setCard(undefined),
  };
}
