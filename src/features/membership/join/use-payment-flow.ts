import { useEffect, useState } from 'react';

import { onForeground } from '@/core/device/foreground';
import { useParam } from '@/core/navigation/use-param';
import { useAction } from '@/core/use-action';
import { isRunningStatus } from '@/domain/membership/active-plan';
import { devSimulateBylPayment, getCheckoutStatus } from '@/domain/membership/calls';
import { useMySubscriptions } from '@/domain/membership/queries';
import type { Subscription } from '@/domain/membership/records';

import { JOIN_FAILURE } from './join-steps';

const WATCH_INTERVAL_MS = 4000;

/**
 * Keeps the server checking a pending checkout. The responses are not read: the call itself brings up
 * to date the record, which is followed live.
 */
function useCheckoutWatch(subId: string | undefined): void {
  useEffect(() => {
    if (!subId) return;
    const check = () => void getCheckoutStatus({ subId }).catch(() => undefined);
    check();
    const timer = setInterval(check, WATCH_INTERVAL_MS);
    const stopListening = onForeground(check);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [subId]);
}

function paymentState(sub: Subscription | undefined) {
  if (!sub) return 'none';
  if (isRunningStatus(sub.status)) return 'paid';
  return sub.status === 'pending_payment' ? 'pending' : 'failed';
}

/** Follows the account's newest subscription, and polls the server while it is unpaid. */
export function usePaymentFlow() {
  const isMock = useParam('mock') === '1';
  const { subscriptions, ...read } = useMySubscriptions(1);
  const [sub] = subscriptions;
  const state = paymentState(sub);
  useCheckoutWatch(state === 'pending' && !isMock ? sub?.subId : undefined);

  const [info, setInfo] = useState<string>();
  async function recheck(args: { subId: string }) {
    const { status } = await getCheckoutStatus(args);
    setInfo(
      status === 'complete'
        ? 'Төлбөр баталгаажиж байна, түр хүлээнэ үү…'
        : 'Төлбөр хараахан баталгаажаагүй байна.',
    );
  }
  const { run, busy, error } = useAction(isMock ? devSimulateBylPayment : recheck, JOIN_FAILURE);

  return {
    read,
    sub,
    state,
    isMock,
    info,
    busy,
    error,
    /** Settles the payment in test mode; otherwise asks about it at once. */
    confirm: () => void (sub && run({ subId: sub.subId })),
  } as const;
}

export type PaymentFlow = ReturnType<typeof usePaymentFlow>;
