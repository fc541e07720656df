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
    async ({ handinId }: ChildHandin) => {
      await voidChildHandin({ handinId, reason: reason.trim() });
      toast.success(t('Хүчингүй боллоо'));
    },
    'Хүчингүй болгоход алдаа гарлаа.',
    { hold: true, onDone: close, onError: toast.error },
  );

  function submit() {
    if (!isVoidReason(reason)) toast.error(t('Шалтгаанаа бичнэ үү.'));
    else if (handin) void run(handin);
  }

  return { handin, choose, reason, setReason, busy, submit, close };
}
