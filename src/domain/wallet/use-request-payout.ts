import { useAction } from '@/core/use-action';

import { requestPayout } from './calls';

/** The withdraw button's action. It never rejects: a refusal shows as `error`. */
export function useRequestPayout() {
  const { run, busy, error } = useAction(() => requestPayout({}), 'Хүсэлт илгээхэд алдаа гарлаа.', {
    subject: 'payout',
  });
  return { requestPayout: run, loading: busy, error };
}
