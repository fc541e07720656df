import { useState } from 'react';

import { errorMessage } from '@/core/backend/error-message';
import { useT } from '@/core/language/use-t';
import {
  finalizeDropoff,
  finalizeVerification,
  submitDispute,
  type SettlementRef,
} from '@/domain/settlement/calls';
import type { DisputeReason } from '@/domain/settlement/dispute-reasons';
import { useFinalAction } from '@/core/use-final-action';

const FINALIZE = { verification: finalizeVerification, dropoff: finalizeDropoff };

/** A producer's one answer to a settlement. Confirming and disputing shut each other out. */
export function useAnswer({ verifId, scope }: SettlementRef) {
  const t = useT();
  const [disputing, setDisputing] = useState(false);

  const { run, busy, error } = useFinalAction((send: () => Promise<unknown>, fallback: string) =>
    send().catch((failure: unknown) => {
      throw new Error(errorMessage(failure, fallback), { cause: failure });
    }),
  );

  const confirm = () =>
    run(() => FINALIZE[scope]({ verifId }), t('Баталгаажуулахад алдаа гарлаа.'));

  const dispute = (reason: DisputeReason, comment: string) =>
    run(async () => {
      await submitDispute({ scope, verifId, reason, comment: comment || undefined });
      setDisputing(false);
    }, t('Гомдол илгээхэд алдаа гарлаа.'));

  return { confirm, dispute, disputing, setDisputing, busy, error };
}
