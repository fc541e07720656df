import { useLastingAction } from '@/core/use-lasting-action';

import { requestPayout } from './calls';

/** The withdraw button's action. It never rejects: a refusal shows as `error`. */
export function useRequestPayout() {
  const { run, busy, error } = useLastingAction(
    'payout',
    () => requestPayout({}),
    'Хүсэлт илгээхэд алдаа гарлаа.',
  );
  return { requestPayout: run, loading: busy, error };
}
