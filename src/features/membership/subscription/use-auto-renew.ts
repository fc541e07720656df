import { useState } from 'react';

import { useAction } from '@/core/use-action';
import { setSubscriptionAutoRenew } from '@/domain/membership/calls';
import type { Subscription } from '@/domain/membership/records';

/** The auto-renew switch: it moves at once, and returns to the record's value when the server refuses. */
export function useAutoRenew(sub: Subscription | undefined) {
  const [wish, setWish] = useState<Pick<Subscription, 'subId' | 'autoRenew'>>();
  const on = (wish ?? sub)?.autoRenew ?? false;

  const { run, busy, error } = useAction(
    async () => {
      if (!sub) return;
      const change = { subId: sub.subId, autoRenew: !on };
      setWish(change);
      await setSubscriptionAutoRenew(change);
    },
    'Хадгалахад алдаа гарлаа.',
    { onError: () => setWish(undefined) },
  );

  // Drops the optimistic value once the record matches it, or another subscription is current.
  if (wish && (wish.subId !== sub?.subId || (!busy && wish.autoRenew === sub.autoRenew))) {
    setWish(undefined);
  }

  return { on, saving: busy, error, toggle: () => void run() };
}
