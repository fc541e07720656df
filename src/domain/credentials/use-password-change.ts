import { useAuth } from '@/core/identity/use-auth';
import { useAction } from '@/core/use-action';
import { useFields } from '@/core/use-fields';

import { changePassword } from './change-password';
import { passwordChangeMessage, SIGN_IN_AGAIN } from './identity-messages';
import { checkPassword } from './password-rules';

const BLANK = { current: '', next: '', repeated: '' };

/** The form that changes the signed-in account's password. `email` is the one in its profile. */
export function usePasswordChange(
  email: string | undefined,
  onChanged: (password: string) => void,
  closeForm?: () => void,
) {
  const { user } = useAuth();
  const { values, set, bind } = useFields(BLANK);
  const { current, next, repeated } = values;

  const { run, busy, error } = useAction(
    async () => {
      const brokenRule = checkPassword(next).error;
      if (brokenRule) throw new Error(brokenRule);
      if (repeated !== next) throw new Error('Шинэ нууц үг таарахгүй байна.');
      if (!user || !email) throw new Error(SIGN_IN_AGAIN);

      await changePassword(user, current, next).catch((failure: unknown) => {
        throw new Error(passwordChangeMessage(failure));
      });
      set(BLANK);
      onChanged(next);
    },
    undefined,
    { hold: true, onDone: closeForm },
  );

  return { bind, submit: run, busy, error };
}
