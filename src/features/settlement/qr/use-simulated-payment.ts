import { useState } from 'react';

import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { devSimulateBylCharge } from '@/domain/settlement/calls';

/**
 * Test mode's stand-in for the provider's page. A tester may press it again at any time, so it is
 * not a `useAction`. It stays busy after a success, until the record's next status ends the view.
 */
export function useSimulatedPayment(chargeId: string | undefined) {
  const t = useT();
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  function simulate() {
    if (!chargeId) return;
    setBusy(true);
    setError(null);
    devSimulateBylCharge({ chargeId }).catch((failure: unknown) => {
      setError(failureMessage(failure));
      setBusy(false);
    });
  }

  return { simulate, busy, error: error && t(error) };
}
