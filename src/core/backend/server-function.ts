import { httpsCallable } from 'firebase/functions';

import { canSend, renewLiveReads } from '@/core/connectivity';

import { callFailure, type CallKind } from './call-failure';
import { withoutUndefined } from './call-payload';
import { NO_CONNECTION, NoAnswer } from './failure';
import { functions } from './firebase';

/** A callable of the backend. Its two types are the contract that the backend has to meet. */
export interface ServerFunction<Args, Result> {
  (args: Args): Promise<Result>;
  readonly serverName: string;
}

/** A call may hold the screen, so silence must end it. The SDK itself would wait for 70 s. */
const ANSWER_WAIT_MS = 30_000;

/** Declares a server function; export it under the same name. `Args` is `void` when it takes none. */
export function serverFunction<Args, Result = unknown>(
  serverName: string,
  kind: CallKind = 'act',
): ServerFunction<Args, Result> {
  async function call(args: Args): Promise<Result> {
    // Only what was never sent can be told as unsent.
    if (!(await canSend())) throw new Error(NO_CONNECTION);
    try {
      const callable = httpsCallable<unknown, Result>(functions, serverName, {
        timeout: ANSWER_WAIT_MS,
      });
      return (await callable(withoutUndefined(args))).data;
    } catch (cause) {
      const failure = callFailure(cause, kind);
      // The user is about to look whether it was carried out.
      if (failure instanceof NoAnswer) void renewLiveReads();
      throw failure;
    }
  }
  return Object.assign(call, { serverName });
}
