import { useT } from '@/core/language/use-t';
import { useAction, type Action, type ActionOptions } from '@/core/use-action';

import { useOutcome, type OutcomeOptions } from './use-outcome';

interface StaffActionOptions<Result>
  extends OutcomeOptions, Omit<ActionOptions<Result>, 'onError'> {
  /** Why the work cannot start, in Mongolian, or null. It raises no toast. */
  check?: () => string | null | undefined;
}

/** A `useAction` that reports its end as the console does: by toast, and in the page's note. */
export function useStaffAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  { check, onDone, form, ...outcome }: StaffActionOptions<Result>,
): Action<Args> {
  const t = useT();
  const { announce, fail } = useOutcome(outcome);
  const action = useAction((...args: Args) => announce(() => work(...args)), outcome.failed, {
    onDone,
    form,
    onError: fail,
  });

  async function run(...args: Args) {
    const objection = check?.();
    if (!objection) return action.run(...args);
    action.setError(objection);
    outcome.page?.show(t(objection));
    return false;
  }

  return { ...action, run };
}
