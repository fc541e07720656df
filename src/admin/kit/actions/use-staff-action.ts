import { Unrepeatable } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useAction, type Action, type ActionOptions } from '@/core/use-action';
import { useStable } from '@/core/use-stable';

import { useOutcome, type OutcomeOptions } from './use-outcome';

interface StaffActionOptions<Result>
  extends OutcomeOptions, Pick<ActionOptions<Result>, 'onDone' | 'hold'> {
  /** Why the work cannot start, in Mongolian, or null. It raises no toast. */
  check?: () => string | null | undefined;
  /** Whom a failure is about. */
  name?: string;
  /** Closes the form, so that acting again is a new decision, seen against the live record. */
  onNoAnswer?: () => void;
}

/** A `useAction` that holds the screen unless told otherwise, and tells its end by toast and in the page's note. */
export function useStaffAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  { check, name, onDone, onNoAnswer, hold = true, failed, ...outcome }: StaffActionOptions<Result>,
): Action<Args> {
  const t = useT();
  const { start, succeed, fail } = useOutcome(outcome);

  async function tellEnd(...args: Args) {
    start();
    const result = await work(...args);
    succeed();
    return result;
  }
  const action = useAction(tellEnd, failed, {
    hold,
    onDone,
    onError(message, failure) {
      fail(message, failure, name);
      if (failure instanceof Unrepeatable) onNoAnswer?.();
    },
  });

  const run = useStable(async (...args: Args) => {
    const objection = check?.();
    if (!objection) return action.run(...args);
    action.setError(objection);
    outcome.page?.show(t(objection));
    return false;
  });

  return { ...action, run };
}
