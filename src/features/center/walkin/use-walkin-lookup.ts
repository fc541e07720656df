import { useState } from 'react';

import { errorCode } from '@/core/backend/error-message';
import { cleanPhoneInput, isValidPhone } from '@/core/format/phone';
import { useNav } from '@/core/navigation/use-nav';
import { useAction } from '@/core/use-action';
import { initiateDropoff } from '@/domain/settlement/calls';
import { walkinIntakeHref } from '@/domain/settlement/links';

/** The phone form of the walk-in lookup. A registered number leads on to the intake. */
export function useWalkinLookup() {
  const { go } = useNav();
  const [phone, setPhone] = useState('');
  const [notFound, setNotFound] = useState(false);
  const lookup = useAction(
    async () => {
      setNotFound(false);
      go(walkinIntakeHref(await initiateDropoff({ userPhone: phone })));
    },
    'Хайхад алдаа гарлаа.',
    {
      hold: true,
      onError: (_, failure) => setNotFound(errorCode(failure).includes('not-found')),
    },
  );
  const valid = isValidPhone(phone);

  function type(text: string) {
    setPhone(cleanPhoneInput(text));
    setNotFound(false);
    lookup.setError(null);
  }

  function submit() {
    if (valid) void lookup.run();
    else lookup.setError('Утасны дугаар 8 оронтой байх ёстой.');
  }

  const error = notFound ? null : lookup.error;
  return { phone, type, valid, submit, busy: lookup.busy, error, notFound };
}
