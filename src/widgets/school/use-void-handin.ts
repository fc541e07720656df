import { useState } from 'react';

import { useT } from '@/core/language/use-t';
import { useAction } from '@/core/use-action';
import { useToast } from '@/design-system';
import { voidChildHandin } from '@/domain/school/calls';
import type { ChildHandin } from '@/domain/school/records';
import { isVoidReason } from '@/domain/school/void-reason';

export type VoidFlow = ReturnType<typeof useVoidHandin>;

/** Voiding: choose a hand-in, give a reason, submit. A failure keeps both for another try. */
export function useVoidHandin() {
  const t = useT();
  const toast = useToast();
  const [handin, choose] = useState<ChildHandin>();
  const [reason, setReason] = useState('');

  function close() {
    choose(undefined);
    setReason('');
  }

  const { run, busy } = useAction(
    async () => {
      if (!handin) return;
      if (!isVoidReason(reason)) return toast.error(t('Шалтгаанаа бичнэ үү.'));
      await voidChildHandin({ handinId: handin.handinId, reason: reason.trim() });
      toast.success(t('Хүчингүй боллоо'));
      close();
    },
    'Хүчингүй болгоход алдаа гарлаа.',
    { onError: toast.error },
  );

  return { handin, choose, reason, setReason, busy, submit: run, close };
}
