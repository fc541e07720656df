import { useState } from 'react';

import { useAction } from '@/core/use-action';
import {
  finalizeDropoff,
  finalizeVerification,
  submitDispute,
  type SettlementRef,
} from '@/domain/settlement/calls';
import type { DisputeReason } from '@/domain/settlement/dispute-reasons';

const FINALIZE = { verification: finalizeVerification, dropoff: finalizeDropoff };

/** A producer confirms or disputes a settlement once: either action disables the other. */
export function useReviewActions({ verifId, scope }: SettlementRef) {
  const [disputing, setDisputing] = useState(false);

  const confirmation = useAction(
    () => FINALIZE[scope]({ verifId }),
    'Баталгаажуулахад алдаа гарлаа.',
    { hold: true, once: true },
  );
  const complaint = useAction(
    async (reason: DisputeReason, comment: string) => {
      await submitDispute({ scope, verifId, reason, comment: comment || undefined });
      setDisputing(false);
    },
    'Гомдол илгээхэд алдаа гарлаа.',
    { hold: true, once: true },
  );

  return {
    disputing,
    setDisputing,
    busy: confirmation.busy || complaint.busy,
    error: confirmation.error ?? complaint.error,
    disputeError: complaint.error,

    confirm() {
      complaint.setError(null);
      return confirmation.run();
    },

    dispute(reason: DisputeReason, comment: string) {
      confirmation.setError(null);
      return complaint.run(reason, comment);
    },
  };
}
