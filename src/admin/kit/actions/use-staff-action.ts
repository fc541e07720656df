import { failureMessage } from '@/core/backend/failure';
import { useT } from '@/core/language/use-t';
import { useAction, type Action, type ActionOptions } from '@/core/use-action';
import { useLastingAction } from '@/core/use-lasting-action';
import { useStable } from '@/core/use-stable';

import { useOutcome, type OutcomeOptions } from './use-outcome';

interface StaffActionOptions<Result>
  extends OutcomeOptions, Omit<ActionOptions<Result>, 'onError'> {
  /** Why the work cannot start, in Mongolian, or null. It raises no toast. */
  check?: () => string | null | undefined;
}

/** The action's `run`, which shows the objection instead while there is one. */
function useCheckedRun<Args extends unknown[]>(
  { run, setError }: Pick<Action<Args>, 'run' | 'setError'>,
  { check, page }: Pick<StaffActionOptions<unknown>, 'check' | 'page'>,
) {
  const t = useT();

  return useStable(async (...args: Args) => {
    const objection = check?.();
    if (!objection) return run(...args);
    setError(objection);
    page?.show(t(objection));
    return false;
  });
}

/** A `useAction` that reports its end as the console does: by toast, and in the page's note. */
export function useStaffAction<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
  { onDone, form, ...options }: StaffActionOptions<Result>,
): Action<Args> {
  const { announce, fail } = useOutcome(options);
  const action = useAction((...args: Args) => announce(() => work(...args)), options.failed, {
    onDone,
    form,
    onError: fail,
  });

  return { ...action, run: useCheckedRun(action, options) };
}

/** The same for a `useLastingAction`: a page opened during the run is busy until it ends. */
export function useLastingStaffAction<Args extends unknown[]>(
  subject: string,
  work: (...args: Args) => Promise<unknown>,
  { onDone, form, ...options }: StaffActionOptions<unknown>,
) {
  const t = useT();
  const { announce, fail } = useOutcome(options);

  // The run itself reports its failure, or each page that has joined it would raise a toast.
  const reportedWork = (...args: Args) =>
    announce(() => work(...args)).catch((failure: unknown) => {
      fail(t(failureMessage(failure, options.failed)));
      throw failure;
    });
  const action = useLastingAction(subject, reportedWork, options.failed, { onDone, form });

  return { ...action, run: useCheckedRun(action, options) };
}
