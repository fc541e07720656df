import { Unrepeatable } from '@/core/backend/failure';

import { useToast } from './toast';

/**
 * The `onError` of a form whose second run would act again. When no answer came, it leaves the form,
 * so that trying again is a new decision, seen against the live record.
 */
export function useNoAnswerExit(leave: () => void) {
  const toast = useToast();
  return (message: string, failure: unknown) => {
    if (!(failure instanceof Unrepeatable)) return;
    toast.error(message);
    leave();
  };
}
